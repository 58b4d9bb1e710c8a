import { type BookingInput } from '#/booking_operations/bookingInput'
import { useCreateDirectCheckout } from '#/booking_operations/CreateDirectCheckout'
import { useCreateHostedCheckout } from '#/booking_operations/CreateHostedCheckout'
import { useCreateKelmoraPspCheckout } from '#/booking_operations/CreateKelmoraPspCheckout'
import { useCreatePaypalCheckout } from '#/booking_operations/CreatePaypalCheckout'
import { useCreateStripeCheckout } from '#/booking_operations/CreateStripeCheckout'
import { config } from '#/config'
import { type CheckoutAnswer } from './completion'
import { type PaymentWay } from './paymentPlan'

type CreateCheckout = (input: BookingInput) => Promise<CheckoutAnswer | undefined>

/** The checkout of each way to pay. */
export function useCreateCheckout(): Record<PaymentWay, CreateCheckout> {
  const [createDirect] = useCreateDirectCheckout()
  const [createPaypal] = useCreatePaypalCheckout()
  const [createStripe] = useCreateStripeCheckout()
  const [createKelmoraPsp] = useCreateKelmoraPspCheckout()
  const [createHosted] = useCreateHostedCheckout()
  const returnUrl = config.WEB_URL

  return {
    async DIRECT_PAYMENT(bookingInput) {
      const data = await createDirect({ bookingInput, isAnfrage: false })
      const answer = data?.user.auth.directCreateCheckout
      return answer && { ...answer, ...answer.createDirectCheckoutResponse }
    },
    async PAYPAL(input) {
      const answer = (await createPaypal({ input, returnUrl }))?.user.auth.payPalCreateCheckout
      const { qzPaymentId, approveUrl } = answer?.createPayPalCheckoutResponse ?? {}
      return answer && { ...answer, qzPaymentId, redirectUrl: approveUrl }
    },
    async STRIPE(input) {
      const answer = (await createStripe({ input, returnUrl }))?.user.auth.stripeCreateCheckout
      return answer && { ...answer, ...answer.createStripeCheckoutResponse }
    },
    async KELMORA_PSP(input) {
      const answer = (await createKelmoraPsp({ input }))?.user.auth.kelmoraPspCreateCheckout
      return answer && { ...answer, ...answer.createKelmoraPspCheckoutResponse }
    },
    async INGENICO(input) {
      const answer = (await createHosted({ input, returnUrl }))?.user.auth.pspCreateHostedCheckout
      const { qzPaymentId, partialRedirectUrl: rest } = answer?.createIngenicoCheckoutResponse ?? {}
      const redirectUrl = rest && config.INGENICO_HOSTED_PAYMENT_URL_PREFIX + rest
      return answer && { ...answer, qzPaymentId, redirectUrl }
    },
  }
}
