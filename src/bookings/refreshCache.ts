import type { ApolloClient } from '@apollo/client'
import type { PersistedCache } from '#/api/offline/persistedCache'
import { HomePageBannersQuery } from '#/display/HomePageBannersQuery'
import { getToken } from '#/session/storageItems'
import { attempt, fetchUpcomingBookings, storeDetails } from './storeDetails'

/**
 * Fetches anew what is kept for offline reading; nobody waits for it. With the persisted cache at
 * hand it also removes what was stored of bookings that are no longer upcoming.
 */
export function refreshCache(client: ApolloClient, persistedCache?: PersistedCache) {
  void storeUpcomingBookings(client, persistedCache)
  void fetchHomePageBanners(client)
}

async function storeUpcomingBookings(client: ApolloClient, persistedCache?: PersistedCache) {
  const token = await getToken()
  const bookingNumbers = await fetchUpcomingBookings(client)
  if (!bookingNumbers) return

  persistedCache?.keepBookings(bookingNumbers)
  await storeDetails(client, bookingNumbers, token)
}

async function fetchHomePageBanners(client: ApolloClient) {
  await attempt('fetch home page banners failed', () =>
    client.query({ query: HomePageBannersQuery, fetchPolicy: 'network-only' }),
  )
}
