import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useState } from 'react'
import { useConnectivity } from '#/api/connectivity'
import { QueryView } from '#/api/QueryView'
import { useAppQuery } from '#/api/useAppQuery'
import { useUser } from '#/session/userSession'
import { SearchResultsLoading } from '#/ui/SearchResultsLoading'
import { recentResultsOf } from './recentResults'
import {
  getResults,
  type Results,
  SearchResultsQuery,
  type SearchVariables,
} from './SearchResultsQuery'

interface Props {
  variables: SearchVariables
  children: (results: Results) => ReactNode
}

/** Runs a search. With another question, user, language or currency all inside it starts anew. */
export function SearchResults(props: Props) {
  const [user] = useUser()
  const token = user.kind === 'LoggedIn' ? user.token : undefined
  const search = JSON.stringify([props.variables, user.language, user.currency])
  return <OneSearch key={`${token} ${search}`} {...props} search={search} token={token} />
}

function OneSearch({
  variables,
  search,
  token,
  children,
}: Props & { search: string; token?: string }) {
  const client = useApolloClient()
  const isOffline = useConnectivity() === 'notConnected'
  // Once they show, results stay: a connection that comes back must not take the list away.
  const [results, setResults] = useState<Results>()
  if (!results && isOffline) {
    const recent = recentResultsOf(client, token).get(search)
    if (recent) setResults(recent)
  }

  // Thousands of results would cost the normalised cache seconds, and hundreds of megabytes.
  const query = useAppQuery(SearchResultsQuery, {
    variables,
    fetchPolicy: 'no-cache',
    skip: results !== undefined,
  })
  if (!results && query.state === 'data') setResults(getResults(query.data))

  useEffect(() => {
    if (results) recentResultsOf(client, token).keep(search, results)
  }, [client, token, search, results])

  if (results) return children(results)
  return (
    <QueryView result={query} loading={<SearchResultsLoading />}>
      {() => null}
    </QueryView>
  )
}
