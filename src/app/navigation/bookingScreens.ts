import { useEffect } from 'react'
import { useUser } from '#/session/userSession'
import { prepareScreens } from './screen'

export const loadBookingDetails = () => import('#/booking_details/BookingDetailsScreen')

/** The details follow the list: they open also when the connection has gone meanwhile. */
export async function loadBookings() {
  const list = await import('#/bookings/list/BookingsScreen')
  prepareScreens([loadBookingDetails])
  return list
}

/** The bookings of a logged-in person are kept on the device, and so their screens are kept at hand. */
export function usePreparedBookings() {
  const isLoggedIn = useUser()[0].kind === 'LoggedIn'
  useEffect(() => {
    if (isLoggedIn) prepareScreens([loadBookings])
  }, [isLoggedIn])
}
