import type { ListedBooking } from '../GetUserBookingsQuery'
import { getFilteredBookings } from './bookingFilters'

const none = { value: 0 }
const some = { value: 12.5 }

test('the deals are the bookings that points or vouchers have paid in part, each once', () => {
  const discounts = {
    points: { nivoletsPrice: some, tessarinPrice: none },
    vouchers: { nivoletsPrice: null, tessarinPrice: some },
    neither: { nivoletsPrice: none, tessarinPrice: none },
    undiscounted: null,
  }
  const booked = Object.entries(discounts).map(([bookingNumber, bookingDiscount]) => ({
    bookingNumber,
    bookingPriceCalculation: { bookingDiscount },
  }))
  const bookings = [...booked, { bookingNumber: 'unpriced' }, booked[0]] as ListedBooking[]
  expect(
    getFilteredBookings(bookings, 'open_', 'deals').map(({ bookingNumber }) => bookingNumber),
  ).toEqual(['points', 'vouchers'])
})
