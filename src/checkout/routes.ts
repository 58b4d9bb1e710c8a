import { type CashbackInfo } from '#/display/price/CashbackValue'
import { type DealType } from '#/display/property/deals'
import { type ChosenRooms } from '#/rooms/selection/chosenRooms'
import { type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { type Stay } from '#/search/stay'

declare module '#/navigation/routes' {
  interface Routes {
    CheckoutOverview: ChosenRooms &
      Stay & {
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
    CheckoutDetails: ChosenRooms &
      Stay & {
        propertyId?: string
        /** A member of the club asks for an offer, in place of booking. */
        isInquiry?: boolean
      }
  }
}
