import { type CashbackInfo } from '#/display/price/CashbackValue'
import { type DealType } from '#/display/property/deals'
import { type Checkout } from '#/rooms/form/checkout'
import { type RoomsSelections, type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { type Stay } from '#/search/stay'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutOverview: FirstStep & {
      property: {
        id: string
        aurelis: boolean
        cashbackInfo?: CashbackInfo | null
        dealTypes?: DealType[] | null
      }
      checkInTime?: string | null
      checkOutTime?: string | null
      /** Lets the hotel's page follow a change. */
      setRoomsSelections?: SetRoomsSelections
    }
    CheckoutDetails: FirstStep & {
      propertyId?: string
      /** A member of the club asks for an offer, in place of booking. */
      isInquiry?: boolean
    }
  }
}

/** A step that the hotel's page can lead to. */
interface FirstStep extends CheckoutStep {
  /** The rooms were chosen after a long absence, before the page had the present prices. */
  arePricesOutdated?: boolean
}

/** What each step of a checkout hands on to the next. */
export interface CheckoutStep extends Stay {
  checkout: Checkout
  /** Of the own inventory. A supplier's offer lies in the checkout, as it can change. */
  roomsSelections?: RoomsSelections
}
