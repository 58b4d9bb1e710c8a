import { useLocalize } from '#/i18n/localization'
import { AlertBlock } from '#/ui/AlertBlock'
import { messages } from '../messages'

/** Stands above a restored draft, which would otherwise look as if it had been saved. */
export function RestoredNotice() {
  const localize = useLocalize()
  return <AlertBlock alertType="warning" text={localize(messages.entriesRestored)} />
}
