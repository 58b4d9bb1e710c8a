import type { ApolloClient } from '@apollo/client'
import { checkConnectivity } from '#/api/connectivity'
import type { PersistedCache } from '#/api/offline/persistedCache'
import { HomePageBannersQuery } from '#/display/HomePageBannersQuery'
import { reportError } from '#/reporting/reportError'
import { getToken } from '#/session/storageItems'
import { BookingDetailsGetQuery } from './BookingDetailsGetQuery'
import { GetUserBookingsQuery } from './GetUserBookingsQuery'
import { untilListRests } from './listMotion'

/**
 * Fetches anew what is kept for offline reading; nobody waits for it. With the persisted cache at
 * hand it also removes what was stored of bookings that are no longer upcoming.
 */
export function refreshCache(client: ApolloClient, persistedCache?: PersistedCache) {
  void fetchUpcomingBookings(client, persistedCache)
  void fetchHomePageBanners(client)
}

async function fetchUpcomingBookings(client: ApolloClient, persistedCache?: PersistedCache) {
  const token = await getToken()
  const bookingNumbers = await attempt('fetch bookings failed', async () => {
    const { data } = await client.query({
      query: GetUserBookingsQuery,
      variables: { status: 'UPCOMING' },
      fetchPolicy: 'network-only',
    })
    return data?.user.auth.bookings.items.map((booking) => booking.bookingNumber)
  })
  if (!bookingNumbers) return

  persistedCache?.keepBookings(bookingNumbers)
  for (const bookingNumber of bookingNumbers) {
    await untilListRests()
    const sessionHasEnded = (await getToken()) !== token
    if (sessionHasEnded) return
    const hasDetails = await attempt('fetch booking details failed', () =>
      fetchDetails(client, bookingNumber),
    )
    // One booking that fails costs only itself. A lost connection fails them all, until it is back.
    if (!hasDetails && !(await checkConnectivity())) return
  }
}

/** Written by hand: the client would also read the booking from the cache, before and after, for nobody. */
async function fetchDetails(client: ApolloClient, bookingNumber: string) {
  const question = { query: BookingDetailsGetQuery, variables: { bookingNumber } }
  const { data } = await client.query({ ...question, fetchPolicy: 'no-cache' })
  if (data) client.writeQuery({ ...question, data })
  return true
}

async function fetchHomePageBanners(client: ApolloClient) {
  await attempt('fetch home page banners failed', () =>
    client.query({ query: HomePageBannersQuery, fetchPolicy: 'network-only' }),
  )
}

async function attempt<Result>(failure: string, action: () => Promise<Result>) {
  try {
    return await action()
  } catch (error) {
    reportError(
      error instanceof Error ? error.message : String(error),
      `OfflineModeUtils - ${failure}`,
    )
    return undefined
  }
}
