import { hasRisen } from './priceOnView'

const shown = {
  rooms: 140,
  total: 150,
  due: 45,
  isDeposit: true,
  choices: 'deposit',
  clubGuests: '2',
}

test.each([
  ['the very same', {}, false],
  ['a cent that a currency has moved', { total: 150.01, due: 45.02 }, false],
  ['a lower price', { total: 120, due: 36 }, false],
  ['a higher price', { total: 170, due: 51 }, true],
  ['a deposit that is no longer possible', { due: 150 }, true],
  ['what an own choice costs', { due: 150, choices: 'full' }, false],
  ['what more guests cost', { total: 170, due: 51, clubGuests: '8' }, false],
  ['more guests, and no deposit', { due: 150, isDeposit: false, clubGuests: '8' }, true],
  ['more guests, and dearer rooms', { rooms: 160, total: 170, due: 51, clubGuests: '8' }, true],
  [
    'a higher price, whatever was chosen meanwhile',
    { total: 170, due: 0, choices: 'voucher' },
    true,
  ],
])('%s %j: told is %s', (_, change, isTold) => {
  expect(hasRisen(shown, { ...shown, ...change })).toBe(isTold)
})

test('what is due is nothing new to one who was led to it', () => {
  expect(hasRisen({ ...shown, due: undefined }, { ...shown, due: 150 })).toBe(false)
})
