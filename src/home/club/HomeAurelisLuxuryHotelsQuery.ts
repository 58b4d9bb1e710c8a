/*
 * Asks the backend for the recommended luxury hotels, with the fields of a shared fragment, and
 * offers the request as a hook.
 */
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { RecommendedAccommodationFields } from '../recommendedAccommodation'

const HomeAurelisLuxuryHotelsQuery = graphql(
  `
    query {
      homePageTopRecommendedLuxuryHotels {
        ...RecommendedAccommodationFields
      }
    }
  `,
  [RecommendedAccommodationFields],
)

export const useHomeAurelisLuxuryHotelsQuery = () => useAppQuery(HomeAurelisLuxuryHotelsQuery)
