import { useSubmission } from '#/account/forms/useSubmission'
import { useNavigate } from '#/navigation/useNavigate'

const unknownError = 'send - unknown error'

/** Sends a form. When support has accepted it, the confirmation takes the place of its screen. */
export function useSendToSupport(context: string) {
  const { replace } = useNavigate()
  const { submit, isBusy } = useSubmission(context, { emptyAnswer: unknownError })

  const send = <Answer>(
    request: () => Promise<Answer | undefined>,
    isAccepted: (answer: Answer) => boolean,
  ) =>
    submit({
      // A refusal is told even to someone who has left the form meanwhile.
      send: () => request().then((answer) => (answer && isAccepted(answer) ? answer : undefined)),
      onAnswer: () => replace('ContactConfirmation'),
    })
  return { send, isSending: isBusy }
}
