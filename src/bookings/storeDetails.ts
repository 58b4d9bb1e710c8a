import type { ApolloClient } from '@apollo/client'
import { answers } from '#/api/client/answers'
import { checkConnectivity } from '#/api/connectivity'
import { graphql, type ResultOf } from '#/api/graphql'
import { keepTrue } from '#/api/keptTrue'
import { reportError } from '#/reporting/reportError'
import { getToken } from '#/session/storageItems'
import { BookingDetailsGetQuery } from './BookingDetailsGetQuery'
import { GetUserBookingsQuery } from './GetUserBookingsQuery'
import { untilListRests } from './listMotion'

/** The bookings whose details are on their way, for each session. */
const awaited = new Map<string | undefined, Set<string>>()

/** Fetches them for reading offline, one after the other. Those that are wanted meanwhile join in. */
export async function storeDetails(
  client: ApolloClient,
  bookingNumbers: string[],
  token: string | undefined,
) {
  const underWay = awaited.get(token)
  if (underWay) return bookingNumbers.forEach((bookingNumber) => underWay.add(bookingNumber))

  const wanted = new Set(bookingNumbers)
  awaited.set(token, wanted)
  for (const bookingNumber of wanted) {
    await untilListRests()
    const sessionHasEnded = (await getToken()) !== token
    if (sessionHasEnded) break
    const hasDetails = await attempt('fetch booking details failed', () =>
      fetchDetails(client, bookingNumber),
    )
    wanted.delete(bookingNumber)
    // One booking that fails costs only itself. A lost connection fails them all, until it is back.
    if (!hasDetails && !(await checkConnectivity())) break
  }
  awaited.delete(token)
}

/** Written by hand: the client would also read the booking from the cache, before and after, for nobody. */
async function fetchDetails(client: ApolloClient, bookingNumber: string) {
  const question = { query: BookingDetailsGetQuery, variables: { bookingNumber } }
  const { data } = await client.query({ ...question, fetchPolicy: 'no-cache' })
  if (data) client.writeQuery({ ...question, data })
  return true
}

const upcoming = { query: GetUserBookingsQuery, variables: { status: 'UPCOMING' } } as const

export const fetchUpcomingBookings = (client: ApolloClient) =>
  attempt('fetch bookings failed', async () => {
    const { data } = await client.query({ ...upcoming, fetchPolicy: 'network-only' })
    return data?.user.auth.bookings.items.map(({ bookingNumber }) => bookingNumber)
  })

/**
 * Stores the details of each upcoming booking that is new, has changed or could not be had before, whenever
 * the list that tells of it has been answered. It may next be opened without a connection, so it is kept
 * true behind every screen. Gives back how to stop.
 */
export function followUpcomingBookings(client: ApolloClient) {
  const stopKeeping = keepTrue({ askAnew: () => fetchUpcomingBookings(client) })
  const subscription = answers.subscribe(async ({ variables, data }) => {
    if (variables.status !== upcoming.variables.status) return
    const { items = [] } =
      (data as ResultOf<typeof GetUserBookingsQuery> | null)?.user.auth.bookings ?? {}
    const news = items.filter((booking) => factsOf(booking) !== readStoredFacts(client, booking))
    const bookingNumbers = news.map(({ bookingNumber }) => bookingNumber)
    if (news.length > 0) await storeDetails(client, bookingNumbers, await getToken())
  })
  return () => {
    stopKeeping()
    subscription.unsubscribe()
  }
}

/** What the list tells too, and others can change. */
const BookingFactsQuery = graphql(`
  query ($bookingNumber: String!) {
    user {
      auth {
        booking(bookingNumber: $bookingNumber) {
          arrival
          departure
          isCancelled
          isCancellable
          anfrageStatus
          qwFlight {
            status
          }
        }
      }
    }
  }
`)

type Facts = NonNullable<ResultOf<typeof BookingFactsQuery>['user']['auth']['booking']>

function readStoredFacts(client: ApolloClient, { bookingNumber }: { bookingNumber: string }) {
  const details = client.readQuery({ query: BookingFactsQuery, variables: { bookingNumber } })
  const booking = details?.user.auth.booking
  return booking ? factsOf(booking) : undefined
}

const factsOf = (booking: Facts) =>
  [
    booking.arrival,
    booking.departure,
    booking.isCancelled,
    booking.isCancellable,
    booking.anfrageStatus,
    booking.qwFlight?.status,
  ].join()

export async function attempt<Result>(failure: string, action: () => Promise<Result>) {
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
