import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { useNavigationState } from '@react-navigation/native'
import { useState } from 'react'
import { useEmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { useIsConnected } from '#/api/connectivity'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { refreshCache } from '#/bookings/refreshCache'
import { useLocalize } from '#/i18n/localization'
import { useIsBehindGate } from '#/navigation/behindGate'
import { type RouteName } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { useUser } from '#/session/userSession'
import { CustomModal } from '#/ui/notices/CustomModal'
import { isBooked } from '../status/followPayment'
import { usePaymentStatus } from '../status/usePaymentStatus'
import { bookingNews, pointToBookings } from './pointToBookings'
import { settlePayment, unsettledPayments } from './unsettledPayment'

const paymentScreens: RouteName[] = ['CheckoutDetailsPayment', 'HostedPayment']

/** Follows the payments whose screen has gone, and tells of a booking as soon as it is known. */
export function FormerPayments() {
  const [user] = useUser()
  return user.kind === 'LoggedIn' && <FormerPaymentsOfSession key={user.token} />
}

function FormerPaymentsOfSession() {
  const client = useApolloClient()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const isConnected = useIsConnected()
  const isBehindGate = useIsBehindGate()
  // A payment's screen asks and tells by itself.
  const isPaying = useNavigationState(({ routes }) =>
    routes.some(({ name }) => paymentScreens.includes(name as RouteName)),
  )
  const [booked, setBooked] = useState<PaymentId[]>([])
  const kept = Object.values(useReactiveVar(unsettledPayments)).flat()

  // Whoever has not closed the dialog is told at the next payment.
  const toTell = kept.filter(({ qzPaymentId }) => booked.includes(qzPaymentId))

  const noteBooking = (qzPaymentId: PaymentId) => {
    refreshCache(client)
    setBooked((former) => [...former, qzPaymentId])
  }

  return (
    <>
      {kept.length > 0 && isConnected && !isBehindGate && !isPaying && (
        <PaymentsOfAccount onBooked={noteBooking} />
      )}
      <CustomModal
        {...pointToBookings(localize, bookingNews.bookedEarlier, {
          onClose: () => toTell.forEach(({ qzPaymentId }) => settlePayment(qzPaymentId)),
          onShowBookings: () => navigate('Bookings'),
        })}
        isVisible={toTell.length > 0 && !isPaying}
      />
    </>
  )
}

interface Listener {
  onBooked: (qzPaymentId: PaymentId) => void
}

function PaymentsOfAccount({ onBooked }: Listener) {
  const profile = useEmailSettingsScreenQuery()
  const account = profile.state === 'data' ? profile.data.user.auth.current.email : ''
  const payments = useReactiveVar(unsettledPayments)[account] ?? []
  const untold = payments.filter(({ isOnConfirmation }) => !isOnConfirmation)
  return untold.map(({ qzPaymentId }) => (
    <FormerPayment key={qzPaymentId} qzPaymentId={qzPaymentId} onBooked={onBooked} />
  ))
}

function FormerPayment({ qzPaymentId, onBooked }: Listener & { qzPaymentId: PaymentId }) {
  usePaymentStatus(qzPaymentId, {
    onBookingCreated: () => onBooked(qzPaymentId),
    onBookingCreationFailure: (status) =>
      isBooked(status) ? onBooked(qzPaymentId) : settlePayment(qzPaymentId),
    // It is asked after again at the next start, and before the next payment.
    onPaymentStatusChecksTimeoutExceeded: () => {},
  })
  return null
}
