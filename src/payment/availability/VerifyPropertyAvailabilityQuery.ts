import { graphql } from '#/api/graphql'
import { ChangedOfferFields } from '#/booking_operations/changedOfferParams'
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
          ...ChangedOfferFields
        }
      }
    }
  `,
  [PricedZantorOfferFields, ChangedOfferFields],
)
