/*
 * Asks the API for places that match a term, selecting the fields that FlightDestination needs.
 */
import { graphql } from '#/api/graphql'

export const SearchFlightDestinations = graphql(`
  query SearchFlightDestinations($term: String!) {
    fendral {
      searchFlightDestinations(input: { searchTerm: $term }) {
        destinations {
          name
          code
          typeExperimental
        }
      }
    }
  }
`)
