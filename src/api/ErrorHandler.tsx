import { CombinedGraphQLErrors } from '@apollo/client'
import { useEffect, useEffectEvent } from 'react'
import { reportError } from '../reporting/reportError'
import { ErrorMessage } from '../ui/notices/ErrorMessage'
import { OfflineModeText } from '../ui/notices/OfflineModeText'
import { getErrorCode } from './errorCode'

interface Props {
  error: Error
  isConnected?: boolean
  refetch?: () => void
}

/**
 * What stands in place of content that failed to load. It asks once more when it first shows and
 * when the connection is back.
 */
export function ErrorHandler({ error, isConnected = true, refetch }: Props) {
  const askAgain = useEffectEvent(() => refetch?.())
  useEffect(() => {
    if (isConnected) askAgain()
  }, [isConnected])

  const isHandledByApp = CombinedGraphQLErrors.is(error) && getErrorCode(error.errors) !== 'UNKNOWN'
  const isShown = isConnected && !isHandledByApp
  useEffect(() => {
    if (isShown) reportError(error.message, 'GraphQL - query failed')
  }, [isShown, error])

  if (isHandledByApp) return null
  return isConnected ? <ErrorMessage /> : <OfflineModeText />
}
