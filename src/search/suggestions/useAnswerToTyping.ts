import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { useIsConnected } from '#/api/connectivity'

export type SuggestionsStatus =
  { state: 'loading' | 'answered' } | { state: 'error'; error: Error; tryAgain: () => void }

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
  const [tries, setTries] = useState(0)
  const round = useConnectionCount(useIsConnected()) + tries
  const [answer, setAnswer] = useState<Suggestions<Row> & { question: string; round: number }>()

  useEffect(() => {
    let isStillAsked = true
    const show = (status: SuggestionsStatus, rows: Row[] = noRows) => {
      // A letter that is typed meanwhile is drawn first.
      if (isStillAsked) startTransition(() => setAnswer({ question, round, status, rows }))
    }
    askNow().then(
      (rows) => show({ state: 'answered' }, rows),
      (error: Error) =>
        show({ state: 'error', error, tryAgain: () => setTries((count) => count + 1) }),
    )
    return () => {
      isStillAsked = false
    }
  }, [question, round])

  const last = answer?.round === round ? answer : undefined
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
