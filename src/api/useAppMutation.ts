import type {
  InternalRefetchQueriesInclude,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client'
import { useMutation } from '@apollo/client/react'

type MutationState<Data> =
  | { state: 'notCalled' }
  | { state: 'loading' }
  | { state: 'error'; error: Error }
  | { state: 'data'; data: Data }

/**
 * Sends an order to the backend. The promise gives the answer, or nothing when the server answered
 * without data, and is rejected when the order failed: the screen tells the person and reports it.
 */
type Mutate<Data, Variables> = (
  variables: Variables,
  refetchQueries?: InternalRefetchQueriesInclude,
) => Promise<Data | undefined>

export function useAppMutation<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
): [Mutate<Data, Variables>, MutationState<Data>] {
  const [run, { called, loading, data, error }] = useMutation(document)

  const mutate: Mutate<Data, Variables> = async (variables, refetchQueries) => {
    const order = run as (options: object) => Promise<{ data?: Data | null }>
    return (await order({ variables, refetchQueries })).data ?? undefined
  }
  return [mutate, mutationState<Data>(called, loading, data as Data | undefined, error)]
}

function mutationState<Data>(
  called: boolean,
  loading: boolean,
  data?: Data | null,
  error?: Error,
): MutationState<Data> {
  if (loading) return { state: 'loading' }
  if (error) return { state: 'error', error }
  if (data) return { state: 'data', data }
  return called ? { state: 'error', error: new Error('No data') } : { state: 'notCalled' }
}
