import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'

/** The lowest price of a result, and with a supplier the offer that has it, for its deal. */
export function getCheapestPrices(
  { pricedRoomsVoyaro, pricedRoomsZantor }: PricedRooms,
  isZantor: boolean,
) {
  if (!isZantor) return { cheapest: pricedRoomsVoyaro?.cheapest }
  const [offer] = [...(pricedRoomsZantor?.offers ?? [])].sort(
    (one, other) => one.price.value - other.price.value,
  )
  return { cheapest: pricedRoomsZantor?.cheapest, offer }
}
