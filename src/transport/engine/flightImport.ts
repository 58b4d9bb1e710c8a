import { type ApolloClient } from '@apollo/client'
import { EmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { refreshCache } from '#/bookings/refreshCache'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { reportError } from '#/reporting/reportError'
import { signOf } from '#/session/sessionToken'
import { getToken } from '#/session/storageItems'
import { FetchFlightQuery } from './FetchFlightQuery'

/**
 * Begins the keys under which the device holds the account of each journey that is still to be imported:
 * its e-mail address or, until that is known, a sign of its session.
 */
const prefix = 'flightImport_'

const getSession = async () => signOf((await getToken()) ?? '')

/**
 * Adds a booked journey to the bookings of its account and gives its number. Until it is there, the
 * device keeps the reference for another try.
 */
export async function importFlight(client: ApolloClient, reference: string, account?: string) {
  await keyValueStore.set(prefix + reference, account ?? (await getSession())).catch(report)
  const { data, error } = await client.mutate({
    mutation: FetchFlightQuery,
    variables: { qwFlightReference: reference },
    errorPolicy: 'all',
  })
  if (!data) throw error ?? new Error('FetchFlightQuery - empty response')
  const { booking } = data.user.auth.fetchQWFlight
  if (!booking) throw new Error('FetchFlightQuery - empty booking')
  keyValueStore.remove(prefix + reference).catch(report)
  refreshCache(client)
  return booking.bookingNumber
}

/** Imports what the present account has booked and earlier tries have not brought over. */
export async function importKeptFlights(client: ApolloClient) {
  try {
    const keys = (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(prefix))
    if (keys.length === 0) return
    const { data } = await client.query({ query: EmailSettingsScreenQuery })
    const account = data?.user.auth.current.email
    const session = await getSession()
    for (const [key, owner] of await keyValueStore.getMany(keys)) {
      if (!account || (owner !== account && owner !== session)) continue
      // It would go to whoever has logged in during the import before.
      if ((await getSession()) !== session) return
      // One that fails costs only itself.
      await importFlight(client, key.slice(prefix.length), account).catch(report)
    }
  } catch (error) {
    report(error)
  }
}

const report = (error: unknown) => reportError(String(error), 'flightImport')
