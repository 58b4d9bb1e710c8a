/*
 * Fetches the countries of a deal with their cities, and derives from the query the types that the
 * sliders and `arrangePlaces.ts` work with.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const DealsSearchCountryDealsQuery = graphql(`
  query DealsSearchCountryDeals($dealId: Long!) {
    countryDeals(dealId: $dealId) {
      country {
        id
        name
        imageLink
      }
      cities {
        ids
        name
        propertiesCount
        imageLink
      }
    }
  }
`)

/**
 * Taken from the selection above, so a field added to or removed from the query changes these
 * types too.
 */
export type CountryDeal = ResultOf<typeof DealsSearchCountryDealsQuery>['countryDeals'][number]
export type CityDeal = CountryDeal['cities'][number]

export const useDealsSearchCountryDealsQuery = (dealId: number) =>
  useAppQuery(DealsSearchCountryDealsQuery, { variables: { dealId } })
