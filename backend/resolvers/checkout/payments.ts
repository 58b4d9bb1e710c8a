/*
 * Follows a payment after its checkout has begun, and prices a booking before it is made. The
 * payment resolvers look the payment up in the till by id and user, then act only if its state
 * allows it. A payment goes from open to authorised to ended, or is abandoned, and statusOf
 * translates that state into the two statuses the app reads.
 */
import { type Answers } from '../../joinAnswers'
import { type UserRequest } from '../../request'
import { authoriseEPayment, capture } from '../../world/payments/capture'
import { isBooked, type Payment } from '../../world/payments/payment'
import { pricesOfBooking } from '../bookingPrices'
import { type BookingInput, readBookingInput } from './bookingInput'

interface PaymentId {
  qzPaymentId: unknown
}

export const paymentAnswers = {
  auth: {
    payment: () => ({
      stripeApiKey: 'pk_test_embedded',
      recalculateFinalPrice,
      paymentStatus({ qzPaymentId }: PaymentId, { user, world }: UserRequest) {
        const payment = world.till.find(qzPaymentId, user)
        // What was approved on a provider's page is charged when the customer is back in the app.
        if (payment?.returnUrl && payment.state.kind === 'authorised') capture(payment, world)
        // An unknown payment yields the empty result of the lookup rather than a refusal.
        return payment && { ...statusOf(payment), bookingNumber: payment.booking.number }
      },
    }),

    kelmoraPspSendSmsPIN({ qzPaymentId }: PaymentId, { user, world }) {
      const payment = world.till.find(qzPaymentId, user)
      // A PIN is sent again only while the payment is open and has one; once it is authorised,
      // ended or abandoned, the request is turned down.
      if (!payment?.pin || payment.state.kind !== 'open') {
        return { success: false, message: 'No such payment waits for a PIN.' }
      }
      world.till.sendPin(payment)
      return { success: true }
    },

    kelmoraPspValidateSmsPIN({ qzPaymentId, code }: PaymentId & { code: string }, { user, world }) {
      const payment = world.till.find(qzPaymentId, user)
      // As the code is a string, an unknown payment or one without a PIN fails this comparison
      // too, and gets the same message as a wrong PIN.
      if (payment?.pin !== code || payment.state.kind === 'abandoned') {
        return { success: false, message: 'This is not the PIN of the payment.' }
      }
      // The right PIN may come twice, when the first answer was lost.
      if (payment.state.kind === 'open') authoriseEPayment(payment, world)
      return { success: true }
    },
  },
} satisfies Answers

/** Priced as the booking will be once it is made, so that the two cannot differ. */
function recalculateFinalPrice({ input }: { input: BookingInput }, request: UserRequest) {
  const { booking, voucherVerdict } = readBookingInput(input, request)
  const calculation = pricesOfBooking(booking, request).bookingPriceCalculation()
  // Only a voucher verdict with a warning changes the calculation; otherwise it goes out
  // untouched.
  if (!voucherVerdict || !('warning' in voucherVerdict)) return calculation

  const { warning, lowestTotal } = voucherVerdict
  // Both functions are called without their object below, so they must not rely on this.
  const { price, exchange } = request.pricing
  return {
    ...calculation,
    bookingDiscount: {
      ...calculation?.bookingDiscount,
      calculationWarning: { qzVoucher: warning },
      qzVoucherMinPrice: lowestTotal && price(exchange(lowestTotal)),
    },
  }
}

/** In milliseconds. For so long after its end a payment is said to be in progress. */
const timeToBook = 1000

function statusOf(payment: Payment) {
  const { state, flow } = payment
  const paid = flow === 'KELMORA_PSP' ? 'ALTERNATIVE_PAYMENT_SUCCESSFUL' : 'SUCCESSFUL'
  const bookingStatus = 'BOOKING_NUMBER_GENERATED'
  switch (state.kind) {
    case 'open':
      return { paymentStatus: 'PENDING', bookingStatus }
    case 'authorised':
      return { paymentStatus: paid, bookingStatus }
    case 'abandoned':
      return { paymentStatus: 'CANCELLED', bookingStatus: 'BOOKING_ERROR_PAYMENT_REJECTED' }
    case 'ended':
      // A payment that ended at 5000 still reads as pending at 5600, since 600 is below 1000; from
      // 6000 on its real outcome shows. If its status is still BOOKING_NUMBER_GENERATED, it stays
      // pending however long ago it ended.
      if (Date.now() - state.at < timeToBook || state.status === bookingStatus) {
        return { paymentStatus: 'PENDING', bookingStatus }
      }
      return { paymentStatus: isBooked(payment) ? paid : 'FAILED', bookingStatus: state.status }
  }
}
