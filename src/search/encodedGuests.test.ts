/*
 * Checks that guests survive the trip into a link and back, as Base64 of JSON with the web site's
 * field names. Reading is strict: one bad room makes the whole text yield `undefined`.
 */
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

// An empty list is valid, and extra fields and the order of fields do not matter. Missing fields,
// fractions and ages given as text do.
test.each([
  ['[]', []],
  [
    '[{"childrenAges":[3.0],"x":1,"adultsCount":1}]',
    [{ adults: 1, children: 1, childrenAge: [3] }],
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

const room = (adults: number, ...childrenAge: number[]) => ({
  adults,
  children: childrenAge.length,
  childrenAge,
})
const oneAdult = room(1)

// Pairs of rows mark the limits: eight children fit with one adult but not with two, and five
// rooms pass where six fail. Ages 0 and 17 are accepted, -1 and 18 are not.
test.each([
  [[room(1, 0, 17, 3, 3, 3, 3, 3, 3)], true],
  [[room(2, 1, 2, 3, 4, 5, 6, 7, 8)], false],
  [[room(0, 3)], false],
  [[room(-3)], false],
  [[room(1_000_000_000)], false],
  [[room(2, 18)], false],
  [[room(2, -1)], false],
  [[oneAdult, oneAdult, oneAdult, oneAdult, oneAdult], true],
  [[oneAdult, oneAdult, oneAdult, oneAdult, oneAdult, oneAdult], false],
])('%j can be chosen in the app, and so be linked to: %s', (rooms, canBe) => {
  expect(encodedStringToGuests(guestsToEncodedString(rooms))).toEqual(canBe ? rooms : undefined)
})

test('a text that is no Base64 has no guests', () => {
  expect(encodedStringToGuests('%ü!')).toBeUndefined()
})
