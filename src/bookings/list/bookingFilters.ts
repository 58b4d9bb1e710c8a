import type { ListedBooking } from '../GetUserBookingsQuery'

export type BookingsStatusFilter = 'open_' | 'cancelled' | 'past'
export type BookingsTypeFilter = 'all' | 'hotels' | 'transports'

/** The server sends past and cancelled bookings in one list; they are told apart here. */
export function getFilteredBookings(
  bookings: ListedBooking[],
  statusFilter: BookingsStatusFilter,
  typeFilter: BookingsTypeFilter,
) {
  return bookings.filter(
    ({ isCancelled, bookingType }) =>
      (statusFilter === 'open_' || isCancelled === (statusFilter === 'cancelled')) &&
      (typeFilter === 'all' || (bookingType === 'QW_FLIGHT') === (typeFilter === 'transports')),
  )
}
