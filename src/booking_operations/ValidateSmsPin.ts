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

/** Nobody can leave its dialog until the answer comes, or this time is up. */
export const useValidateSmsPin = () => useAppMutation(ValidateSmsPinQuery, { patience: 60_000 })
