import { useInPresentEra } from '#/api/client/cacheEra'
import { type Results, SearchResultsQuery } from './SearchResultsQuery'

/** The results of the last few searches, for a repeat without a connection. They end with the session. */
export function useRecentResults() {
  const era = useInPresentEra(SearchResultsQuery)
  return {
    get: (search: string) => keptByEra.get(era)?.get(search),
    keep(search: string, results: Results) {
      const others = [...(keptByEra.get(era) ?? [])].filter(([other]) => other !== search)
      keptByEra.set(era, new Map([...others.slice(1 - mostKept), [search, results]]))
    },
  }
}

const mostKept = 3
const keptByEra = new WeakMap<object, Map<string, Results>>()
