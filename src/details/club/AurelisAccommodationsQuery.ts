/*
 * Asks for the club's properties with the fields their cards and links need, without any
 * variables.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const AurelisAccommodationsQuery = graphql(`
  query {
    homePageAurelisProperties {
      items {
        imageUrl
        propertyId
        name
        location
        country
        maxPersons
        roomCount
        propertyType
        enabled
      }
    }
  }
`)

/**
 * Taken from the query itself, so removing a field there shows up as a type error wherever it is
 * read.
 */
export type HomePageAurelisProperty = ResultOf<
  typeof AurelisAccommodationsQuery
>['homePageAurelisProperties']['items'][number]

export const useAurelisAccommodationsQuery = () => useAppQuery(AurelisAccommodationsQuery)
