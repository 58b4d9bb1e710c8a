import { emptySelections, type RoomsSelections } from './roomsSelections'
import { totalAmount } from './totalPrice'
import type { ZantorOfferSelection } from './zantorOfferSelection'

/** Rooms of the own inventory or an offer of the supplier: a booking is for one of the two. */
export interface ChosenRooms {
  roomsSelections?: RoomsSelections
  zantorOfferSelection?: ZantorOfferSelection
}

export function hasOneChoice({ roomsSelections, zantorOfferSelection }: ChosenRooms) {
  return !roomsSelections !== !zantorOfferSelection
}

/** What they cost before any discount. Both kinds together have no price. */
export function getChosenAmount(chosen: ChosenRooms) {
  const { roomsSelections = emptySelections, zantorOfferSelection } = chosen
  if (!hasOneChoice(chosen)) return totalAmount(emptySelections)
  return zantorOfferSelection?.offer.price ?? totalAmount(roomsSelections)
}
