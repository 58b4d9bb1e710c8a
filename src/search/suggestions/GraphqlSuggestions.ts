/*
 * Defines the query for destinations that match a typed term, answered in three lists: hotels,
 * cities and Google suggestions. They share one fragment, so a row has the same fields whichever
 * list it comes from.
 */
import { graphql } from '#/api/graphql'

export const AutocompleteItemFields = graphql(`
  fragment AutocompleteItemFields on AutocompleteItemV2 {
    id
    text
    subtext
    type_: type
    coordinate {
      longitude
      latitude
    }
    multiPolygon
    placeProvider
  }
`)

/**
 * The fragment has to be handed over in the array as well, because the query spreads it by name.
 * Only `dealId` may be left out.
 */
export const GraphqlSuggestions = graphql(
  `
    query GraphqlSuggestions(
      $term: String!
      $sessionId: String!
      $countPerCategory: Int!
      $dealId: Long
    ) {
      autocompleteSuggestionsV2(
        input: {
          term: $term
          sessionId: $sessionId
          countPerCategory: $countPerCategory
          dealId: $dealId
        }
      ) {
        hotels {
          ...AutocompleteItemFields
        }
        cities {
          ...AutocompleteItemFields
        }
        googleSuggestions {
          ...AutocompleteItemFields
        }
      }
    }
  `,
  [AutocompleteItemFields],
)
