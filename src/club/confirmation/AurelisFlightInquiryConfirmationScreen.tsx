/*
 * Thanks the guest for a flight inquiry with fixed localized texts, reading no route parameters,
 * and hands the shared confirmation layout a button that leads to the accommodations.
 */
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { AurelisConfirmation } from './AurelisConfirmation'
import { messages } from './messages'

export default function AurelisFlightInquiryConfirmationScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <AurelisConfirmation
      title={localize(messages.flightTitle)}
      subtitle={localize(messages.flightText)}
      buttonText={localize(messages.flightGoBackButton)}
      onButtonPress={() => navigate('AurelisAccommodations')}
    />
  )
}
