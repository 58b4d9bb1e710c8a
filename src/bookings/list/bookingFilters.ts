import type { ListedBooking } from '../GetUserBookingsQuery'

export type BookingsStatusFilter = 'open_' | 'cancelled' | 'past'
export type BookingsTypeFilter = 'all' | 'hotels' | 'transports' | 'deals'

/**
 * The server sends past and cancelled bookings in one list; they are told apart here. One that comes twice
 * is one: a second card would look like a second stay.
 */
export function getFilteredBookings(
  bookings: ListedBooking[],
  statusFilter: BookingsStatusFilter,
  typeFilter: BookingsTypeFilter,
) {
  const isOfType = types[typeFilter]
  const byNumber = new Map(bookings.map((booking) => [booking.bookingNumber, booking]))
  return [...byNumber.values()].filter(
    (booking) =>
      (statusFilter === 'open_' || booking.isCancelled === (statusFilter === 'cancelled')) &&
      isOfType(booking),
  )
}

const types: Record<BookingsTypeFilter, (booking: ListedBooking) => boolean> = {
  all: () => true,
  hotels: ({ bookingType }) => bookingType !== 'QW_FLIGHT',
  transports: ({ bookingType }) => bookingType === 'QW_FLIGHT',
  deals({ bookingPriceCalculation }) {
    const { nivoletsPrice, tessarinPrice } = bookingPriceCalculation?.bookingDiscount ?? {}
    return [nivoletsPrice, tessarinPrice].some((price) => price && price.value > 0)
  },
}
