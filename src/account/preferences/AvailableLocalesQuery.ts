import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const AvailableLocalesQuery = graphql(`
  query {
    configuration {
      availableLocales {
        name
        locale
        languageTag
      }
    }
  }
`)

export const useAvailableLocalesQuery = () => useAppQuery(AvailableLocalesQuery)

export type LocaleType = ResultOf<
  typeof AvailableLocalesQuery
>['configuration']['availableLocales'][number]
