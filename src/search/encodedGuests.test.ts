import { encodedStringToGuests, guestsToEncodedString } from './encodedGuests'

const base64 = (text: string) => Buffer.from(text).toString('base64')

test('guests travel in a link as the web site writes them', () => {
  const rooms = [
    { adults: 2, children: 0, childrenAge: [] },
    { adults: 1, children: 2, childrenAge: [12, 5] },
  ]
  const rg = base64('[{"adultsCount":2,"childrenAges":[]},{"adultsCount":1,"childrenAges":[12,5]}]')
  expect(guestsToEncodedString(rooms)).toBe(rg)
  expect(encodedStringToGuests(rg)).toEqual(rooms)
})

test.each([
  ['[]', []],
  [
    '[{"childrenAges":[3.0],"x":1,"adultsCount":0}]',
    [{ adults: 0, children: 1, childrenAge: [3] }],
  ],
  ['{"adultsCount":2,"childrenAges":[]}', undefined],
  ['[null]', undefined],
  ['[{"adultsCount":2,"childrenAges":[]},{"childrenAges":[]}]', undefined],
  ['[{"adultsCount":2}]', undefined],
  ['[{"adultsCount":2,"childrenAges":[4.5]}]', undefined],
  ['[{"adultsCount":2,"childrenAges":["4"]}]', undefined],
  ['[{"adultsCount":2,', undefined],
])('%s is read as %j', (json, rooms) => {
  expect(encodedStringToGuests(base64(json))).toEqual(rooms)
})

test('a text that is no Base64 has no guests', () => {
  expect(encodedStringToGuests('%ü!')).toBeUndefined()
})
