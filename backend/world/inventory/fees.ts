import { type Fee } from '../bookings/booking'
import { createRandom } from '../random'
import { type House } from './inventory'

/**
 * A hotel of the own inventory has none that are part of the price: its rooms are priced one by
 * one, and their prices alone add up to the total.
 */
export function feesOf(
  house: House,
  { arrival, departure }: { arrival: number; departure: number },
  rooms: readonly { guests: { adults: number }; price: number }[],
): Fee[] {
  if ('kind' in house) {
    return [
      {
        name: 'Final cleaning',
        type: 'TAX_AND_SERVICE_FEE',
        amount: house.rooms * 60_00,
        isInPrice: true,
      },
    ]
  }
  const personNights =
    rooms.reduce((sum, { guests }) => sum + guests.adults, 0) * (departure - arrival)
  const fees: Fee[] = []
  const ofCity = createRandom(house.city.name)
  if (ofCity.chance(0.75)) {
    fees.push({
      name: 'City tax',
      type: 'CITY_TAX',
      text: 'For each adult and night, to be paid at the property.',
      amount: ofCity.pick([150, 220, 300, 350]) * personNights,
      isInPrice: false,
    })
  }
  if (house.source === 'VOYARO') return fees

  const price = rooms.reduce((sum, room) => sum + room.price, 0)
  fees.unshift({
    name: 'Taxes and service fee',
    type: 'TAX_AND_SERVICE_FEE',
    amount: Math.round(price * 0.09),
    isInPrice: true,
  })
  if (house.stars >= 4 && house.city.sea) {
    fees.push({
      name: 'Resort fee',
      type: 'RESORT_FEE',
      text: 'For pool, gym and beach towels, to be paid at the property.',
      amount: 900 * personNights,
      isInPrice: false,
    })
  }
  return fees
}
