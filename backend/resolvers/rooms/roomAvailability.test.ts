/*
 * Asks for the calendar of single rooms and checks its shape instead of fixed dates. Each request
 * gets a new backend with the same today, so equal answers show that a day depends neither on the
 * window nor on the instance. Input that is malformed or out of range must end in a
 * `BAD_USER_INPUT` error.
 */
import { PropertyRoomAvailabilityQuery } from '#/search/dates/PropertyRoomAvailabilityQuery'
import { createBackend } from '../../schema'

interface RoomDay {
  date: string
  isAvailable: boolean
  isFirstBookingDay: boolean
  isLastBookingDay: boolean
}

/**
 * `roomId` is unknown so that tests can also send texts and fractions.
 */
const ask = (roomId: unknown, fromDate: string, toDate: string) =>
  createBackend({ today: new Date(2030, 0, 10) }).execute({
    query: PropertyRoomAvailabilityQuery,
    variables: { roomId, fromDate, toDate },
  })

async function daysOf(...input: Parameters<typeof ask>) {
  const { data } = await ask(...input)
  return data?.voyaroPropertyRoomAvailability as RoomDay[]
}

test('a day is the same in every window, and each room has its own bookings', async () => {
  const year = await daysOf(7, '2030-01-10', '2031-01-09')
  // Both ends count, and 2030 is no leap year.
  expect(year).toHaveLength(365)
  expect(await daysOf(7, '2030-03-01', '2030-03-31')).toEqual(
    year.filter(({ date }) => date.startsWith('2030-03')),
  )
  expect(await daysOf(8, '2030-01-10', '2031-01-09')).not.toEqual(year)
})

test('taken days lie between the first and the last day of a booking', async () => {
  const days = await daysOf(7, '2030-01-10', '2030-05-15')
  // The first day wins where a day is both the first and the last of bookings. A booking from the
  // 3rd to the 6th is drawn as `[xx]`.
  const picture = days.map((day) =>
    day.isFirstBookingDay ? '[' : day.isLastBookingDay ? ']' : day.isAvailable ? '.' : 'x',
  )
  // Asks for exactly six bookings, each after at least one free day and with at least one taken
  // day between its ends.
  expect(picture.join('')).toMatch(/^(\.+\[x+\]){6}\.*$/)
})

test.each([
  ['a room id that is a text', 'seven', '2030-02-01', '2030-02-28'],
  ['a room id that is no whole number', 1.5, '2030-02-01', '2030-02-28'],
  ['a day that does not exist', 7, '2030-02-01', '2030-02-30'],
  ['a day with a time', 7, '2030-02-01T00:00:00', '2030-02-28'],
  ['an empty day', 7, '', '2030-02-28'],
  ['an end before the start', 7, '2030-02-02', '2030-02-01'],
  ['many years', 7, '2030-02-01', '2040-02-01'],
])('refuses %s', async (_, roomId, from, to) => {
  const { errors } = await ask(roomId, from, to)
  expect(errors?.[0]?.extensions.code).toBe('BAD_USER_INPUT')
})
