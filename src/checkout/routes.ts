import { type SearchDates } from '#/display/searchDates'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutOverview: {
      property: unknown
      checkInTime?: string
      checkOutTime?: string
      roomsSelections?: unknown
      setRoomsSelections?: unknown
      zantorOfferSelection?: unknown
    }
    CheckoutDetails: {
      propertyId?: string
      dates?: SearchDates
      guests?: unknown[]
      roomsSelections?: unknown
      zantorOfferSelection?: unknown
      isInquiry?: boolean
    }
  }
}
