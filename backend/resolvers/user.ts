import { type InputOf } from '../inputOf'
import { type Answers } from '../joinAnswers'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { type Booking } from '../world/bookings/booking'
import { type User } from '../world/users'
import { bookingAnswer } from './booking'
import { currencyAnswer } from './preferences'

export const userAnswers = {
  auth: {
    current: (_: unknown, request) => identityOf(request.user, request),

    bookings({ input }: { input: InputOf<'UserBookingsInput'> }, request) {
      const { limit, offset, status } = checked(input)
      const bookings = bookingsWith(status, request.world.bookingsOf(request.user), request)
      return {
        items: bookings
          .slice(offset, offset + limit)
          .map((booking) => bookingAnswer(booking, request)),
        count: bookings.length,
      }
    },

    booking({ bookingNumber }: { bookingNumber: string }, request) {
      const booking = request.world
        .bookingsOf(request.user)
        .find(({ number }) => number === bookingNumber)
      return booking && bookingAnswer(booking, request)
    },
  },
} satisfies Answers

function identityOf(user: User, request: Request) {
  return {
    aurelisRole: user.clubRole,
    isMarketer: user.isMarketer,
    hasCashbackConnection: user.hasCashbackConnection,
    source: user.source,
    isBetaTester: user.isBetaTester,
    email: user.email,
    newsletter: false,
    locale: user.locale,
    preferredCurrency: currencyAnswer(user.currency, request),
    primaryAddress: user.primaryAddress,
  }
}

const longestList = 100

function checked(input: InputOf<'UserBookingsInput'>) {
  if (input.limit < 1 || input.limit > longestList) {
    throw refusal('BAD_USER_INPUT', `The limit must be from 1 to ${longestList}.`)
  }
  if (input.offset < 0) throw refusal('BAD_USER_INPUT', 'The offset must not be negative.')
  return input
}

/** The next stay comes first; of the others the latest. */
function bookingsWith(
  status: InputOf<'UserBookingsInput'>['status'],
  bookings: Booking[],
  { world }: Request,
) {
  const isUpcoming = ({ departure, cancelledOn }: Booking) =>
    departure >= world.today && cancelledOn === undefined
  return status === 'UPCOMING'
    ? bookings.filter(isUpcoming).sort((one, other) => one.arrival - other.arrival)
    : bookings
        .filter((booking) => !isUpcoming(booking))
        .sort((one, other) => other.arrival - one.arrival)
}
