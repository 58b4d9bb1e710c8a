import { type graphql } from '#/api/graphql'
import { useOrder } from '#/api/useOrder'
import { throwIfRefused } from '../forms/throwIfRefused'
import { useUpdateCurrentUserInfo } from './UpdateCurrentUserInfo'

type AddressInput = ReturnType<typeof graphql.scalar<'UpsertPrimaryUserAddressInput'>>

/** The address is replaced as a whole: a form sends back what it does not show. */
export function useSaveAddress(context: string, onSaved: () => void) {
  const [update] = useUpdateCurrentUserInfo()
  const { send, isSending } = useOrder('Address')

  const save = (input: AddressInput) =>
    send({
      context,
      async run() {
        const answer = await update({ input })
        if (answer) throwIfRefused(answer.user.auth.upsertPrimaryUserAddress)
        return answer
      },
      onDone: (_, place) => place !== 'closed' && onSaved(),
    })
  return { save, isSending }
}
