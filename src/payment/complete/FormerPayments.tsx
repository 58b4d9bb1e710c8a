import { type ApolloClient } from '@apollo/client'
import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { useNavigationState } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { EmailSettingsScreenQuery } from '#/account/settings/EmailSettingsScreenQuery'
import { useIsConnected } from '#/api/connectivity'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { refreshCache } from '#/bookings/refreshCache'
import { useLocalize } from '#/i18n/localization'
import { useIsBehindGate } from '#/navigation/behindGate'
import { type RouteName } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { reportError } from '#/reporting/reportError'
import { useUser } from '#/session/userSession'
import { CustomModal } from '#/ui/notices/CustomModal'
import { lookUpPayments, type PaymentEnd } from '../status/followPayment'
import { bookingNews, pointToBookings } from './pointToBookings'
import { settlePayment, unsettledPayments } from './unsettledPayment'

const paymentScreens: RouteName[] = ['CheckoutDetailsPayment', 'HostedPayment']

/**
 * Finds out, at the start and when the connection returns, what became of payments that nobody follows
 * any more, and tells of a booking. A payment's screen asks by itself.
 */
export function FormerPayments() {
  const client = useApolloClient()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [user] = useUser()
  const isConnected = useIsConnected()
  const isBehindGate = useIsBehindGate()
  const isPaying = useNavigationState(({ routes }) =>
    routes.some(({ name }) => paymentScreens.includes(name as RouteName)),
  )
  const [found, setFound] = useState<{ token: string; booked: PaymentId[] }>()
  const kept = Object.values(useReactiveVar(unsettledPayments)).flat()
  const token = user.kind === 'LoggedIn' ? user.token : undefined
  const mayAsk = token !== undefined && isConnected && !isBehindGate && !isPaying

  // iOS shows no dialog above another one. Whoever has not closed this one is told at the next payment.
  const toTell = kept.filter(
    ({ qzPaymentId }) => found?.token === token && found?.booked.includes(qzPaymentId),
  )

  useEffect(() => {
    if (!mayAsk) return
    let isAwaited = true
    void askAfterPayments(client).then((payments) => {
      if (!isAwaited) return
      const idsOf = (end: PaymentEnd) =>
        payments.flatMap(({ qzPaymentId, news }) => (news === end ? qzPaymentId : []))
      idsOf('failed').forEach(settlePayment)
      const booked = idsOf('booked')
      if (booked.length === 0) return
      refreshCache(client)
      setFound({ token, booked })
    })
    return () => void (isAwaited = false)
  }, [client, token, mayAsk])

  return (
    <CustomModal
      {...pointToBookings(localize, bookingNews.bookedEarlier, {
        onClose: () => toTell.forEach(({ qzPaymentId }) => settlePayment(qzPaymentId)),
        onShowBookings: () => navigate('Bookings'),
      })}
      isVisible={toTell.length > 0}
    />
  )
}

/** How the payments of the present account stand. */
async function askAfterPayments(client: ApolloClient) {
  if (Object.values(unsettledPayments()).flat().length === 0) return []
  try {
    const { data } = await client.query({ query: EmailSettingsScreenQuery })
    return await lookUpPayments(
      client,
      unsettledPayments()[data?.user.auth.current.email ?? ''] ?? [],
    )
  } catch (error) {
    reportError(String(error), 'PaymentStatus')
    return []
  }
}
