import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { type TransportSearchFilters } from '../transportSearch'

const GetMultiTransportWebViewUrl = graphql(`
  query GetMultiTransportWebViewUrl($input: MultiFlightRedirectInput!) {
    fendral {
      multiFlightRedirectUrl(input: $input) {
        success
        url
      }
    }
  }
`)

/** The engine's address for a trip of several legs. It serves one visit, so it is not kept. */
export function useGetMultiTransportWebViewUrlQuery(search: TransportSearchFilters) {
  const input = {
    destinations: search.transports.map(({ origin, destination, departureDate }) => ({
      fromCode: origin.code,
      toCode: destination.code,
      fromDate: departureDate,
    })),
    bussinessClass: search.businessClass,
    adults: search.travellers.adultsCount,
    childrenAges: search.travellers.childrenAge,
  }
  return useAppQuery(GetMultiTransportWebViewUrl, { variables: { input }, fetchPolicy: 'no-cache' })
}
