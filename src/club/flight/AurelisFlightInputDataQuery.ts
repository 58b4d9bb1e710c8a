/*
 * Fetches the countries and their airports that a private flight can be planned with, and derives
 * the type of one country from the query itself.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const AurelisFlightInputDataQuery = graphql(`
  query AurelisFlightInputDataQuery {
    aurelisFlightInputData {
      countries {
        country {
          id
          name
          iso2
        }
        airports {
          id
          name
          iataCode
        }
      }
    }
  }
`)

/**
 * Indexing with number takes the element type of the list, so a field added to the query appears
 * here too.
 */
export type AurelisCountry = ResultOf<
  typeof AurelisFlightInputDataQuery
>['aurelisFlightInputData']['countries'][number]

export const useAurelisFlightInputDataQuery = () => useAppQuery(AurelisFlightInputDataQuery)
