import type { PricedZantorOffer } from '../pricedRoomsFields'
import { checkoutFormFields, checkoutFormSetters } from './checkoutFormFields'

/** An updated offer is booked with its own rooms. The guests stay in them, under their names. */
export function takeOverOfferRooms({ rooms, mealType }: PricedZantorOffer) {
  checkoutFormSetters.setRoomsGuestsDetails(
    checkoutFormFields().roomsGuestsDetails.map((typed) => {
      const { name, nativeName, roomType, rateId, notes } = rooms[typed.index] ?? typed
      return { ...typed, name, nativeName, roomType, rateId, notes, mealType }
    }),
  )
}
