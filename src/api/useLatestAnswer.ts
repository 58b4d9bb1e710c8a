import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { useIsAppInFront } from '#/platform/appState'
import { reportError } from '#/reporting/reportError'
import { useIsFormHeld } from '#/ui/forms/heldForm'
import { untilAwake, useIsConnected } from './connectivity'
import { keepTrue, useScreen } from './keptTrue'

/** Only a "current" answer is that to the present question. */
export type AnswerStatus = 'pending' | 'failed' | 'current'

export interface LatestAnswer<Answer> {
  /** Stays while a newer one is awaited or has failed, so that nothing leaves the screen. */
  answer?: Answer
  status: AnswerStatus
  /** Given after a long absence, until it is asked anew: it stays on view, but nothing is ordered by it. */
  statusForOrders?: AnswerStatus
  /** Why it has failed. */
  error?: Error
  askAgain: () => void
}

/** For the query of such an answer. The same request may still hang in a connection that was lost. */
export const askingAnew = { fetchPolicy: 'no-cache', context: { askAnew: true } } as const

interface Last<Answer> {
  key?: string
  answer?: Answer
  error?: Error
  isOutdated?: boolean
}

/**
 * Asks whenever the question changes, after a long absence, and when the connection or the person is back
 * unless it has been answered. Answers to former questions are dropped: whoever does more with one than
 * show it asks `isAwaited` before. Without a question nothing is asked, and the answer is pending. A failure
 * is reported under the context, if one is given.
 *
 * What a screen asks once, as it opens, is a `useAppQuery`.
 */
export function useLatestAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question, isAwaited: () => boolean) => Promise<Answer | undefined>,
  context?: string,
): LatestAnswer<Answer> {
  const [attempt, setAttempt] = useState(0)
  const [last, setLast] = useState<Last<Answer>>({})
  const key = JSON.stringify([attempt, question])
  const status = last.key !== key ? 'pending' : last.error ? 'failed' : 'current'

  const askAgain = () => setAttempt((attempt) => attempt + 1)
  const screen = useScreen()
  const outdate = () => setLast((former) => ({ ...former, isOutdated: true }))
  const keepAnswerTrue = useEffectEvent(() =>
    keepTrue({ askAnew: askAgain, screen, onOutdated: outdate }),
  )
  const askNow = useEffectEvent((isAwaited: () => boolean) =>
    question === undefined ? undefined : ask(question, isAwaited),
  )
  useEffect(() => {
    let isWanted = true
    const stopKeeping = keepAnswerTrue()
    // What is typed meanwhile is drawn first.
    const show = (next: (former: Last<Answer>) => Last<Answer>) =>
      startTransition(() => {
        if (isWanted) setLast(next)
      })
    const fail = (error: Error) => {
      if (context) reportError(error.message, context)
      show(({ answer }) => ({ key, answer, error }))
    }
    void untilAwake().then(() => {
      if (!isWanted) return
      askNow(() => isWanted)?.then(
        (answer) => (answer ? show(() => ({ key, answer })) : fail(new Error('Empty response'))),
        fail,
      )
    })
    return () => {
      isWanted = false
      stopKeeping()
      setLast((former) => (former.key ? { answer: former.answer } : former))
    }
  }, [key, context])

  const isConnected = useIsConnected()
  const isBack = useIsAppInFront() && isConnected
  const [wasBack, setWasBack] = useState(isBack)
  if (isBack !== wasBack) {
    setWasBack(isBack)
    if (isBack && status !== 'current') askAgain()
  }

  // Without a connection nothing is on its way. The screen says so, but not amid an order.
  const statusOnceOutdated = useIsFormHeld() || isConnected ? 'pending' : 'failed'
  return {
    answer: last.answer,
    status,
    statusForOrders: status === 'current' && last.isOutdated ? statusOnceOutdated : undefined,
    error: status === 'failed' ? last.error : undefined,
    askAgain,
  }
}

/** Several answers of which all are needed for an order. */
export function combine(answers: LatestAnswer<unknown>[]): LatestAnswer<never> {
  const having = (wanted: AnswerStatus) =>
    answers.filter(({ status, statusForOrders = status }) => statusForOrders === wanted)
  const failed = having('failed')
  const isPending = having('pending').length > 0
  return {
    status: failed.length ? 'failed' : isPending ? 'pending' : 'current',
    askAgain: () => failed.forEach(({ askAgain }) => askAgain()),
  }
}
