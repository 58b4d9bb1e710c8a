/*
 * Asks the server for the price of a trip, with the complete legs turned into the query's input.
 * The types of the answer are derived from the same document, so a changed selection of fields
 * reaches the offers at compile time.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { getFlightsInputData } from '../getFlightsInputData'
import { type CompleteLeg } from '../legs/flightLegs'

const AurelisFlightPriceQuery = graphql(`
  query AurelisFlightPriceQuery($flights: [AurelisFlightInput!]!) {
    aurelisFlightPrice(flights: $flights) {
      aurelisMembership
      totalPrice {
        price {
          value
          currency
          priceDisplay
        }
        planeType
        planeName
        maxPassengers
      }
      flightInfo {
        planeType
        flightMinutes
      }
    }
  }
`)

/**
 * The answer without its outer object, as the offers take it.
 */
export type AurelisFlightPrice = ResultOf<typeof AurelisFlightPriceQuery>['aurelisFlightPrice']
export type AurelisPlaneType = ReturnType<typeof graphql.scalar<'AurelisPlaneType'>>

export const useAurelisFlightPriceQuery = (flights: CompleteLeg[]) =>
  useAppQuery(AurelisFlightPriceQuery, { variables: { flights: getFlightsInputData(flights) } })
