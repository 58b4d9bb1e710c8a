import { type PaymentId } from '#/booking_operations/bookingInput'
import { type Checkout } from '#/rooms/form/checkout'

/** Of each payment of this run of the app: whether its checkout is booked. */
const paidCheckouts = new Map<PaymentId, Checkout['isBooked']>()

export function notePaidCheckout(qzPaymentId: PaymentId, { isBooked }: Checkout) {
  paidCheckouts.set(qzPaymentId, isBooked)
}

/** Its form has served, whoever has asked after the payment. */
export function noteBooking(qzPaymentId: PaymentId) {
  paidCheckouts.get(qzPaymentId)?.(true)
}
