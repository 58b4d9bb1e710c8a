import { useEffect, useEffectEvent, useState } from 'react'
import { reportError } from '#/reporting/reportError'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { OfflineModeText } from '#/ui/notices/OfflineModeText'
import { failureText } from './decode/decodeAnswers'
import { isHandledByApp } from './errorCode'

interface Props {
  error: Error
  isConnected?: boolean
  refetch?: () => Promise<unknown>
  /** In place of `refetch`, where nothing is to be asked again unless the person says so. */
  onTryAgain?: () => void
  /** In place of the usual words. */
  text?: string
  /** Names the query in the report of its failure. */
  context?: string
}

/**
 * What stands in place of content that failed to load. It asks once more when it first shows and
 * when the connection is back; after that, when the person says so.
 */
export function ErrorHandler({
  error,
  isConnected = true,
  refetch,
  onTryAgain,
  text,
  context,
}: Props) {
  // What failed for lack of a connection is no error until it has failed with one.
  const [hasLackedConnection, setHasLackedConnection] = useState(false)
  if (!isConnected && !hasLackedConnection) setHasLackedConnection(true)

  const [isAskingAgain, setIsAskingAgain] = useState(false)
  const askAgain = useEffectEvent(async () => refetch?.())
  useEffect(() => {
    if (isConnected) void askAgain().then(() => setHasLackedConnection(false))
  }, [isConnected])

  const isShown = isConnected && !hasLackedConnection && !isHandledByApp(error)
  useEffect(() => {
    if (!isShown) return
    if (context) reportError(failureText(error), context, error.cause)
    else reportError(error.message, 'GraphQL - query failed', error.cause)
  }, [isShown, error, context])

  if (isHandledByApp(error)) return null
  if (!isConnected) return <OfflineModeText />
  if (!isShown || isAskingAgain) return <LoadingIndicator />
  const tryAgain = async () => {
    setIsAskingAgain(true)
    await refetch?.()
    setIsAskingAgain(false)
  }
  return <ErrorMessage text={text} onTryAgain={refetch ? tryAgain : onTryAgain} />
}
