/*
 * Names the fields of a recommended property and its price once, for the queries that list such
 * properties, and derives the matching type. Code that reads a further field has to select it here
 * first.
 */
import { type FragmentOf, graphql } from '#/api/graphql'
import { PriceFields } from '#/display/priceFields'

/**
 * Only one image is requested per property, and it still arrives as a list. The alias `type_` is
 * the name under which code finds the kind of a deal.
 */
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
  `,
  [PriceFields],
)

export type RecommendedProperty = FragmentOf<typeof RecommendedPropertyFields>
