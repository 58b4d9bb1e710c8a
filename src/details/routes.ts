import { type SearchDates } from '#/display/searchDates'

declare module '#/navigation/routes' {
  interface Routes {
    HotelDetails: LinkedHotel & {
      propertyId?: string
      propertyType?: string
      requestId?: string
      isAurelis?: boolean
      customDates?: SearchDates
      customGuests?: unknown[]
    }
    DeepLink: { id: string }
    BonusesDetails: { bonuses?: unknown[]; isAurelis?: boolean }
    Reviews: { reviews?: unknown[] }
    ReviewsFilters: {
      reviews?: unknown[]
      filteredReviews?: unknown[]
      setFilteredReviews?: (reviews: unknown[]) => void
    }
  }
}

/** What a link to a hotel says; it wins over what the app itself says. */
export interface LinkedHotel {
  id?: string
  /** Check-in and check-out as "YYYY-MM-DD". */
  in?: string
  out?: string
  /** The guests in the form that links carry. */
  rg?: string
  /** "1" when the app itself made the link. */
  shared?: string
}
