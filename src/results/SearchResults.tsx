import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ask } from '#/api/ask'
import { useIsConnected } from '#/api/connectivity'
import { useRenewal } from '#/api/keptTrue'
import { QueryView } from '#/api/QueryView'
import { useAppQuery } from '#/api/useAppQuery'
import { useUser } from '#/session/userSession'
import { SearchResultsLoading } from '#/ui/SearchResultsLoading'
import { useRecentResults } from './recentResults'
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
  const [{ kind, language, currency }] = useUser()
  const search = JSON.stringify([props.variables, kind, language, currency])
  return <OneSearch key={search} {...props} search={search} />
}

function OneSearch({ variables, search, children }: Props & { search: string }) {
  const client = useApolloClient()
  const recent = useRecentResults()
  const isConnected = useIsConnected()
  // Once they show, results stay: a connection that comes back must not take the list away.
  const [results, setResults] = useState<Results>()
  if (!results && !isConnected && recent.get(search)) setResults(recent.get(search))

  // Thousands of results would cost the normalised cache seconds, and hundreds of megabytes.
  const query = useAppQuery(SearchResultsQuery, {
    variables,
    fetchPolicy: 'no-cache',
    skip: results !== undefined,
  })
  if (!results && query.state === 'data') setResults(getResults(query.data))

  useRenewal({
    async askAnew() {
      if (!results) return query.refetch()
      const answer = await ask(client, SearchResultsQuery, variables).catch(() => undefined)
      if (answer) setResults(getResults(answer))
      return answer
    },
    hasFailed: () => query.state === 'error',
  })

  const keep = useEffectEvent((shown: Results) => recent.keep(search, shown))
  useEffect(() => {
    if (results) keep(results)
  }, [results])

  if (results) return children(results)
  return (
    <View style={styles.notice}>
      <QueryView result={query} loading={<SearchResultsLoading />}>
        {() => null}
      </QueryView>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
