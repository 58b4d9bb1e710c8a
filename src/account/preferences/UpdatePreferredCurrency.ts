import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UpdatePreferredCurrency = graphql(`
  mutation UpdatePreferredCurrency($currency: Currency!) {
    user {
      auth {
        setPreferredCurrency(currency: $currency) {
          message
          success
        }
      }
    }
  }
`)

export const useUpdatePreferredCurrency = () => useAppMutation(UpdatePreferredCurrency)
