import type { ReactNode } from 'react'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { OfflineModeText } from '#/ui/notices/OfflineModeText'
import { ErrorHandler } from './ErrorHandler'
import type { QueryResult } from './useAppQuery'

interface Props<Data> {
  result: QueryResult<Data>
  children: (data: Data) => ReactNode
  /** Shown while the answer is awaited; null shows nothing. */
  loading?: ReactNode
  /** Names the query in the report of its failure. */
  context?: string
}

/** Draws a query: its data through the children, the states without data as everywhere in the app. */
export function QueryView<Data>({
  result,
  children,
  loading = <LoadingIndicator />,
  context,
}: Props<Data>) {
  const isConnected = result.connectivity !== 'notConnected'
  switch (result.state) {
    case 'loading':
      return loading && !isConnected ? <OfflineModeText /> : loading
    case 'error':
      return (
        <ErrorHandler
          error={result.error}
          isConnected={isConnected}
          refetch={result.refetch}
          context={context}
        />
      )
    case 'data':
      return children(result.data)
  }
}
