import { useApolloClient } from '@apollo/client/react'
import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { NoDataError } from '#/api/decode/decodeAnswers'
import { DecodeError } from '#/api/decode/prepareDecoder'
import { type SearchLocation } from '#/display/searchLocation'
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

export type SuggestionsStatus =
  { state: 'loading' | 'answered' | 'unreadable' } | { state: 'error'; error: Error }

export interface Suggestions {
  status: SuggestionsStatus
  /** While the next ones load, those of the text before. */
  rows: SearchLocation[]
  /** Whether the last answer held places of Google, which then has to be named. */
  needsAttribution: boolean
}

const noRows: SearchLocation[] = []

/**
 * Asks for the suggestions whenever the question changes, and when the connection is back.
 *
 * This is no `useAppQuery`: that one draws an answer at once, even while a letter waits to be shown,
 * and does not tell when it asks again.
 */
export function useSuggestions(
  { term, sessionId, showsMore, dealId }: Question,
  isConnected: boolean,
): Suggestions {
  const client = useApolloClient()
  const localize = useLocalize()
  const getShowMoreText = useEffectEvent(() => localize(messages.showMore))
  const connection = useConnectionCount(isConnected)
  const question = JSON.stringify([term, showsMore, dealId])
  const [needsAttribution, setNeedsAttribution] = useState(false)
  const [answer, setAnswer] = useState<{
    question: string
    connection: number
    status: SuggestionsStatus
    rows: SearchLocation[]
  }>()

  useEffect(() => {
    let isStillAsked = true
    const countPerCategory = showsMore ? itemsAfterShowMore : itemsPerCategoryLimit
    const show = (status: SuggestionsStatus, rows = noRows) => {
      if (!isStillAsked) return
      // A letter that is typed meanwhile is drawn first.
      startTransition(() => {
        setAnswer({ question, connection, status, rows })
        if (status.state !== 'answered') return
        setNeedsAttribution(rows.some(({ itemType }) => itemType === 'google_suggestion'))
      })
    }
    client
      .query({
        query: GraphqlSuggestions,
        variables: { term, sessionId, countPerCategory, dealId },
        fetchPolicy: 'no-cache',
        // The same request may still hang in the connection that was lost.
        context: { askAnew: true },
      })
      .then(
        ({ data }) => {
          const showMoreText = showsMore ? undefined : getShowMoreText()
          show({ state: 'answered' }, toRows(data!.autocompleteSuggestionsV2, showMoreText))
        },
        (error: Error) => {
          const isUnreadable = error instanceof NoDataError || error instanceof DecodeError
          show(isUnreadable ? { state: 'unreadable' } : { state: 'error', error })
        },
      )
    return () => {
      isStillAsked = false
    }
  }, [client, question, term, sessionId, showsMore, dealId, connection])

  const last = answer?.connection === connection ? answer : undefined
  return {
    status: last?.question === question ? last.status : { state: 'loading' },
    rows: last?.rows ?? noRows,
    needsAttribution,
  }
}

/** Goes up each time the connection is back. */
function useConnectionCount(isConnected: boolean) {
  const [seen, setSeen] = useState({ isConnected, count: 0 })
  if (seen.isConnected !== isConnected) {
    setSeen({ isConnected, count: seen.count + Number(isConnected) })
  }
  return seen.count
}
