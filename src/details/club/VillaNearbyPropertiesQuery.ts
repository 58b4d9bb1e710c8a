import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'

const VillaNearbyPropertiesQuery = graphql(
  `
    query GetNearbyRecommendedProperties($id: String!) {
      genericProperty(id: $id) {
        id
        nearbyRecommendedProperties {
          property {
            id
            name
            reviewScore
            reviewScoreDescription
            address {
              city
              country
            }
            images(input: { limit: 1 }) {
              items {
                src
              }
            }
            stars
            propertyType
            voyaroProperty {
              id
              bonusesCount
              partnership
            }
            cashbackInfo {
              longText
              shortText
              cashbackPercentCoefficient
              nivoletCoefficient
            }
            dealTypes {
              type_: type
              dealPercent
              dealValue
              client
            }
          }
          price {
            ...PriceFields
          }
        }
      }
    }
  `,
  [PriceFields],
)

export const useVillaNearbyPropertiesQuery = (id: string) =>
  useAppQuery(VillaNearbyPropertiesQuery, { variables: { id } })
