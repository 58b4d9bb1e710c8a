import { type World } from '../world'
import { type House, inventoryOf, type Room } from './inventory'
import {
  chooseRoom,
  type Guests,
  holds,
  priceStay,
  type Quote,
  type Stay,
  sumsOf,
} from './priceStay'

type Market = Pick<World, 'campaignIsActive' | 'vacancies'>

/**
 * The cheapest free rooms for the searched parties, once at each rate of the house, the cheapest
 * rate first. Empty when the house has no room for one of them.
 */
export function cheapestStays(
  house: House,
  stay: Stay,
  parties: readonly Guests[],
  world: Market,
): Quote[] {
  const rooms = accommodate(house, stay, parties, world)
  return rooms ? atEachRate(house, stay, parties, rooms, world) : []
}

/** The supplier's offers: for each combination of rooms one at each rate, the cheapest first. */
export function offerGroups(
  house: House,
  stay: Stay,
  parties: readonly Guests[],
  world: Market,
): Quote[][] {
  const combinations = new Map<string, Room[]>()
  for (const preferred of [undefined, ...inventoryOf(house).rooms]) {
    const rooms = accommodate(house, stay, parties, world, preferred)
    if (rooms) combinations.set(rooms.map(({ id }) => id).join(), rooms)
  }
  return [...combinations.values()]
    .map((rooms) => atEachRate(house, stay, parties, rooms, world))
    .sort((one, other) => byTotal(one[0]!, other[0]!))
}

/** An offer by the names that it was sent out with; nothing when there is no such offer. */
export function findOffer(
  house: House,
  stay: Stay,
  masterRateId: string,
  rooms: readonly { roomType: string; guests: Guests }[],
  world: Market,
): Quote | undefined {
  const chosen = rooms.map(({ roomType, guests }) =>
    chooseRoom(house, Number(roomType), Number(masterRateId), guests),
  )
  return house.source === 'ZANTOR' &&
    chosen.length > 0 &&
    chosen.every((room) => room !== undefined)
    ? priceStay(house, stay, chosen, world)
    : undefined
}

/** A room for each party: the preferred one as far as it fits and is free, else the cheapest. */
function accommodate(
  house: House,
  stay: Stay,
  parties: readonly Guests[],
  world: Market,
  preferred?: Room,
): Room[] | undefined {
  const { rooms, rates } = inventoryOf(house)
  const left = new Map(rooms.map((room) => [room, world.vacancies.roomsLeft(house, room, stay)]))
  const given: Room[] = []
  const size = ({ adults, childAges }: Guests) => adults + childAges.length

  // The largest party has the fewest rooms to choose from.
  for (const [index, guests] of [...parties.entries()].sort(
    ([, one], [, other]) => size(other) - size(one),
  )) {
    const fitting = rooms.filter((room) => left.get(room)! > 0 && holds(room, guests))
    const chosen = fitting.map((room) => ({ room, rate: rates[0]!, guests }))
    const [cheapest] = priceStay(house, stay, chosen, world).rooms.sort(
      (one, other) => one.price - other.price,
    )
    const room = preferred && fitting.includes(preferred) ? preferred : cheapest?.room
    if (!room) return undefined
    left.set(room, left.get(room)! - 1)
    given[index] = room
  }
  return given.length ? given : undefined
}

function atEachRate(
  house: House,
  stay: Stay,
  parties: readonly Guests[],
  rooms: Room[],
  world: Market,
) {
  return inventoryOf(house)
    .rates.map((rate) =>
      priceStay(
        house,
        stay,
        rooms.map((room, index) => ({ room, rate, guests: parties[index]! })),
        world,
      ),
    )
    .sort(byTotal)
}

function byTotal(one: Quote, other: Quote) {
  return sumsOf(one).total - sumsOf(other).total
}
