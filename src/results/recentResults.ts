import { type ApolloClient } from '@apollo/client'
import { type Results } from './SearchResultsQuery'

/** The results of the last few searches of one session, for a repeat without a connection. */
export interface RecentResults {
  get(search: string): Results | undefined
  keep(search: string, results: Results): void
}

const mostKept = 3
const memories = new WeakMap<ApolloClient, { token?: string; kept: Map<string, Results> }>()

export function recentResultsOf(client: ApolloClient, token?: string): RecentResults {
  let memory = memories.get(client)
  if (!memory || memory.token !== token) {
    memory = { token, kept: new Map() }
    memories.set(client, memory)
  }
  const { kept } = memory
  return {
    get: (search) => kept.get(search),
    keep(search, results) {
      kept.delete(search)
      kept.set(search, results)
      if (kept.size > mostKept) kept.delete(kept.keys().next().value!)
    },
  }
}
