import { useOrder } from '#/api/useOrder'
import { useNavigate } from '#/navigation/useNavigate'

/** Sends a form. When support has accepted it, the confirmation takes the place of its screen. */
export function useSendToSupport(context: string) {
  const { replace } = useNavigate()
  const order = useOrder()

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
      onDone: (_, place) => place !== 'closed' && replace('ContactConfirmation'),
    })
  return { send, isSending: order.isSending }
}
