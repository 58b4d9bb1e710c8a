/*
 * Starts a payment for a booking, with one resolver for each way the app offers to pay. Each
 * passes beginCheckout the name of a flow, the booking input and sometimes a return URL, plus a
 * callback that turns the resulting payment into the answer. The flows differ mainly in that
 * callback: some move the payment on at once, others only hand out what the app needs to continue.
 */
import { type Answers } from '../../joinAnswers'
import { needsPin } from '../../world/payments/balances'
import { clientSecretOf, intentIdOf } from '../../world/payments/cards'
import { authoriseEPayment, capture } from '../../world/payments/capture'
import { beginCheckout } from './beginCheckout'
import { type BookingInput } from './bookingInput'
import { readWishes } from './wishes'

interface Arguments {
  bookingInput: BookingInput
}

interface ArgumentsWithReturn extends Arguments {
  returnUrl: string
}

export const checkoutAnswers = {
  auth: {
    directCreateCheckout: (
      { bookingInput: input, isAnfrage }: Arguments & { isAnfrage: boolean },
      request,
    ) =>
      beginCheckout(
        { flow: isAnfrage ? 'INQUIRY' : 'DIRECT_PAYMENT', input },
        request,
        (payment) => {
          // Direct payments and inquiries both have no further step for the customer here, so the
          // capture comes before the answer.
          capture(payment, request.world)
          const { id, booking } = payment
          return {
            createDirectCheckoutResponse: { qzPaymentId: id, bookingNumber: booking.number },
          }
        },
      ),

    // The token in the address carries the secret of the payment, while qzPaymentId is the name
    // under which paymentStatus finds it later.
    payPalCreateCheckout: ({ bookingInput: input, returnUrl }: ArgumentsWithReturn, request) =>
      beginCheckout({ flow: 'PAYPAL', input, returnUrl }, request, ({ id, secret }) => ({
        createPayPalCheckoutResponse: {
          qzPaymentId: id,
          approveUrl: request.pageAt(`paypal/approve?token=${secret}`),
        },
      })),

    pspCreateHostedCheckout: ({ bookingInput: input, returnUrl }: ArgumentsWithReturn, request) =>
      beginCheckout(
        { flow: 'INGENICO_HOSTED_CHECKOUT', input, returnUrl },
        request,
        ({ id, secret }) => ({
          createIngenicoCheckoutResponse: {
            qzPaymentId: id,
            partialRedirectUrl: `pay?token=${secret}`,
          },
        }),
      ),

    stripeCreateCheckout: ({ bookingInput: input, returnUrl }: ArgumentsWithReturn, request) =>
      beginCheckout({ flow: 'STRIPE', input, returnUrl }, request, (payment) => ({
        createStripeCheckoutResponse: {
          qzPaymentId: payment.id,
          stripePaymentId: intentIdOf(payment),
          bookingNumber: payment.booking.number,
          sessionId: clientSecretOf(payment),
        },
      })),

    kelmoraPspCreateCheckout: ({ bookingInput: input }: Arguments, request) =>
      beginCheckout({ flow: 'KELMORA_PSP', input }, request, (payment) => {
        // The app asks for a PIN whenever it sent such an amount, also one that was not needed.
        const wishes = readWishes(input.data.discountInput, payment.quote, request)
        // Exactly one branch runs. With a PIN needed, the payment is authorised only later, by
        // kelmoraPspValidateSmsPIN; without one it must be authorised here.
        if (needsPin(wishes)) request.world.till.sendPin(payment)
        else authoriseEPayment(payment, request.world)
        // The answer is the same in both cases, so it does not tell the app whether a PIN was
        // sent.
        return { createKelmoraPspCheckoutResponse: { qzPaymentId: payment.id } }
      }),
  },
} satisfies Answers
