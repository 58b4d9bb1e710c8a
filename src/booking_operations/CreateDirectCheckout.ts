import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { BookingProcessFields } from './bookingProcess'

/** A booking of the club that is paid by bank transfer; with `isAnfrage` an inquiry. */
export const CreateDirectCheckoutQuery = graphql(
  `
    mutation CreateDirectCheckout($bookingInput: BookingInput!, $isAnfrage: Boolean!) {
      user {
        auth {
          directCreateCheckout(bookingInput: $bookingInput, isAnfrage: $isAnfrage) {
            bookingResponse {
              ...BookingProcessFields
            }
            createDirectCheckoutResponse {
              qzPaymentId
              bookingNumber
            }
          }
        }
      }
    }
  `,
  [BookingProcessFields],
)

export const useCreateDirectCheckout = () => useAppMutation(CreateDirectCheckoutQuery)
