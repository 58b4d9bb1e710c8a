import { refusal } from '../../refusal'
import { type Request } from '../../request'
import { type House } from '../../world/inventory/inventory'
import { findOffer } from '../../world/inventory/offers'
import { type Quote, type Stay } from '../../world/inventory/priceStay'
import { revise, revisedMark } from '../../world/payments/revisedOffers'
import { readGuests, type RoomInput } from '../rooms/stayInput'
import { offerAnswer, offerRoomsAnswer } from '../rooms/supplierOffer'
import { noteAnswer } from '../supplierNote'

/** The names under which an offer of the supplier was sent out. */
export interface OfferInput {
  meshId: string
  masterRateId: string
  rooms: (RoomInput & { roomType: string; rateId: string })[]
}

export const isRevised = ({ meshId }: { meshId: string }) => meshId.endsWith(revisedMark)

/** Refuses an offer whose names do not belong together, such as a revised one with its former rooms. */
export function readOffer(house: House, stay: Stay, input: OfferInput, request: Request): Quote {
  const rooms = input.rooms.map((room) => ({ roomType: room.roomType, guests: readGuests(room) }))
  const listed = findOffer(house, stay, input.masterRateId, rooms, request.world)
  const quote = listed && isRevised(input) ? revise(listed) : listed
  const offer = quote && currentOfferAnswer(quote, isRevised(input), request)
  const isKnown =
    offer?.meshId === input.meshId &&
    offer.rooms().every(({ rateId }, index) => rateId === input.rooms[index]?.rateId)
  if (!quote || !isKnown) throw refusal('BAD_USER_INPUT', 'The supplier has made no such offer.')
  return quote
}

/** What is said when the offer is not sold as it was sent: revised, or just at today's price. */
export function offerUpdateAnswer(
  quote: Quote,
  input: { meshId: string },
  revisesIt: boolean,
  request: Request,
) {
  return {
    updatedOffer: currentOfferAnswer(
      revisesIt ? revise(quote) : quote,
      revisesIt || isRevised(input),
      request,
    ),
    changedOfferParams: {
      priceChanged: true,
      // What a cancellation costs is a part of the price.
      cancellationPolicyChanged: revisesIt,
      nodeInfoChanged: revisesIt,
    },
  }
}

function currentOfferAnswer(quote: Quote, isRevised: boolean, request: Request) {
  const offer = offerAnswer(quote, request)
  if (!isRevised) return offer
  const note = noteAnswer(
    { type: 'POLICIES', paragraphs: ['The pool is closed for repairs.'] },
    quote,
  )
  return {
    ...offer,
    meshId: offer.meshId + revisedMark,
    rooms: () =>
      offerRoomsAnswer(quote, request).map((room) => ({
        ...room,
        rateId: room.rateId + revisedMark,
        notes: () => [...room.notes(), note],
      })),
  }
}
