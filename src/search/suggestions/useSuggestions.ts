import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { askingAnew, useLatestAnswer } from '#/api/useLatestAnswer'
import { useLocalize } from '#/i18n/localization'
import { GraphqlSuggestions } from './GraphqlSuggestions'
import { messages } from './messages'
import { itemsPerCategoryLimit, toRows } from './suggestionRows'

const itemsAfterShowMore = 100

interface Question {
  term: string
  sessionId: string
  showsMore: boolean
  dealId?: number
}

/** The hotels, cities and places that match. */
export function useSuggestions({ term, sessionId, showsMore, dealId }: Question) {
  const client = useApolloClient()
  const localize = useLocalize()
  const suggestions = useLatestAnswer([term, showsMore, dealId], async () => {
    const countPerCategory = showsMore ? itemsAfterShowMore : itemsPerCategoryLimit
    const { data } = await client.query({
      query: GraphqlSuggestions,
      variables: { term, sessionId, countPerCategory, dealId },
      ...askingAnew,
    })
    const showMoreText = showsMore ? undefined : localize(messages.showMore)
    return toRows(data!.autocompleteSuggestionsV2, showMoreText)
  })

  // Google has to be named while the last answer held places of its own.
  const [needsAttribution, setNeedsAttribution] = useState(false)
  const hasPlaces = !!suggestions.answer?.some(({ itemType }) => itemType === 'google_suggestion')
  if (suggestions.status === 'current' && hasPlaces !== needsAttribution) {
    setNeedsAttribution(hasPlaces)
  }
  return { suggestions, needsAttribution }
}
