import { type PaymentId } from '#/booking_operations/bookingInput'
import { checkoutFormFields } from '#/rooms/form/checkoutFormFields'

/**
 * The payment that may have gone through without its customer having been told. It outlives its
 * screen and its session, as the backend does not know a second order for the same stay from a first.
 */
let unsettled: { account: string; qzPaymentId: PaymentId } | undefined

/** Without an id nothing is in doubt any more. */
export function setUnsettledPayment(qzPaymentId: PaymentId | undefined) {
  const { account } = checkoutFormFields()
  unsettled = qzPaymentId === undefined ? undefined : { account, qzPaymentId }
}

/** That of the account which is checking out. */
export function getUnsettledPayment() {
  return unsettled?.account === checkoutFormFields().account ? unsettled.qzPaymentId : undefined
}
