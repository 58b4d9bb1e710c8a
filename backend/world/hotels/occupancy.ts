import { type Day } from '../days'
import { createRandom } from '../random'

/** Other guests have the room from their arrival on. The night after their departure is free. */
interface BookedStretch {
  arrival: Day
  departure: Day
}

/** Each three weeks from today on are booked by themselves, so no day depends on a distant one. */
const daysOfPeriod = 21

/** The booking of other guests that a day of a room belongs to, if there is one. */
export function bookedStretchOn(day: Day, roomId: number, today: Day): BookedStretch | undefined {
  const period = Math.floor((day - today) / daysOfPeriod)
  const random = createRandom(`room ${roomId} period ${period}`)
  // The further away, the less is booked yet.
  if (!random.chance(period < 6 ? 1 : period < 18 ? 0.6 : 0.2)) return

  const nights = random.pick([3, 4, 5, 7, 7, 10])
  const arrival = today + period * daysOfPeriod + random.whole(3, daysOfPeriod - nights - 1)
  const departure = arrival + nights
  return day >= arrival && day <= departure ? { arrival, departure } : undefined
}
