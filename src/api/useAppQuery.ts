import {
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client'
import { useQuery } from '@apollo/client/react'
import { useInPresentEra } from './client/cacheEra'
import { useConnectivity, type Connectivity } from './connectivity'
import { NoDataError } from './decode/decodeAnswers'

type QueryState<Data> =
  { state: 'loading' } | { state: 'error'; error: Error } | { state: 'data'; data: Data }

/** What `QueryView` draws and a screen can look into. */
export type QueryResult<Data> = QueryState<Data> & {
  connectivity: Connectivity
  /** Asks the server again with the same variables. Gives the answer, which the state tells too, or nothing. */
  refetch: () => Promise<Data | undefined>
}

interface Options<Variables> {
  variables?: Variables
  /** How the query uses the cache while there is a connection. */
  fetchPolicy?: WatchQueryFetchPolicy
  /** Waits with asking while true; the state is "loading" until then. */
  skip?: boolean
  /** Gives what the cache holds while the server is still asked, in place of "loading". */
  showsCachedData?: boolean
}

/** Runs a query the way every screen needs it. Without a connection the cache answers alone. */
export function useAppQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { variables, fetchPolicy = 'cache-and-network', skip, showsCachedData }: Options<Variables> = {},
): QueryResult<Data> {
  const connectivity = useConnectivity()
  // What must not come from the cache is not looked for there either, connection or not.
  const answeredByCache = connectivity !== 'connected' && fetchPolicy !== 'no-cache'
  const { loading, networkStatus, data, error, refetch } = useQuery(useInPresentEra(document), {
    variables,
    fetchPolicy: answeredByCache ? 'cache-first' : fetchPolicy,
    skip,
    notifyOnNetworkStatusChange: false,
  } as useQuery.Options<Data, Variables>)

  // An answer that is on view stays while it is asked for anew.
  const showsFormerData = showsCachedData || networkStatus === NetworkStatus.refetch
  const isWaiting = !!skip || (loading && !(showsFormerData && data))
  return {
    ...queryState<Data>(isWaiting, data as Data | undefined, error),
    connectivity,
    refetch: () =>
      refetch().then(
        ({ data }) => data as Data | undefined,
        () => undefined,
      ),
  }
}

function queryState<Data>(loading: boolean, data?: Data, error?: Error): QueryState<Data> {
  if (loading) return { state: 'loading' }
  if (data && Object.keys(data).length > 0) return { state: 'data', data }
  return { state: 'error', error: error ?? new NoDataError() }
}
