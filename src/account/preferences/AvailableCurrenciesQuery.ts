import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const AvailableCurrenciesQuery = graphql(`
  query {
    configuration {
      availableCurrencies {
        code
        currency
        displayName
        currencySign
      }
    }
  }
`)

export const useAvailableCurrenciesQuery = () => useAppQuery(AvailableCurrenciesQuery)

export type CurrencyType = ResultOf<
  typeof AvailableCurrenciesQuery
>['configuration']['availableCurrencies'][number]
