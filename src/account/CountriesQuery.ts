/*
 * Loads the list of countries, from the cache first and from the network only if missing.
 */
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

export const CountriesQuery = graphql(`
  query {
    countries {
      id
      iso2
      name
    }
  }
`)

export const useCountriesQuery = () => useAppQuery(CountriesQuery, { fetchPolicy: 'cache-first' })
