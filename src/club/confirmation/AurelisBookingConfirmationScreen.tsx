/*
 * Tells the guest that a booking went through: the route's parameters fill a localized text, and
 * the shared confirmation layout shows it above one button that navigates to the accommodations.
 */
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { AurelisConfirmation } from './AurelisConfirmation'
import { messages } from './messages'

export default function AurelisBookingConfirmationScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // A parameter that is undefined becomes an empty string, so the text still gets a value for it.
  const {
    email = '',
    bookingNumber = '',
    propertyName = '',
  } = useRouteParams<'AurelisBookingConfirmation'>()
  return (
    <AurelisConfirmation
      title={localize(messages.bookingTitle)}
      subtitle={localize(messages.bookingText, { email, bookingNumber, propertyName })}
      buttonText={localize(messages.bookingGoBackButton)}
      onButtonPress={() => navigate('AurelisAccommodations')}
    />
  )
}
