/*
 * Tells for each day of a range whether a room is free and whether a booking begins or ends there.
 * The room id and both dates are checked before any day is looked up, and a bad one is refused.
 */
import { refusal } from '../refusal'
import { type Request } from '../request'
import { type Day, dayOfIsoDate, isoDate } from '../world/days'
import { bookedStretchOn } from '../world/hotels/occupancy'

interface Input {
  roomId: unknown
  from: string
  to: string
}

const mostDaysAtOnce = 800

export const roomAvailabilityAnswers = {
  voyaroPropertyRoomAvailability({ input }: { input: Input }, { world }: Request) {
    const { roomId } = input
    if (typeof roomId !== 'number' || !Number.isSafeInteger(roomId) || roomId < 1) {
      throw refusal('BAD_USER_INPUT', `${JSON.stringify(roomId)} is no id of a room.`)
    }
    const from = readDay(input.from)
    // Both ends count: from and to on the same day make 1, and a to before its from makes 0 or
    // less, which is refused.
    const length = readDay(input.to) - from + 1
    if (length < 1 || length > mostDaysAtOnce) {
      throw refusal('BAD_USER_INPUT', `Ask for 1 to ${mostDaysAtOnce} days, the first one first.`)
    }

    return Array.from({ length }, (_, index) => {
      const day = from + index
      const booked = bookedStretchOn(day, roomId, world.today)
      // A guest leaves on the day of departure, so the room can be taken again: booked from the
      // 3rd to the 5th, it is unavailable on the 3rd and 4th and available on the 5th.
      return {
        date: isoDate(day),
        isAvailable: !booked || day === booked.departure,
        isFirstBookingDay: day === booked?.arrival,
        isLastBookingDay: day === booked?.departure,
      }
    })
  },
}

function readDay(text: string): Day {
  // Writing the day back and comparing refuses other spellings, and days such as 2030-02-30 that
  // could be read as one in March.
  const day = dayOfIsoDate(text)
  if (Number.isInteger(day) && isoDate(day) === text) return day
  throw refusal('BAD_USER_INPUT', `"${text}" is no day such as 2030-02-03.`)
}
