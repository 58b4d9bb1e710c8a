import { type FragmentOf, graphql } from '#/api/graphql'
import { PriceFields } from '../priceFields'
import { CashbackInfoFields } from './propertyFields'

export const RecommendedPropertyFields = graphql(
  `
    fragment RecommendedPropertyFields on RecommendedProperty {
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
          ...CashbackInfoFields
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
  `,
  [CashbackInfoFields, PriceFields],
)

export type RecommendedProperty = FragmentOf<typeof RecommendedPropertyFields>
