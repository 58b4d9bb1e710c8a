import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { AurelisConfirmation } from './AurelisConfirmation'
import { messages } from './messages'

export default function AurelisInquiryConfirmationScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { email = '', bookingNumber = '' } = useRouteParams<'AurelisInquiryConfirmation'>()
  return (
    <AurelisConfirmation
      title={localize(messages.inquiryTitle)}
      subtitle={localize(messages.inquiryText, { email, bookingNumber })}
      buttonText={localize(messages.inquiryGoBackButton)}
      onButtonPress={() => navigate('AurelisAccommodations')}
    />
  )
}
