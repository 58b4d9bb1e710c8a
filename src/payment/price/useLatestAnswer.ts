import { useEffect, useEffectEvent, useState } from 'react'
import { useIsConnected } from '#/api/connectivity'
import { reportError } from '#/reporting/reportError'
import { reportContext } from '../reportContext'

/** Only a "current" answer is that to the present question. */
export type AnswerStatus = 'pending' | 'failed' | 'current'

export interface LatestAnswer<Answer> {
  /** Stays while a newer one is awaited or has failed, so that nothing typed leaves the screen. */
  answer?: Answer
  status: AnswerStatus
  askAgain: () => void
}

/**
 * Asks whenever the question changes, and again after a failure when the connection is back. Answers
 * to former questions are dropped. Without a question nothing is asked, and the answer is pending.
 */
export function useLatestAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question) => Promise<Answer | undefined>,
): LatestAnswer<Answer> {
  const [attempt, setAttempt] = useState(0)
  const [last, setLast] = useState<{ key?: string; answer?: Answer; hasFailed?: boolean }>({})
  const key = JSON.stringify([attempt, question])
  const status = last.key !== key ? 'pending' : last.hasFailed ? 'failed' : 'current'

  const askNow = useEffectEvent(() => (question === undefined ? undefined : ask(question)))
  useEffect(() => {
    let isWanted = true
    const fail = (message: string) => {
      reportError(message, reportContext)
      if (isWanted) setLast(({ answer }) => ({ key, answer, hasFailed: true }))
    }
    askNow()?.then(
      (answer) => (answer ? isWanted && setLast({ key, answer }) : fail('Empty response')),
      (error: Error) => fail(error.message),
    )
    return () => {
      isWanted = false
      setLast(({ answer }) => ({ answer }))
    }
  }, [key])

  const askAgain = () => setAttempt((attempt) => attempt + 1)
  const isConnected = useIsConnected()
  const [wasConnected, setWasConnected] = useState(isConnected)
  if (isConnected !== wasConnected) {
    setWasConnected(isConnected)
    if (isConnected && status === 'failed') askAgain()
  }

  return { answer: last.answer, status, askAgain }
}

/** Several answers of which all are needed. */
export function combine(answers: LatestAnswer<unknown>[]): LatestAnswer<never> {
  const failed = answers.filter(({ status }) => status === 'failed')
  const isPending = answers.some(({ status }) => status === 'pending')
  return {
    status: failed.length ? 'failed' : isPending ? 'pending' : 'current',
    askAgain: () => failed.forEach(({ askAgain }) => askAgain()),
  }
}
