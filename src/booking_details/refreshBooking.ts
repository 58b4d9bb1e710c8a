import type { ApolloClient } from '@apollo/client'
import { authRecordId } from '#/api/client/appCache'
import { type ResultOf } from '#/api/graphql'
import { RefusedOrder } from '#/api/useOrder'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import type { ListedBooking } from '#/bookings/GetUserBookingsQuery'
import { refreshCache } from '#/bookings/refreshCache'

/** How a booking stands by now. What shows it follows. */
export async function fetchBooking(client: ApolloClient, bookingNumber: string) {
  const { data } = await client.query({
    query: BookingDetailsGetQuery,
    variables: { bookingNumber },
    fetchPolicy: 'network-only',
    context: { askAnew: true },
  })
  return data?.user.auth.booking
}

/** Before an order on it, as the page that shows it may be outdated. A failure ends the order unsent. */
export async function fetchBeforeOrder(client: ApolloClient, bookingNumber: string) {
  const booking = await fetchBooking(client, bookingNumber).catch((error: Error) => {
    throw new RefusedOrder(error.message)
  })
  if (!booking) throw new RefusedOrder('Empty booking')
  return booking
}

/**
 * After a booking has changed. It is asked for by itself, since it may no longer be among the
 * upcoming ones; only that is waited for. Tells whether it has come.
 */
export async function refreshBooking(
  client: ApolloClient,
  bookingNumber: string,
  { isCalledOff }: { isCalledOff: boolean },
) {
  // Otherwise a cancelled booking would show as confirmed for as long as no answer comes.
  client.cache.evict({
    id: authRecordId,
    fieldName: 'booking',
    args: { bookingNumber },
    broadcast: false,
  })
  if (isCalledOff) leaveOutOfUpcoming(client, bookingNumber)
  refreshCache(client)
  return fetchBooking(client, bookingNumber).then(
    () => true,
    () => false,
  )
}

/** Shows a booking that was cancelled elsewhere as it stands, also on the pages that have not asked yet. */
export function spreadCancellation(
  client: ApolloClient,
  bookingNumber: string,
  answer: ResultOf<typeof BookingDetailsGetQuery>,
) {
  client.writeQuery({ query: BookingDetailsGetQuery, variables: { bookingNumber }, data: answer })
  leaveOutOfUpcoming(client, bookingNumber)
  refreshCache(client)
}

function leaveOutOfUpcoming({ cache }: ApolloClient, bookingNumber: string) {
  cache.modify<{ bookings: { items: ListedBooking[] } }>({
    id: authRecordId,
    fields: {
      bookings: (list, { storeFieldName }) =>
        'items' in list && storeFieldName.includes('UPCOMING')
          ? { ...list, items: list.items.filter((one) => one.bookingNumber !== bookingNumber) }
          : list,
    },
  })
}
