import { useApolloClient } from '@apollo/client/react'
import { NoDataError } from '#/api/decode/decodeAnswers'
import { type graphql } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'
import { useOrder } from '#/api/useOrder'
import { throwIfRefused } from '../forms/throwIfRefused'
import { PersonalInfoGetQuery, type PrimaryAddress } from '../PersonalInfoGetQuery'
import { useUpdateCurrentUserInfo } from './UpdateCurrentUserInfo'

type AddressInput = ReturnType<typeof graphql.scalar<'UpsertPrimaryUserAddressInput'>>

/**
 * The address is replaced as a whole, and may have changed elsewhere while its form was open. So `edit` gets
 * it as it stands at the press, and gives it back with the changes of the form alone. Once at a time.
 */
export function useSaveAddress(context: string, onSaved: () => void) {
  const client = useApolloClient()
  const [update] = useUpdateCurrentUserInfo()
  const { send, isSending } = useOrder('Address')

  const save = (edit: (address: Partial<PrimaryAddress>) => AddressInput) =>
    send({
      context,
      async run() {
        const { data } = await client.query({ query: PersonalInfoGetQuery, ...askingAnew })
        if (!data) throw new NoDataError()
        const answer = await update({ input: edit(data.user.auth.current.primaryAddress ?? {}) })
        if (answer) throwIfRefused(answer.user.auth.upsertPrimaryUserAddress)
        return answer
      },
      onDone: (_, place) => place !== 'closed' && onSaved(),
    })
  return { save, isSending }
}
