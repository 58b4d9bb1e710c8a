/*
 * Builds a calendar with one entry for each day of the window asked for. The room id and the
 * window are checked first, and bad input is thrown as a refusal. Each day then combines the stays
 * of customers with a stretch booked by others.
 */
import { type InputOf } from '../../inputOf'
import { refusal } from '../../refusal'
import { type Request } from '../../request'
import { isoDate } from '../../world/days'
import { bookedStretchOn } from '../../world/hotels/occupancy'
import { readDay } from './stayInput'

const mostDaysAtOnce = 800

export const roomAvailabilityAnswers = {
  voyaroPropertyRoomAvailability(
    { input }: { input: InputOf<'VoyaroPropertyRoomAvailabilityInput'> },
    { world }: Request,
  ) {
    const { roomId } = input
    if (typeof roomId !== 'number' || !Number.isSafeInteger(roomId) || roomId < 1) {
      throw refusal('BAD_USER_INPUT', `${JSON.stringify(roomId)} is no id of a room.`)
    }
    const from = readDay(input.from)
    // The last day counts too: 1 to 28 February gives 28.
    const length = readDay(input.to) - from + 1
    if (length < 1 || length > mostDaysAtOnce) {
      throw refusal('BAD_USER_INPUT', `Ask for 1 to ${mostDaysAtOnce} days, the first one first.`)
    }

    const staysOfCustomers = world.vacancies.staysIn(roomId)
    return Array.from({ length }, (_, index) => {
      const day = from + index
      // Looked up day by day. A stretch must also be found on its departure day, or
      // `isLastBookingDay` would stay false there.
      const ofOthers = bookedStretchOn(day, roomId, world.today)
      const stays = ofOthers ? [ofOthers, ...staysOfCustomers] : staysOfCustomers
      // A stay from day 10 to day 13 takes days 10, 11 and 12. Day 13 is its last booking day and
      // yet available, so the next guests can arrive.
      return {
        date: isoDate(day),
        isAvailable: !stays.some(({ arrival, departure }) => arrival <= day && day < departure),
        isFirstBookingDay: stays.some(({ arrival }) => day === arrival),
        isLastBookingDay: stays.some(({ departure }) => day === departure),
      }
    })
  },
}
