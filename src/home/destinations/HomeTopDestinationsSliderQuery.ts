/*
 * Fetches the recommended cities for the home page, each with a price, and derives the type of one
 * city from the query.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'

/**
 * The text spreads `PriceFields` by name and the list supplies its definition; the query needs
 * both.
 */
const HomeTopDestinationsSliderQuery = graphql(
  `
    query {
      homePageTopRecommendedCities {
        name
        stars
        cityId
        image
        price {
          ...PriceFields
        }
      }
    }
  `,
  [PriceFields],
)

/**
 * The type of a single element of the list, as a tile receives it.
 */
export type RecommendedCity = ResultOf<
  typeof HomeTopDestinationsSliderQuery
>['homePageTopRecommendedCities'][number]

export const useHomeTopDestinationsSliderQuery = () => useAppQuery(HomeTopDestinationsSliderQuery)
