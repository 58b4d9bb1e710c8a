import { type PaymentId } from '#/booking_operations/bookingInput'
import { type PropertySnapshot } from '#/checkout/details/propertySnapshot'
import { type HeaderRightParameters } from '#/navigation/headerParameters'
import { type ChosenRooms } from '#/rooms/selection/chosenRooms'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { type Stay } from '#/search/stay'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutDetailsPayment: ChosenRooms &
      Stay & {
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
    VerifyAvailability: Stay & {
      propertyId?: string
      zantorOfferSelection?: ZantorOfferSelection
    }
  }
}
