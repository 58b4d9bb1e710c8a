import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  onClose: () => void
}

/** For one who has paid and finds the login in place of the confirmation. */
export function SessionEndedModal({ isVisible, onClose }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      title={<CustomText text={localize(messages.bookingInDoubtTitle)} fontType="semiBold" />}
      content={<CustomText text={localize(messages.sessionEndedText)} size="small" />}
      buttons={[<ModalButton key="close" text={localize(messages.close)} onPress={onClose} />]}
    />
  )
}
