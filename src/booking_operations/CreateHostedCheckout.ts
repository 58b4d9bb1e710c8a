import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { PricedZantorOfferFields } from '#/rooms/pricedRoomsFields'
import { BookingProcessFields } from './bookingProcess'

/** Begins a payment on the provider's hosted page, whose address lacks the provider's prefix. */
export const CreateHostedCheckoutQuery = graphql(
  `
    mutation CreateHostedCheckout($input: BookingInput!, $returnUrl: String!) {
      user {
        auth {
          pspCreateHostedCheckout(bookingInput: $input, returnUrl: $returnUrl) {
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
            createIngenicoCheckoutResponse {
              qzPaymentId
              partialRedirectUrl
            }
          }
        }
      }
    }
  `,
  [BookingProcessFields, PricedZantorOfferFields],
)

export const useCreateHostedCheckout = () => useAppMutation(CreateHostedCheckoutQuery)
