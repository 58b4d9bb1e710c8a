import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { reportError } from '#/reporting/reportError'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'

interface Order<Result> {
  /** Names the order in the report of its failure. */
  context: string
  /** Rejected, with the reason as its message, when the order was not carried out. */
  run: () => Promise<Result>
  /** Also called when the person has left the screen; then it must close no other. */
  onSuccess: (result: Result, isInFront: boolean) => void
  /** Tells of a failure in place of the usual toast, as long as the screen is in front. */
  onFailure?: () => void
}

/** Sends orders whose outcome is told also to who has left, never a second while one is on its way. */
export function useOrder() {
  const navigation = useNavigation()
  const formatter = useIntl()
  // A second press can come before the next drawing.
  const isOnItsWay = useRef(false)
  const [isSending, setIsSending] = useState(false)

  async function send<Result>({ context, run, onSuccess, onFailure }: Order<Result>) {
    if (isOnItsWay.current) return
    isOnItsWay.current = true
    setIsSending(true)
    await run().then(
      (result) => onSuccess(result, navigation.isFocused()),
      (error: Error) => {
        reportError(error.message, context)
        if (onFailure && navigation.isFocused()) onFailure()
        else showDefaultErrorToastMessage(formatter)
      },
    )
    isOnItsWay.current = false
    setIsSending(false)
  }

  return { send, isSending }
}
