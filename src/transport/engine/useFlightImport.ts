import { useApolloClient } from '@apollo/client/react'
import { firstValueFrom, from, timeout } from 'rxjs'
import { useEmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { isHandledByApp } from '#/api/errorCode'
import { messages } from '#/bookings/confirmation/messages'
import { useLocalize } from '#/i18n/localization'
import { type Routes } from '#/navigation/routes'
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
  const profile = useEmailSettingsScreenQuery()
  const account = profile.state === 'data' ? profile.data.user.auth.current.email : undefined

  function showConfirmation(outcome: Routes['BookingConfirmation']) {
    navigate('Home')
    navigate('BookingConfirmation', outcome)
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
        if (isHandledByApp(error)) {
          Toast.showSuccess(
            localize(messages.flightImportErrorTitle),
            localize(messages.flightImportError),
          )
        }
        handleFlightImportError(error.message)
      },
    )
  }
}
