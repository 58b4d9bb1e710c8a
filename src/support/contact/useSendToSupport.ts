import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { Toast } from '#/ui/notices/Toast'
import { messages } from './messages'

/**
 * Sends a form. When support has accepted it, the confirmation takes the place of its screen. Who has gone
 * elsewhere meanwhile is told at once.
 */
export function useSendToSupport(context: string, subject?: string) {
  const localize = useLocalize()
  const { replace } = useNavigate()
  const order = useOrder(subject)

  const send = <Answer>(
    request: () => Promise<Answer | undefined>,
    isAccepted: (answer: Answer) => boolean,
  ) =>
    order.send({
      context,
      async run() {
        const answer = await request()
        if (!answer || !isAccepted(answer)) throw new Error('send - unknown error')
        return answer
      },
      onDone(_, place) {
        if (place !== 'inFront') {
          Toast.showSuccess(localize(messages.thanks), localize(messages.contactInfo))
        }
        if (place !== 'closed') replace('ContactConfirmation')
      },
    })
  return { send, isSending: order.isSending }
}
