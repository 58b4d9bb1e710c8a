import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { PricedZantorOfferFields } from '#/rooms/pricedRoomsFields'
import { BookingProcessFields } from './bookingProcess'

/** Begins a payment that the person approves on the page at `approveUrl`. */
export const CreatePaypalCheckoutQuery = graphql(
  `
    mutation CreatePaypalCheckout($input: BookingInput!, $returnUrl: String!) {
      user {
        auth {
          payPalCreateCheckout(bookingInput: $input, returnUrl: $returnUrl) {
            bookingResponse {
              ...BookingProcessFields
            }
            updatedOffer {
              ...PricedZantorOfferFields
            }
            changedOfferParams {
              priceChanged
              cancellationPolicyChanged
              nodeInfoChanged
            }
            createPayPalCheckoutResponse {
              qzPaymentId
              approveUrl
            }
          }
        }
      }
    }
  `,
  [BookingProcessFields, PricedZantorOfferFields],
)

export const useCreatePaypalCheckout = () => useAppMutation(CreatePaypalCheckoutQuery)
