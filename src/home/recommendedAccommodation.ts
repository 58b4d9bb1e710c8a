import { graphql, type ResultOf } from '#/api/graphql'

export const RecommendedAccommodationFields = graphql(`
  fragment RecommendedAccommodationFields on RecommendedAccommodation {
    type_: type
    propertyId
    pictureUrl
  }
`)

/** A property that is recommended as one of its type. */
export type RecommendedAccommodation = ResultOf<typeof RecommendedAccommodationFields>
export type RecommendedAccommodationType = RecommendedAccommodation['type_']
