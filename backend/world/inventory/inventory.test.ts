/*
 * Checks two rules across searching, pricing and vacancies: a taken room is gone for just its
 * nights and its world, and a deal pays less than the whole stay.
 */
import { hotels } from '../hotels/hotels'
import { findProperty } from '../hotels/properties'
import { createWorld } from '../world'
import { dealSharesOf } from './dealShares'
import { cheapestStays } from './offers'
import { sumsOf } from './priceStay'

const today = 22_000

test('a booking takes its rooms for its nights and in its own world, until it gives them back', () => {
  const [world, otherWorld] = [createWorld(today), createWorld(today)]
  const hotel = findProperty('QZ:228167')!
  // Only the one apartment holds six.
  const search = (arrival: number, within = world) =>
    cheapestStays(
      hotel,
      { arrival, departure: arrival + 3 },
      [{ adults: 6, childAges: [] }],
      within,
    )
  const quote = search(today + 10)[0]!

  expect(world.vacancies.take('1', quote)).toBe(true)
  expect(world.vacancies.take('2', quote)).toBe(false)
  // The quote holds the nights 10, 11 and 12. A search from day 7 leaves on day 10 and one from
  // day 13 starts when the room is free again, so both succeed; those from 8 and 12 share a night
  // with it.
  expect([7, 8, 12, 13].map((days) => search(today + days).length > 0)).toEqual([
    true,
    false,
    false,
    true,
  ])
  expect(search(today + 10, otherWorld)).not.toEqual([])

  world.vacancies.free('1')
  expect(world.vacancies.take('2', quote)).toBe(true)
})

test('no deal pays a whole stay, not even the cheapest bed during the campaign', () => {
  const world = createWorld(today, true)
  const stay = { arrival: today + 4, departure: today + 6 }
  const tooGood = hotels().filter((hotel) => {
    const [quote] = cheapestStays(hotel, stay, [{ adults: 1, childAges: [] }], world)
    // A hotel with no free room gives no quote and is passed over.
    return quote && dealSharesOf(quote).some(({ euroCents }) => euroCents >= sumsOf(quote).total)
  })
  expect(tooGood).toEqual([])
})
