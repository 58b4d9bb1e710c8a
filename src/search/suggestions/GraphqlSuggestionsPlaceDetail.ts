/*
 * Defines the query that tells where a suggested place is, asked with the place's id and the
 * session's id.
 */
import { graphql } from '#/api/graphql'

/**
 * `__typename` tells the shapes apart: two corners, a single point, or a country code without
 * coordinates.
 */
export const GraphqlSuggestionsPlaceDetail = graphql(`
  query GraphqlSuggestionsPlaceDetail($placeId: String!, $sessionId: String!) {
    autocompleteSuggestionsPlaceDetail(input: { placeId: $placeId, sessionId: $sessionId }) {
      place {
        __typename
        ... on AutocompleteDetailViewport {
          northeast {
            lat
            lng
          }
          southwest {
            lat
            lng
          }
        }
        ... on AutocompleteDetailPoi {
          coordinates {
            lat
            lng
          }
        }
        ... on AutocompleteDetailCountry {
          countryCode
        }
      }
    }
  }
`)
