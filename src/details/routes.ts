import { type Bonus } from '#/display/bonuses/mapBonuses'
import { type GenericPropertyType } from '#/display/property/propertyFields'
import { type SearchDates } from '#/display/searchDates'
import { type Routes } from '#/navigation/routes'
import { type RoomGuests } from '#/search/roomGuests'
import { type Review } from './reviews/filterReviews'

declare module '#/navigation/routes' {
  interface Routes {
    HotelDetails: LinkedHotel & {
      propertyId?: string
      propertyType?: GenericPropertyType
      requestId?: string | null
      isAurelis?: boolean
      customDates?: SearchDates
      customGuests?: RoomGuests[]
      answerLink?: AnswerToLink
      /** The payment has led back here and said why: something chosen has gone. */
      isLossTold?: boolean
    }
    DeepLink: { id: string }
    BonusesDetails: { bonuses?: DescribedBonus[]; isAurelis?: boolean }
    Reviews: { reviews?: Review[] }
    ReviewsFilters: {
      reviews?: Review[]
      filteredReviews?: Review[]
      setFilteredReviews?: (change: (reviews: Review[]) => Review[]) => void
    }
  }
}

/**
 * The page sets it on its own route, for links that come while it is on view: does it show what the link
 * asks for? A page that has failed to load makes way for it.
 */
export type AnswerToLink = (link: Routes['HotelDetails']) => 'shown' | 'failed' | 'notShown'

export type DescribedBonus = Pick<
  Bonus,
  'title' | 'iconName' | 'teaserDescription' | 'description' | 'photos'
>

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
