/*
 * Tells the person why a stay was refused, in a modal with a single button. The parent owns both
 * the visibility and the message, so the button and the modal's own close request merely call
 * `hide`.
 */
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  hide: () => void
  warning: MessageDescriptor
}

export function IncorrectDateRangeModal({ isVisible, hide, warning }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={hide}
      backgroundColor={Colors.lightRed}
      content={<CustomText text={localize(warning)} color={Colors.red} size="small" />}
      buttons={[<ModalButton text={localize(messages.ok)} color={Colors.red} onPress={hide} />]}
    />
  )
}
