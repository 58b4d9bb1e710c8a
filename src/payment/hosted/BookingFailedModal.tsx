import { useState } from 'react'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { messages } from './messages'

/** Its only button leads home, once the dialog has faded. */
export function BookingFailedModal() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { emailCustomerCare } = useLocalConfiguration()
  const [isRead, setIsRead] = useState(false)

  return (
    <CustomModal
      isVisible={!isRead}
      onModalHide={() => navigate('Home')}
      content={
        <CustomText
          text={`${localize(messages.bookingFailedModalMessage)} ${emailCustomerCare}`}
          size="small"
          selectable
        />
      }
      buttons={[
        <ModalButton
          key="back"
          testID="HostedPayment.bookingFailedModalButton"
          text={localize(messages.bookingFailedModalButtonText)}
          onPress={() => setIsRead(true)}
        />,
      ]}
    />
  )
}
