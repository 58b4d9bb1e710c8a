import { type Fee } from '../bookings/booking'
import { campaignDiscountPercent } from '../campaign'
import { type Day } from '../days'
import { childAgeGroupsOf } from '../hotels/childAgeGroups'
import { feesOf } from './fees'
import { type House, inventoryOf, type Room } from './inventory'
import { type Rate } from './rates'

export interface Stay {
  arrival: Day
  departure: Day
}

/** Who sleeps in one room. */
export interface Guests {
  adults: number
  childAges: readonly number[]
}

interface ChosenRoom {
  room: Room
  rate: Rate
  guests: Guests
}

/** What a stay costs, in euro cents and in the parts that a booking keeps. */
export interface Quote extends Stay {
  house: House
  rooms: (ChosenRoom & { price: number })[]
  fees: Fee[]
  /** Already taken off the rooms' prices. */
  campaignDiscountPercent: number
}

/** Every amount that is asked for a stay comes from here: on a card, on a page and at the till. */
export function priceStay(
  house: House,
  stay: Stay,
  chosen: readonly ChosenRoom[],
  { campaignIsActive }: { campaignIsActive: boolean },
): Quote {
  const percent = campaignIsActive && !('kind' in house) ? campaignDiscountPercent : 0
  const rooms = chosen.map(({ room, rate, guests }) => {
    const regular = priceOfRoom(house, stay, room, rate, guests)
    return { room, rate, guests, price: Math.round(regular * (1 - percent / 100)) }
  })
  const { arrival, departure } = stay
  return {
    house,
    arrival,
    departure,
    rooms,
    fees: feesOf(house, stay, rooms),
    campaignDiscountPercent: percent,
  }
}

/** Exchanged part by part, as a booking is: the same stay costs the same to the cent everywhere. */
export function sumsOf({ rooms, fees }: Quote, exchange = (euroCents: number) => euroCents) {
  const withoutFees = sum(rooms, ({ price }) => exchange(price))
  const feesInPrice = sum(fees, ({ isInPrice, amount }) => (isInPrice ? exchange(amount) : 0))
  return { withoutFees, total: withoutFees + feesInPrice }
}

/** Nothing when the house has no such room or rate, or when the guests do not fit in. */
export function chooseRoom(
  house: House,
  roomId: unknown,
  rateId: unknown,
  guests: Guests,
): ChosenRoom | undefined {
  const { rooms, rates } = inventoryOf(house)
  const room = rooms.find(({ id }) => id === roomId)
  const rate = rates.find(({ id }) => id === rateId)
  return room && rate && holds(room, guests) ? { room, rate, guests } : undefined
}

export function holds({ beds, capacity }: Room, { adults, childAges }: Guests): boolean {
  return adults >= 1 && adults <= beds && adults + childAges.length <= capacity
}

const lessForEachEmptyBed = 0.1
const moreAtWeekends = 0.15

function priceOfRoom(house: House, stay: Stay, room: Room, rate: Rate, guests: Guests) {
  const nights = stay.departure - stay.arrival
  const fullRoom = room.pricePerNight * rate.share
  if ('kind' in house) return Math.round(fullRoom) * nights

  const lodging = fullRoom * (1 - lessForEachEmptyBed * (room.beds - guests.adults))
  const children = sum(guests.childAges, (age) => {
    const group = childAgeGroupsOf(house).find(({ ageTo }) => age <= ageTo)
    if (group?.type_ === 'FIXED') return group.value * 100
    return (fullRoom / room.beds + rate.mealPrice) * (1 - (group?.value ?? 0) / 100)
  })
  const euroCents =
    (lodging + rate.mealPrice * guests.adults + children) * nights +
    lodging * moreAtWeekends * weekendNightsOf(stay)
  return Math.round(euroCents / 100) * 100
}

/** The nights that begin on a Friday or a Saturday. Day 0 was a Thursday. */
function weekendNightsOf({ arrival, departure }: Stay) {
  let count = 0
  for (let day = arrival; day < departure; day++) if (day % 7 === 1 || day % 7 === 2) count++
  return count
}

function sum<Item>(items: readonly Item[], amountOf: (item: Item) => number) {
  return items.reduce((total, item) => total + amountOf(item), 0)
}
