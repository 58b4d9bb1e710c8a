import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

/** Asks for another PIN of an e-payment. The first one is sent when its checkout is created. */
export const SendSmsPinQuery = graphql(`
  mutation SendSmsPin($qzPaymentId: Long!) {
    user {
      auth {
        kelmoraPspSendSmsPIN(qzPaymentId: $qzPaymentId) {
          success
          message
        }
      }
    }
  }
`)

export const useSendSmsPin = () => useAppMutation(SendSmsPinQuery)
