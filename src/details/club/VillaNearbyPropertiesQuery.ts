import { graphql } from '#/api/graphql'
import { useKeptTrue } from '#/api/keptTrue'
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
  useKeptTrue(useAppQuery(VillaNearbyPropertiesQuery, { variables: { id } }))
