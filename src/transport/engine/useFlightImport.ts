import { useApolloClient } from '@apollo/client/react'
import { useAppMutation } from '#/api/useAppMutation'
import { refreshCache } from '#/bookings/refreshCache'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { reportError } from '#/reporting/reportError'
import { FetchFlightQuery } from './FetchFlightQuery'

/** The trip is booked whatever happens here, so a failure leads to the confirmation too. */
export function useFlightImport() {
  const client = useApolloClient()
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
    fetchFlight({ qwFlightReference }).then(
      (data) => {
        if (!data) return handleFlightImportError('FetchFlightQuery - empty response')
        const { booking } = data.user.auth.fetchQWFlight
        if (!booking) return handleFlightImportError('FetchFlightQuery - empty booking')
        refreshCache(client)
        showConfirmation({ bookingNumber: booking.bookingNumber })
      },
      (error: Error) => handleFlightImportError(String(error)),
    )
  }
}
