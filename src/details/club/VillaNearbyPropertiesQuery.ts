import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { RecommendedPropertyFields } from '#/display/property/recommendedProperty'

const VillaNearbyPropertiesQuery = graphql(
  `
    query GetNearbyRecommendedProperties($id: String!) {
      genericProperty(id: $id) {
        id
        nearbyRecommendedProperties {
          ...RecommendedPropertyFields
        }
      }
    }
  `,
  [RecommendedPropertyFields],
)

export const useVillaNearbyPropertiesQuery = (id: string) =>
  useAppQuery(VillaNearbyPropertiesQuery, { variables: { id } })
