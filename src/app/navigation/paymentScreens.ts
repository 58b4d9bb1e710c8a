import { restoreUnsettledPayments } from '#/payment/complete/unsettledPayment'
import { prepareScreens } from './screen'

export const loadHostedPayment = () => import('#/payment/hosted/HostedPaymentScreen')
export const loadBookingConfirmation = () =>
  import('#/bookings/confirmation/BookingConfirmationScreen')

/** Who has paid is told how it ended, also when the connection has gone meanwhile. */
export async function loadPayment() {
  const [payment] = await Promise.all([
    import('#/payment/CheckoutDetailsPaymentScreen'),
    restoreUnsettledPayments(),
  ])
  prepareScreens([loadHostedPayment, loadBookingConfirmation])
  return payment
}
