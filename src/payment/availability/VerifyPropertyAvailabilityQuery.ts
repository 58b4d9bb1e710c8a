import { graphql } from '#/api/graphql'
import { PricedZantorOfferFields } from '#/rooms/pricedRoomsFields'

export const VerifyPropertyAvailabilityQuery = graphql(
  `
    query VerifyPropertyAvailabilityQuery($input: VerifyPropertyAvailabilityInput!) {
      verifyPropertyAvailability(input: $input) {
        status
        requestId
        updatedOffer {
          ...PricedZantorOfferFields
        }
        changedOfferParams {
          priceChanged
          cancellationPolicyChanged
          nodeInfoChanged
        }
      }
    }
  `,
  [PricedZantorOfferFields],
)
