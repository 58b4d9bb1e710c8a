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
 * Sends an order to the backend, for `useOrder` to run. The promise gives the answer, also with an error
 * beside it, or nothing when the server answered without data, and is rejected when there is none. The
 * cache holds the optimistic response until then.
 */
type Mutate<Data, Variables> = (
  variables: Variables,
  refetchQueries?: InternalRefetchQueriesInclude,
  optimisticResponse?: Data,
) => Promise<Data | undefined>

export function useAppMutation<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  context?: { patience: number },
): [Mutate<Data, Variables>, MutationState<Data>] {
  const [run, { called, loading, data, error }] = useMutation(document, {
    errorPolicy: 'all',
    context,
  })

  const mutate: Mutate<Data, Variables> = async (variables, refetchQueries, optimisticResponse) => {
    const order = run as (options: object) => Promise<{ data?: Data | null; error?: Error }>
    const { data, error } = await order({ variables, refetchQueries, optimisticResponse })
    if (!data && error) throw error
    return data ?? undefined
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
  if (data) return { state: 'data', data }
  if (error) return { state: 'error', error }
  return called ? { state: 'error', error: new Error('No data') } : { state: 'notCalled' }
}
