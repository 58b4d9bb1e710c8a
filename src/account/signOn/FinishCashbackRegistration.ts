import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const FinishCashbackRegistration = graphql(`
  mutation FinishCashbackRegistration($code: String!) {
    user {
      processCashbackSSO(input: { code: $code }) {
        status
        token
      }
    }
  }
`)

export const useFinishCashbackRegistration = () =>
  useAppMutation(FinishCashbackRegistration, { patience: 60_000 })
