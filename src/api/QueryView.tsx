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
}

/** Draws a query: its data through the children, the states without data as everywhere in the app. */
export function QueryView<Data>({ result, children, loading = <LoadingIndicator /> }: Props<Data>) {
  const isConnected = result.connectivity !== 'notConnected'
  switch (result.state) {
    case 'loading':
      return loading && !isConnected ? <OfflineModeText /> : loading
    case 'error':
      return (
        <ErrorHandler error={result.error} isConnected={isConnected} refetch={result.refetch} />
      )
    case 'data':
      return children(result.data)
  }
}
