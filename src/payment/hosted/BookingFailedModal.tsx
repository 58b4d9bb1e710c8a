import { useEffect, useState } from 'react'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { messages } from './messages'

const timeToFade = 500

/** Its only button leads home, once the dialog has faded. */
export function BookingFailedModal() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { emailCustomerCare } = useLocalConfiguration()
  const [isVisible, setIsVisible] = useState(true)

  useEffect(() => {
    if (isVisible) return
    const timer = setTimeout(() => navigate('Home'), timeToFade)
    return () => clearTimeout(timer)
  }, [isVisible, navigate])

  return (
    <CustomModal
      isVisible={isVisible}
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
          onPress={() => setIsVisible(false)}
        />,
      ]}
    />
  )
}
