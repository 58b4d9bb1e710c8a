import { useEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { reportError } from '#/reporting/reportError'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'

interface Submission<Answer> {
  send: () => Promise<Answer | undefined>
  /** Not called once the screen is closed. It throws for an answer that is a failure. */
  onAnswer?: (answer: Answer) => void
  /** For a screen that needs more than the toast. */
  onFailure?: () => void
  /** Kept out of the report: a server's message can quote what it was sent. */
  secrets?: string[]
}

interface Reports {
  /** Where `onAnswer` failed, if that is told apart from the request. */
  answerContext?: string
  emptyAnswer?: string
}

/** Sends a form, one request at a time. A failure is shown as the default toast and reported. */
export function useSubmission(
  context: string,
  { answerContext = context, emptyAnswer = 'Empty data' }: Reports = {},
) {
  const intl = useIntl()
  const [isBusy, setIsBusy] = useState(false)
  // A second Enter can come before the next drawing.
  const isRunning = useRef(false)
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const submit = <Answer>({ send, onAnswer, onFailure, secrets = [] }: Submission<Answer>) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)

    const failIn = (where: string) => (error: unknown) => {
      const message = error instanceof Error ? error.message : String(error)
      showDefaultErrorToastMessage(intl)
      reportError(secrets.reduce(leaveOut, message), where)
      onFailure?.()
    }
    const take = (answer?: Answer) => {
      if (answer === undefined) throw new Error(emptyAnswer)
      if (isOpen.current) onAnswer?.(answer)
    }
    void send()
      .then(take, failIn(context))
      .catch(failIn(answerContext))
      .finally(() => {
        isRunning.current = false
        setIsBusy(false)
      })
  }
  return { submit, isBusy }
}

function leaveOut(message: string, secret: string) {
  const quoted = JSON.stringify(secret).slice(1, -1)
  return message.replaceAll(quoted, '(secret)').replaceAll(secret, '(secret)')
}
