import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client'
import { NoDataError } from './decode/decodeAnswers'
import { askingAnew } from './useLatestAnswer'

/**
 * Asks once, past the cache. An answer without data gives nothing, so that whoever asked can report
 * which one it was.
 */
export async function ask<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data | undefined> {
  try {
    const options = { query, variables, ...askingAnew } as ApolloClient.QueryOptions
    return (await client.query(options)).data as Data
  } catch (error) {
    if (error instanceof NoDataError) return undefined
    throw error
  }
}
