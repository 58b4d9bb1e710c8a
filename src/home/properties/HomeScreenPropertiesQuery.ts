import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'

export const HomeScreenPropertiesQuery = graphql(
  `
    query {
      homePageTopRecommendedProperties {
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
  `,
  [PriceFields],
)

export type RecommendedProperty = ResultOf<
  typeof HomeScreenPropertiesQuery
>['homePageTopRecommendedProperties'][number]

export const useHomeScreenPropertiesQuery = () => useAppQuery(HomeScreenPropertiesQuery)
