/*
 * Fetches the recommended properties of the home page. Their fields come wholly from the shared
 * fragment, so what a card needs is added there and not here.
 */
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { RecommendedPropertyFields } from '#/display/property/recommendedProperty'

const HomeScreenPropertiesQuery = graphql(
  `
    query {
      homePageTopRecommendedProperties {
        ...RecommendedPropertyFields
      }
    }
  `,
  [RecommendedPropertyFields],
)

export const useHomeScreenPropertiesQuery = () => useAppQuery(HomeScreenPropertiesQuery)
