import { type graphql } from '#/api/graphql'
import { throwIfRefused } from '../forms/throwIfRefused'
import { useSubmission } from '../forms/useSubmission'
import { useUpdateCurrentUserInfo } from './UpdateCurrentUserInfo'

type AddressInput = ReturnType<typeof graphql.scalar<'UpsertPrimaryUserAddressInput'>>

/** The address is replaced as a whole: a form sends back what it does not show. */
export function useSaveAddress(context: string, onSaved: () => void) {
  const [update] = useUpdateCurrentUserInfo()
  const { submit, isBusy } = useSubmission(context)

  const save = (input: AddressInput) =>
    submit({
      async send() {
        const answer = await update({ input })
        if (answer) throwIfRefused(answer.user.auth.upsertPrimaryUserAddress)
        return answer
      },
      onAnswer: () => onSaved(),
    })
  return { save, isBusy }
}
