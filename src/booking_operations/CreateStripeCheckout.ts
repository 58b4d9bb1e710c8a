import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { PricedZantorOfferFields } from '#/rooms/pricedRoomsFields'
import { BookingProcessFields } from './bookingProcess'

/** Begins a payment that the card kit confirms; `sessionId` is its client secret. */
export const CreateStripeCheckoutQuery = graphql(
  `
    mutation CreateStripeCheckout($input: BookingInput!, $returnUrl: String!) {
      user {
        auth {
          stripeCreateCheckout(bookingInput: $input, returnUrl: $returnUrl) {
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
            createStripeCheckoutResponse {
              qzPaymentId
              stripePaymentId
              bookingNumber
              sessionId
              sessionKey
            }
          }
        }
      }
    }
  `,
  [BookingProcessFields, PricedZantorOfferFields],
)

export const useCreateStripeCheckout = () => useAppMutation(CreateStripeCheckoutQuery)
