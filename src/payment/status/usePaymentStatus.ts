import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent } from 'react'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { followPayment, type PaymentStatusHandlers } from './followPayment'

/**
 * Follows a payment while one is given and the screen shows. Each payment has one outcome, which goes
 * to the handlers that were given when its run began.
 */
export function usePaymentStatus(
  qzPaymentId: PaymentId | undefined,
  handlers: PaymentStatusHandlers,
) {
  const client = useApolloClient()
  const follow = useEffectEvent((id: PaymentId) => followPayment(client, id, handlers))
  useEffect(() => (qzPaymentId === undefined ? undefined : follow(qzPaymentId)), [qzPaymentId])
}
