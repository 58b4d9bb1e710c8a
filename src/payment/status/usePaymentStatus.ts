import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent } from 'react'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { useIsAppInFront } from '#/platform/appState'
import { followPayment, type PaymentStatusHandlers } from './followPayment'

/**
 * Follows a payment while one is given, the screen shows and the app is in front: an outcome that came
 * unseen would count as told. After each absence it begins anew. A payment has one outcome, which goes to
 * the handlers that were given when its last run began.
 */
export function usePaymentStatus(
  qzPaymentId: PaymentId | undefined,
  handlers: PaymentStatusHandlers,
) {
  const client = useApolloClient()
  const isInFront = useIsAppInFront()
  const follow = useEffectEvent((id: PaymentId) => followPayment(client, id, handlers))
  useEffect(() => {
    if (isInFront && qzPaymentId !== undefined) return follow(qzPaymentId)
  }, [isInFront, qzPaymentId])
}
