import type { ApolloClient } from '@apollo/client'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { refreshCache } from '#/bookings/refreshCache'

/**
 * After a booking has changed. It is asked for by itself, since it may no longer be among the
 * upcoming ones; only that is waited for, and a failure is met again by whoever shows it next.
 */
export async function refreshBooking(client: ApolloClient, bookingNumber: string) {
  refreshCache(client)
  await client
    .query({
      query: BookingDetailsGetQuery,
      variables: { bookingNumber },
      fetchPolicy: 'network-only',
      // The same question may be on its way from before the change.
      context: { queryDeduplication: false },
    })
    .catch(() => {})
}
