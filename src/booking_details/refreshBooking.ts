import type { ApolloClient } from '@apollo/client'
import { authRecordId } from '#/api/client/appCache'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { refreshCache } from '#/bookings/refreshCache'

/**
 * After a booking has changed. It is asked for by itself, since it may no longer be among the
 * upcoming ones; only that is waited for. Tells whether it has come.
 */
export async function refreshBooking(client: ApolloClient, bookingNumber: string) {
  // Otherwise a cancelled booking would show as confirmed for as long as no answer comes.
  client.cache.evict({
    id: authRecordId,
    fieldName: 'booking',
    args: { bookingNumber },
    broadcast: false,
  })
  refreshCache(client)
  return client
    .query({
      query: BookingDetailsGetQuery,
      variables: { bookingNumber },
      fetchPolicy: 'network-only',
    })
    .then(
      () => true,
      () => false,
    )
}
