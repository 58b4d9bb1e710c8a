/*
 * Fetches the deals with some properties of each, and derives the type of one deal from the query
 * itself.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { RecommendedPropertyFields } from '#/display/property/recommendedProperty'

const DealsPropertiesQuery = graphql(
  `
    query {
      dealsRecommendedProperties {
        id
        type_: type
        landingPageHeaderTitle
        landingPageHeaderText
        landingPageHeaderPicture
        properties {
          ...RecommendedPropertyFields
        }
      }
    }
  `,
  [RecommendedPropertyFields],
)

/**
 * Follows the selection above: a field removed there disappears here too, and code that still
 * reads it fails to compile.
 */
export type DealsRecommendedProperty = ResultOf<
  typeof DealsPropertiesQuery
>['dealsRecommendedProperties'][number]

export const useDealsPropertiesQuery = () => useAppQuery(DealsPropertiesQuery)
