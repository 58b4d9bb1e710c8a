import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { RecommendedAccommodationFields } from '../recommendedAccommodation'

const HomeAccommodationTypesPropertiesQuery = graphql(
  `
    query {
      homePageTopRecommendedAccommodationTypes {
        ...RecommendedAccommodationFields
      }
    }
  `,
  [RecommendedAccommodationFields],
)

export const useHomeAccommodationTypesPropertiesQuery = () =>
  useAppQuery(HomeAccommodationTypesPropertiesQuery)
