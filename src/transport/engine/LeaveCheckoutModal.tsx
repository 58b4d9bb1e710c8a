import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  onStay: () => void
  onLeave: () => void
  onModalHide: () => void
}

export function LeaveCheckoutModal({ isVisible, onStay, onLeave, onModalHide }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={onStay}
      onModalHide={onModalHide}
      title={
        <CustomText text={localize(messages.cancelConfirmationModalTitle)} fontType="semiBold" />
      }
      content={<CustomText text={localize(messages.cancelConfirmationModalText)} size="small" />}
      buttons={[
        <ModalButton
          text={localize(messages.cancelConfirmationModalStayButton)}
          onPress={onStay}
        />,
        <ModalButton
          text={localize(messages.cancelConfirmationModalLeaveButton)}
          onPress={onLeave}
        />,
      ]}
    />
  )
}
