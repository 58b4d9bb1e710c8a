import { graphql } from '#/api/graphql'

/** Adds what was booked on the engine's pages to the user's bookings. */
export const FetchFlightQuery = graphql(`
  mutation FetchFlight($qwFlightReference: String!) {
    user {
      auth {
        fetchQWFlight(qwFlightReference: $qwFlightReference) {
          booking {
            bookingNumber
          }
        }
      }
    }
  }
`)
