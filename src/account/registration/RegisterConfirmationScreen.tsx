import { useLocalize } from '#/i18n/localization'
import { ConfirmationPage } from '../forms/ConfirmationPage'
import { useReturnAfterAuthentication } from '../useReturnAfterAuthentication'
import { messages } from './messages'

export default function RegisterConfirmationScreen() {
  const localize = useLocalize()
  const navigateAfterSuccessfulRegistration = useReturnAfterAuthentication('registration')
  return (
    <ConfirmationPage
      title={localize(messages.confirmationTitle)}
      text={localize(messages.confirmationText)}
      buttonText={localize(messages.startBooking)}
      onPress={navigateAfterSuccessfulRegistration}
      testID="RegisterConfirmation.container"
    />
  )
}
