import { useApolloClient } from '@apollo/client/react'
import { firstValueFrom, from, timeout } from 'rxjs'
import { isHandledByApp } from '#/api/errorCode'
import { useAppMutation } from '#/api/useAppMutation'
import { messages } from '#/bookings/confirmation/messages'
import { refreshCache } from '#/bookings/refreshCache'
import { useLocalize } from '#/i18n/localization'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { reportError } from '#/reporting/reportError'
import { Toast } from '#/ui/notices/Toast'
import { FetchFlightQuery } from './FetchFlightQuery'

/** Nobody can leave the screen meanwhile, and orders to the backend have no limit of their own. */
const patience = 60_000

/** The trip is booked whatever happens here, so a failure leads to the confirmation too. */
export function useFlightImport() {
  const client = useApolloClient()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [fetchFlight] = useAppMutation(FetchFlightQuery)

  function showConfirmation(outcome: Routes['BookingConfirmation']) {
    navigate('Home')
    navigate('BookingConfirmation', outcome)
  }

  function handleFlightImportError(message: string) {
    showConfirmation({ isFlightImportError: true })
    reportError(message, 'TransportWebViewScreen')
  }

  return function importFlight(qwFlightReference?: string) {
    if (!qwFlightReference) {
      return handleFlightImportError('booking-confirmation - no qwFlightReference returned')
    }
    const importing = fetchFlight({ qwFlightReference }).then((data) => {
      // Also when it comes too late for the confirmation.
      if (data?.user.auth.fetchQWFlight.booking) refreshCache(client)
      return data
    })
    firstValueFrom(from(importing).pipe(timeout(patience))).then(
      (data) => {
        if (!data) return handleFlightImportError('FetchFlightQuery - empty response')
        const { booking } = data.user.auth.fetchQWFlight
        if (!booking) return handleFlightImportError('FetchFlightQuery - empty booking')
        showConfirmation({ bookingNumber: booking.bookingNumber })
      },
      (error: Error) => {
        // The login or the demand to upgrade replaces every screen, the confirmation too.
        if (isHandledByApp(error)) {
          Toast.showSuccess(
            localize(messages.flightImportErrorTitle),
            localize(messages.flightImportError),
          )
        }
        handleFlightImportError(String(error))
      },
    )
  }
}
