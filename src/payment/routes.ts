import { type PaymentId } from '#/booking_operations/bookingInput'
import { type PropertySnapshot } from '#/checkout/details/propertySnapshot'
import { type SearchDates } from '#/display/searchDates'
import { type HeaderRightParameters } from '#/navigation/headerParameters'
import { type ChosenRooms } from '#/rooms/selection/chosenRooms'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { type RoomGuests } from '#/search/roomGuests'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutDetailsPayment: ChosenRooms & {
      property?: PropertySnapshot
      isPriceDealEnabled?: boolean
      dates?: SearchDates
      guests?: RoomGuests[]
    }
    HostedPayment: HeaderRightParameters & {
      redirectUrl: string
      qzPaymentId: PaymentId
      checkPaymentStatusImmediately?: boolean
      /** Given for an inquiry of the club: where its confirmation is sent. */
      inquiryEmail?: string
    }
    VerifyAvailability: {
      propertyId?: string
      zantorOfferSelection?: ZantorOfferSelection
      dates?: SearchDates
    }
  }
}
