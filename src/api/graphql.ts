import { initGraphQLTada } from 'gql.tada'
import type { introspection } from './schema/graphql-env'

/**
 * Makes a typed document of an operation's text. The types of its variables and of its answer are
 * inferred from schema.graphql.
 */
export const graphql = initGraphQLTada<{
  introspection: introspection
  disableMasking: true
  scalars: {
    Date: string
    LocalDate: string
    RawNumber: number
    Long: number
    AnyId: string | number
  }
}>()

export type { FragmentOf, ResultOf, VariablesOf } from 'gql.tada'
