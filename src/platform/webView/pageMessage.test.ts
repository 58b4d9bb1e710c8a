import { readPageMessage } from './pageMessage'

const page = {}
const data = { kind: 'arrived', address: 'https://pay.example/done?id=1' }
const message = { source: page, origin: 'https://pay.example', data }

test('a page of the frame tells an address of its own origin', () => {
  expect(readPageMessage(message, page)).toEqual(data)
})

test.each([
  ['another window', { source: {} }],
  ['another origin', { origin: 'https://pay.example.evil.example' }],
  ['a script as address', { origin: 'null', data: { ...data, address: 'javascript:alert(1)' } }],
  ['another kind', { data: { ...data, kind: 'resize' } }],
  ['a bare text', { data: data.address }],
])('nothing counts from %s', (_, change) => {
  expect(readPageMessage({ ...message, ...change }, page)).toBeUndefined()
})
