import { useLocalize } from '#/i18n/localization'
import { AlertBlock } from '#/ui/AlertBlock'
import { messages } from './messages'

export function PendingBookingAlert() {
  const localize = useLocalize()
  return <AlertBlock alertType="warning" text={localize(messages.pendingBookingText)} />
}
