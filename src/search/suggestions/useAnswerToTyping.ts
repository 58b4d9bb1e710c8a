import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { useIsConnected } from '#/api/connectivity'
import { NoDataError } from '#/api/decode/decodeAnswers'
import { DecodeError } from '#/api/decode/prepareDecoder'

export type SuggestionsStatus =
  { state: 'loading' | 'answered' | 'unreadable' } | { state: 'error'; error: Error }

export interface Suggestions<Row> {
  status: SuggestionsStatus
  /** While the next ones load, those of the text before. */
  rows: Row[]
}

/** For the query of such an answer. The same request may still hang in a connection that was lost. */
export const askingAnew = { fetchPolicy: 'no-cache', context: { askAnew: true } } as const

const noRows: never[] = []

/**
 * Asks whenever the question changes, and when the connection is back. The answer to a former
 * question is dropped.
 *
 * This is no `useAppQuery`: that one draws an answer at once, even while a letter waits to be shown,
 * and does not tell when it asks again.
 */
export function useAnswerToTyping<Row>(
  question: string,
  ask: () => Promise<Row[]>,
): Suggestions<Row> {
  const askNow = useEffectEvent(ask)
  const connection = useConnectionCount(useIsConnected())
  const [answer, setAnswer] = useState<
    Suggestions<Row> & { question: string; connection: number }
  >()

  useEffect(() => {
    let isStillAsked = true
    const show = (status: SuggestionsStatus, rows: Row[] = noRows) => {
      // A letter that is typed meanwhile is drawn first.
      if (isStillAsked) startTransition(() => setAnswer({ question, connection, status, rows }))
    }
    askNow().then(
      (rows) => show({ state: 'answered' }, rows),
      (error: Error) => {
        const isUnreadable = error instanceof NoDataError || error instanceof DecodeError
        show(isUnreadable ? { state: 'unreadable' } : { state: 'error', error })
      },
    )
    return () => {
      isStillAsked = false
    }
  }, [question, connection])

  const last = answer?.connection === connection ? answer : undefined
  return {
    status: last?.question === question ? last.status : { state: 'loading' },
    rows: last?.rows ?? noRows,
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
