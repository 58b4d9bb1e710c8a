/*
 * Shows one message in a red modal with a single button. The modal's own request to close and the
 * button call the same callback. Visibility belongs to the owner, so the notice stays until that
 * callback changes the owner's state.
 */
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  message: MessageDescriptor
  isVisible: boolean
  onClose: () => void
}

/** Says what is missing before the member can go on. */
export function Notice({ message, isVisible, onClose }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={onClose}
      backgroundColor={Colors.red}
      content={<CustomText text={localize(message)} color={Colors.lightRed} size="small" />}
      buttons={[
        <ModalButton
          key="close"
          text={localize(messages.invalidFlightsModalClose)}
          color={Colors.white}
          onPress={onClose}
        />,
      ]}
    />
  )
}
