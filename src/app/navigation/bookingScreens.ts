import { prepareScreens } from './screen'

export const loadBookingDetails = () => import('#/booking_details/BookingDetailsScreen')

/** The details follow the list: they open also when the connection has gone meanwhile. */
export async function loadBookings() {
  const list = await import('#/bookings/list/BookingsScreen')
  prepareScreens([loadBookingDetails])
  return list
}
