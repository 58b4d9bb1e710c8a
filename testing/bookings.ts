import { changeAnswers, type Network } from './network'
import { createBackend } from '../backend/schema'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'

/** Bookings that the embedded backend's accounts have from the start. */
export const ofAnna = {
  token: 'session-of-anna',
  london: '41011002',
  rome: '41011003',
  twoRooms: '41011007',
  forSomebodyElse: '41011008',
  withNivolets: '41011009',
  helsinki: '41011010',
  palermo: '41011012',
  withInvoice: '41011015',
  cancelledWithNivolets: '41011022',
  flight: '41013002',
  pendingFlight: '41013009',
  cancelledFlight: '41013017',
}

export const ofDora = {
  token: 'session-of-dora',
  depositPaid: '41042003',
  waitingForHotel: '41042004',
  offer: '41042005',
  depositDue: '41042006',
}

/** For the tests of rules: a booking as the backend answers it. */
export async function fetchBooking(token: string, bookingNumber: string) {
  const { data } = await createBackend().execute({
    query: BookingDetailsGetQuery,
    variables: { bookingNumber },
    headers: { Authorization: `Bearer ${token}` },
  })
  return (data as { user: { auth: { booking: Booking } } }).user.auth.booking
}

export function ordersSent({ operations }: Network) {
  return operations.filter(({ query }) => String(query).startsWith('mutation'))
}

/** What the backend says of a booking from now on. */
export function changeBooking({ backend }: Network, change: (booking: Booking) => void) {
  changeAnswers<Booking>(backend, ['booking'], (booking) => {
    change(booking)
    return booking
  })
}

/** The backend carries orders out, but their answers never arrive. */
export function loseAnswers({ backend }: Network) {
  const { execute } = backend
  backend.execute = async (operation) => {
    const answer = await execute(operation)
    if (String(operation.query).startsWith('mutation'))
      throw new TypeError('Network request failed')
    return answer
  }
}
