/*
 * Confirms that an inquiry was sent, naming the mail address and the booking number from the
 * route, in the shared confirmation layout.
 */
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { AurelisConfirmation } from './AurelisConfirmation'
import { messages } from './messages'

export default function AurelisInquiryConfirmationScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { email = '', bookingNumber = '' } = useRouteParams<'AurelisInquiryConfirmation'>()
  const text = localize(messages.inquiryText, { email, bookingNumber })
  // A translation may leave out the number's placeholder, as the default text does; the number is
  // then added below. An empty number adds nothing, since the condition is already falsy.
  const isNumberMissing = bookingNumber && !text.includes(bookingNumber)
  return (
    <AurelisConfirmation
      title={localize(messages.inquiryTitle)}
      subtitle={
        isNumberMissing ? `${text}\n\n${localize(messages.number)}: ${bookingNumber}` : text
      }
      buttonText={localize(messages.inquiryGoBackButton)}
      onButtonPress={() => navigate('AurelisAccommodations')}
    />
  )
}
