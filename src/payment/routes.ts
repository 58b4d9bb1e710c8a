import { type SearchDates } from '#/display/searchDates'
import { type HeaderRightParameters } from '#/navigation/headerParameters'
import { type RoomGuests } from '#/search/roomGuests'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutDetailsPayment: {
      roomsSelections?: unknown
      property?: unknown
      zantorOfferSelection?: unknown
      isPriceDealEnabled?: boolean
      dates?: SearchDates
      guests?: RoomGuests[]
    }
    HostedPayment: HeaderRightParameters & {
      redirectUrl: string
      qzPaymentId: unknown
      checkPaymentStatusImmediately?: boolean
    }
    VerifyAvailability: {
      propertyId?: string
      zantorOfferSelection?: unknown
      dates?: SearchDates
    }
  }
}
