import { refusal } from '../refusal'
import { type Request } from '../request'
import { type Booking } from '../world/bookings/booking'
import { type User } from '../world/users'
import { bookingAnswer } from './booking'

export const userAnswers = {
  user: {
    auth(_: unknown, { user }: Request) {
      if (!user) throw refusal('NOT_AUTHORIZED', 'This needs a valid session.')
      return {
        current: identityOf(user),

        bookings({ input }: { input: BookingsInput }, request: Request) {
          const { limit, offset, status } = checked(input)
          const bookings = bookingsWith(status, request.world.bookingsOf(user), request)
          return {
            items: bookings
              .slice(offset, offset + limit)
              .map((booking) => bookingAnswer(booking, request)),
            count: bookings.length,
          }
        },

        booking({ bookingNumber }: { bookingNumber: string }, request: Request) {
          const booking = request.world
            .bookingsOf(user)
            .find(({ number }) => number === bookingNumber)
          return booking && bookingAnswer(booking, request)
        },
      }
    },
  },
}

function identityOf(user: User) {
  return {
    aurelisRole: user.clubRole,
    isMarketer: user.isMarketer,
    hasCashbackConnection: user.hasCashbackConnection,
    source: user.source,
    isBetaTester: user.isBetaTester,
  }
}

interface BookingsInput {
  limit: number
  offset: number
  status: 'UPCOMING' | 'PAST_CANCELLED'
}

const longestList = 100

function checked(input: BookingsInput) {
  if (input.limit < 1 || input.limit > longestList) {
    throw refusal('BAD_USER_INPUT', `The limit must be from 1 to ${longestList}.`)
  }
  if (input.offset < 0) throw refusal('BAD_USER_INPUT', 'The offset must not be negative.')
  return input
}

/** The next stay comes first; of the others the latest. */
function bookingsWith(status: BookingsInput['status'], bookings: Booking[], { world }: Request) {
  const isUpcoming = ({ departure, cancelledOn }: Booking) =>
    departure >= world.today && cancelledOn === undefined
  return status === 'UPCOMING'
    ? bookings.filter(isUpcoming).sort((one, other) => one.arrival - other.arrival)
    : bookings
        .filter((booking) => !isUpcoming(booking))
        .sort((one, other) => other.arrival - one.arrival)
}
