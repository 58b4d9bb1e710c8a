import { type PaymentId } from '#/booking_operations/bookingInput'
import { type PropertySnapshot } from '#/checkout/details/propertySnapshot'
import { type CheckoutStep } from '#/checkout/routes'
import { type HeaderRightParameters } from '#/navigation/headerParameters'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutDetailsPayment: CheckoutStep & {
      property?: PropertySnapshot
      isPriceDealEnabled?: boolean
    }
    HostedPayment: HeaderRightParameters & {
      redirectUrl: string
      qzPaymentId: PaymentId
      checkPaymentStatusImmediately?: boolean
      /** Given for an inquiry of the club: where its confirmation is sent. */
      inquiryEmail?: string
    }
    VerifyAvailability: CheckoutStep & { propertyId?: string }
  }
}
