import { useApolloClient } from '@apollo/client/react'
import { useNavigation } from '@react-navigation/native'
import { firstValueFrom, from, timeout } from 'rxjs'
import { useEmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { isHandledByApp } from '#/api/errorCode'
import { messages } from '#/bookings/confirmation/messages'
import { useLocalize } from '#/i18n/localization'
import { type Routes } from '#/navigation/routes'
import { whenInFront } from '#/navigation/whenInFront'
import { useNavigate } from '#/navigation/useNavigate'
import { reportError } from '#/reporting/reportError'
import { Toast } from '#/ui/notices/Toast'
import { importFlight, importKeptFlights } from './flightImport'

/** Nobody can leave the screen meanwhile. */
const patience = 60_000

/** The trip is booked whatever happens here, so a failure leads to the confirmation too. */
export function useFlightImport() {
  const client = useApolloClient()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const navigation = useNavigation()
  const profile = useEmailSettingsScreenQuery()
  const account = profile.state === 'data' ? profile.data.user.auth.current.email : undefined

  const tellByToast = (text: string) =>
    Toast.showSuccess(localize(messages.flightImportErrorTitle), text)

  function showConfirmation(outcome: Routes['BookingConfirmation']) {
    if (!navigation.isFocused()) {
      tellByToast(outcome.isFlightImportError ? localize(messages.flightImportError) : '')
    }
    // It would close the page that a link has opened above this one, and what is done there.
    whenInFront(navigation, () => {
      navigate('Home')
      navigate('BookingConfirmation', outcome)
    })
  }

  function handleFlightImportError(message: string) {
    showConfirmation({ isFlightImportError: true })
    reportError(message, 'TransportWebViewScreen')
  }

  return function startImport(reference?: string) {
    if (!reference) {
      return handleFlightImportError('booking-confirmation - no qwFlightReference returned')
    }
    const importing = importFlight(client, reference, account)
    importing.catch((error: Error) => {
      if (!isHandledByApp(error)) void importKeptFlights(client)
    })
    firstValueFrom(from(importing).pipe(timeout(patience))).then(
      (bookingNumber) => showConfirmation({ bookingNumber }),
      (error: Error) => {
        // The login or the demand to upgrade replaces every screen, the confirmation too.
        if (isHandledByApp(error)) tellByToast(localize(messages.flightImportError))
        handleFlightImportError(error.message)
      },
    )
  }
}
