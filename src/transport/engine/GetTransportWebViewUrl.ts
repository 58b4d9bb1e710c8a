import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { type TransportSearchFilters } from '../transportSearch'

const GetTransportWebViewUrl = graphql(`
  query GetTransportWebViewUrl($input: FlightRedirectInput!) {
    fendral {
      flightRedirectUrl(input: $input) {
        success
        url
      }
    }
  }
`)

/** The engine's address for a one-way or a round trip. It serves one visit, so it is not kept. */
export function useGetTransportWebViewUrlQuery(search: TransportSearchFilters) {
  const { origin, destination, departureDate, returnDate } = search.transports[0]!
  const roundTrip = search.tripType === 'ROUND'
  const input = {
    fromCode: origin.code,
    fromDate: departureDate,
    toCode: destination.code,
    toDate: roundTrip ? returnDate : undefined,
    bussinessClass: search.businessClass,
    adults: search.travellers.adultsCount,
    childrenAges: search.travellers.childrenAge,
    roundTrip,
  }
  return useAppQuery(GetTransportWebViewUrl, { variables: { input }, fetchPolicy: 'no-cache' })
}
