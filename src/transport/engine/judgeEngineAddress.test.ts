import { judgeEngineAddress } from './judgeEngineAddress'

test.each([
  ['/home', false, undefined],
  ['/home?step=2', false, 'spinner'],
  ['/flight/home?step=2', false, 'placeholder'],
  ['/flight/offers', false, undefined],
  ['/ticket/7', false, undefined],
  ['/passengers', true, undefined],
])('%s asks before leaving: %s, and is covered by %s', (path, askBeforeLeave, cover) => {
  expect(judgeEngineAddress(`https://engine.example${path}`)).toEqual({ askBeforeLeave, cover })
})

test.each([
  [
    'https://engine.example/qw/booking-confirmation/A1?x/y&z=1',
    { kind: 'booked', reference: 'A1?x/y' },
  ],
  ['https://engine.example/qw/booking-confirmation/&z=1', { kind: 'booked' }],
  ['https://www.voyaro.example/qw/booking-confirmation/A1', { kind: 'booked', reference: 'A1' }],
  ['https://voyaro.example/?reason=no_search_result', { kind: 'noOffers' }],
  ['https://engine.example/out?to=https://www.voyaro.example', { kind: 'failed' }],
  ['https://engine.example/?reason=no_search_result', undefined],
])('%s is the ending %j', (address, ending) => {
  expect(judgeEngineAddress(address).ending).toEqual(ending)
})
