/*
 * Answers the rooms of a house from the own inventory, either alone or with their prices for a
 * stay. With prices, each free room is paired with each rate of the house, and each pair is priced
 * once for every number of adults that its beds allow. The description of a rate tells the terms
 * on which it can be cancelled.
 */
import { type Request } from '../../request'
import { cancellationTextsOn } from '../../world/bookings/cancellation'
import { type House, inventoryOf, type Room } from '../../world/inventory/inventory'
import { type Guests, holds, priceStay, type Stay, sumsOf } from '../../world/inventory/priceStay'
import { cancellationOf, meals, type Rate } from '../../world/inventory/rates'
import { descriptionOfRoom, picturesOfRoom } from '../../world/inventory/roomLooks'
import { feesAnswer, priceAnswer } from './quote'

export function roomAnswer(house: House, room: Room, request: Request) {
  return {
    id: room.id,
    name: room.name,
    occupancyMin: 1,
    occupancyStd: room.beds,
    occupancyMax: room.capacity,
    description: () => descriptionOfRoom(house, room),
    // The id joins room and position: the third picture of room 5 is 502.
    photos: () =>
      picturesOfRoom(house, room).map((path, position) => ({
        id: room.id * 100 + position,
        url: request.pictureAt(path),
        position,
      })),
  }
}

/** All rooms that are free for the stay, first those that hold whoever was searched for. */
export function pricedRoomsAnswer(
  house: House,
  stay: Stay,
  parties: readonly Guests[],
  request: Request,
) {
  const { rooms, rates } = inventoryOf(house)
  // Gives 1 when at least one party doesn't fit into the room and 0 when each does, so subtracting
  // sorts the fitting rooms first. The sort is stable and keeps the order of the inventory within
  // both groups. It works on a copy, as sorting in place would reorder the inventory itself.
  const lacksRoom = (room: Room) => Number(parties.some((guests) => !holds(room, guests)))
  return [...rooms]
    .sort((one, other) => lacksRoom(one) - lacksRoom(other))
    .map((room) => ({
      roomId: room.id,
      quantity: request.world.vacancies.roomsLeft(house, room, stay),
      room: roomAnswer(house, room, request),
      // Pricing waits until the rates are selected, so rooms dropped below for having none left
      // are never priced.
      rates: () =>
        rates.map((rate, position) => ({
          rate: {
            id: rate.id,
            name: rate.name,
            description: describe(rate, rates, stay, request),
            position,
          },
          aurelisRole: rate.role,
          currency: request.pricing.currency,
          ...pricesByPersons(house, stay, room, rate, request),
        })),
    }))
    .filter(({ quantity }) => quantity > 0)
}

const mostPersons = 6

/**
 * Goes by the beds and not by the capacity, and prices adults without children. A room with two
 * beds gets price1Data and price2Data, each with its net price and fee; the fields for more
 * persons stay unset, and beyond mostPersons there are none.
 */
function pricesByPersons(house: House, stay: Stay, room: Room, rate: Rate, request: Request) {
  const { pricing, world } = request
  const fields: Record<string, object | undefined> = {}
  for (let adults = 1; adults <= Math.min(room.beds, mostPersons); adults++) {
    const quote = priceStay(house, stay, [{ room, rate, guests: { adults, childAges: [] } }], world)
    // The net price is given only when fees make a difference: a total of 100 with 90 without fees
    // gives 90, but equal sums give undefined.
    const { total, withoutFees } = sumsOf(quote, pricing.exchange)
    fields[`price${adults}Data`] = priceAnswer(quote, request)
    fields[`netPrice${adults}Data`] = withoutFees < total ? pricing.price(withoutFees) : undefined
    fields[`fee${adults}`] = feesAnswer(quote, request)
  }
  return fields
}

/** In the words of the booking that it leads to. */
function describe(rate: Rate, rates: readonly Rate[], { arrival }: Stay, { world }: Request) {
  // A rate for a club role gets this one sentence and skips meals and cancellation.
  if (rate.role) return 'For members of the club.'
  // The terms depend on today as well as on the arrival, so the same rate can read differently on
  // another day.
  const terms = cancellationTextsOn(world.today, cancellationOf(rate, arrival))
  const sentences = [meals[rate.mealType].inWords, ...terms]
  // A booking is cancelled as a whole, on the strictest terms of its rooms.
  if (rate.refund === 'full' && rates.some(({ refund }) => refund === 'none')) {
    // Said only where the house has a non-refundable rate at all; otherwise there is nothing
    // stricter to book this rate with.
    sentences.push('No refund if booked together with a non-refundable room.')
  }
  return sentences.join(' ')
}
