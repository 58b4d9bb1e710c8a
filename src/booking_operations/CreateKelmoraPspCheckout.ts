import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { PricedZantorOfferFields } from '#/rooms/pricedRoomsFields'
import { BookingProcessFields } from './bookingProcess'

/** Begins the e-payment: what points, vouchers and balances pay, alone or before another way. */
export const CreateKelmoraPspCheckoutQuery = graphql(
  `
    mutation CreateKelmoraPspCheckout($input: BookingInput!) {
      user {
        auth {
          kelmoraPspCreateCheckout(bookingInput: $input) {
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
            createKelmoraPspCheckoutResponse {
              qzPaymentId
            }
          }
        }
      }
    }
  `,
  [BookingProcessFields, PricedZantorOfferFields],
)

export const useCreateKelmoraPspCheckout = () => useAppMutation(CreateKelmoraPspCheckoutQuery)
