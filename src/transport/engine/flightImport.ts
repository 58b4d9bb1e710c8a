import { type ApolloClient } from '@apollo/client'
import { EmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { refreshCache } from '#/bookings/refreshCache'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { reportError } from '#/reporting/reportError'
import { FetchFlightQuery } from './FetchFlightQuery'

/** Begins the keys under which the device holds the account of each journey that is still to be imported. */
const prefix = 'flightImport_'

/**
 * Adds a booked journey to the bookings of its account, the e-mail address, and gives its number. Until
 * the backend answers, the device keeps the reference for another try.
 */
export async function importFlight(client: ApolloClient, reference: string, account?: string) {
  if (account) await keyValueStore.set(prefix + reference, account).catch(report)
  const { data, error } = await client.mutate({
    mutation: FetchFlightQuery,
    variables: { qwFlightReference: reference },
    errorPolicy: 'all',
  })
  if (!data) throw error ?? new Error('FetchFlightQuery - empty response')
  keyValueStore.remove(prefix + reference).catch(report)
  const { booking } = data.user.auth.fetchQWFlight
  if (!booking) throw new Error('FetchFlightQuery - empty booking')
  refreshCache(client)
  return booking.bookingNumber
}

/** Imports what the present account has booked and earlier tries have not brought over. */
export async function importKeptFlights(client: ApolloClient) {
  try {
    const keys = (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(prefix))
    if (keys.length === 0) return
    const { data } = await client.query({ query: EmailSettingsScreenQuery })
    for (const [key, account] of await keyValueStore.getMany(keys)) {
      if (account !== data?.user.auth.current.email) continue
      // One that fails costs only itself.
      await importFlight(client, key.slice(prefix.length)).catch(report)
    }
  } catch (error) {
    report(error)
  }
}

const report = (error: unknown) => reportError(String(error), 'flightImport')
