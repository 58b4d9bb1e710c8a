import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

export const ValidateSmsPinQuery = graphql(`
  mutation ValidateSmsPin($qzPaymentId: Long!, $code: String!) {
    user {
      auth {
        kelmoraPspValidateSmsPIN(qzPaymentId: $qzPaymentId, code: $code) {
          success
          message
        }
      }
    }
  }
`)

export const useValidateSmsPin = () => useAppMutation(ValidateSmsPinQuery)
