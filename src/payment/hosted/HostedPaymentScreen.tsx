import { useApolloClient } from '@apollo/client/react'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { refreshCache } from '#/bookings/refreshCache'
import { type Routes } from '#/navigation/routes'
import { useBackPress } from '#/navigation/useBackPress'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { reportError } from '#/reporting/reportError'
import { useHeldForm } from '#/ui/forms/heldForm'
import { useStatusBar } from '#/ui/statusBar'
import { useOpenOutcome } from '../complete/openOutcome'
import { notePayment, settleOnceRead, settlePayment } from '../complete/unsettledPayment'
import { isBooked } from '../status/followPayment'
import { usePaymentStatus } from '../status/usePaymentStatus'
import { BookingFailedModal } from './BookingFailedModal'
import { ProviderPage } from './ProviderPage'
import { UnderWay } from './UnderWay'

/** Every way to pay ends here: on the provider's page where it has one, then waiting for the booking. */
export default function HostedPaymentScreen() {
  const { redirectUrl, qzPaymentId, checkPaymentStatusImmediately, inquiryEmail } =
    useRouteParams<'HostedPayment'>()
  const [hasReturned, setHasReturned] = useState(false)
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentWhite')
  useBackPress()
  // Nothing that the payment rests on changes before it has ended.
  useHeldForm(true)

  if (redirectUrl === undefined || qzPaymentId === undefined) return null
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      {checkPaymentStatusImmediately || hasReturned ? (
        <WaitForBooking qzPaymentId={qzPaymentId} inquiryEmail={inquiryEmail} />
      ) : (
        <ProviderPage address={redirectUrl} onReturn={() => setHasReturned(true)} />
      )}
    </View>
  )
}

function WaitForBooking({
  qzPaymentId,
  inquiryEmail,
}: {
  qzPaymentId: PaymentId
  inquiryEmail?: string
}) {
  const client = useApolloClient()
  const { navigate } = useNavigate()
  const isFocused = useIsFocused()
  const [hasFailed, setHasFailed] = useState(false)
  useOpenOutcome(!hasFailed)
  useEffect(() => notePayment(qzPaymentId, { isHandedIn: true }), [qzPaymentId])

  function showConfirmation(outcome: Routes['BookingConfirmation']) {
    navigate('Home')
    navigate('BookingConfirmation', outcome)
  }

  function showBooking(bookingNumber: string, isZantorUnknownError: boolean) {
    refreshCache(client)
    if (inquiryEmail) {
      // It is no booking yet.
      navigate('Home')
      return navigate('AurelisInquiryConfirmation', { email: inquiryEmail, bookingNumber })
    }
    notePayment(qzPaymentId, { isOnConfirmation: true })
    showConfirmation({
      bookingNumber,
      isZantorUnknownError,
      onTold: () => settleOnceRead(qzPaymentId),
      onClose: () => notePayment(qzPaymentId, { isOnConfirmation: false }),
    })
  }

  // Each end leads home, and would close what a link has opened above. It is learnt on the way back.
  usePaymentStatus(isFocused && !hasFailed ? qzPaymentId : undefined, {
    onBookingCreated: (bookingNumber) => showBooking(bookingNumber, false),
    onBookingCreationFailure(status, bookingNumber) {
      reportError(
        `Booking failed (qz payment id - ${qzPaymentId}, booking number - ${bookingNumber}): ${status}`,
        'HostedPayment',
      )
      if (isBooked(status)) return showBooking(bookingNumber, true)
      settlePayment(qzPaymentId)
      setHasFailed(true)
    },
    onPaymentStatusChecksTimeoutExceeded: () => showConfirmation({ isTimeoutError: true }),
  })

  return hasFailed ? <BookingFailedModal /> : <UnderWay isInquiry={!!inquiryEmail} />
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
})
