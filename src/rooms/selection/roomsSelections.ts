import { defaultPrice } from '#/display/price/defaultPrice'
import type { Price } from '#/display/priceFields'
import { getGuestsCount, type RoomGuests } from '#/search/roomGuests'
import type { BookingFee } from '../pricedRoomsFields'

/** The chosen rooms of the own inventory: one entry for each key, in the order of the keys. */
export type RoomsSelections = readonly RoomSelection[]

export type SetRoomsSelections = (change: (current: RoomsSelections) => RoomsSelections) => void

export interface SelectionKey {
  roomId: number
  rateId: number
  /** Only shown: keys that differ in nothing else are the same key. */
  rateName: string
  /** Whom the price of a room is for, not counting the children placed in it. */
  persons: number
}

export interface RoomSelection {
  key: SelectionKey
  /** Of one room without children. */
  price: PriceState
  /** At least 1; the rooms with children are among them. */
  roomsCount: number
  roomsWithChildren: readonly RoomWithChildren[]
  netPrice?: Price
  /** Of one room. */
  fee?: readonly BookingFee[]
}

export interface RoomWithChildren {
  price: PriceState
  childrenAges: readonly number[]
}

export type PriceState =
  { state: 'notCalculated' | 'calculating' | 'unavailable' } | { state: 'known'; price: Price }

export const emptySelections: RoomsSelections = []

function BookingComparable(one: SelectionKey, other: SelectionKey): number {
  return one.roomId - other.roomId || one.rateId - other.rateId || one.persons - other.persons
}

export function findSelection(selections: RoomsSelections, key: SelectionKey) {
  return selections.find((entry) => BookingComparable(entry.key, key) === 0)
}

/** Adds the entry, or puts it in the place of the one with its key. */
export function withSelection(selections: RoomsSelections, entry: RoomSelection): RoomsSelections {
  return [...withoutSelection(selections, entry.key), entry].sort((one, other) =>
    BookingComparable(one.key, other.key),
  )
}

export function withoutSelection(selections: RoomsSelections, key: SelectionKey): RoomsSelections {
  return selections.filter((entry) => BookingComparable(entry.key, key) !== 0)
}

/** How many rooms of one kind are chosen, at whatever rate and for however many persons. */
export function countChosenRooms(selections: RoomsSelections, roomId: number): number {
  return selections
    .filter(({ key }) => key.roomId === roomId)
    .reduce((sum, { roomsCount }) => sum + roomsCount, 0)
}

export function getPrice(price: PriceState): Price {
  return price.state === 'known' ? price.price : defaultPrice
}

/** One price for each room that is booked. */
export function getRoomPrices(selections: RoomsSelections): PriceState[] {
  return selections.flatMap(({ price, roomsCount, roomsWithChildren }) =>
    Array.from({ length: roomsCount }, (_, index) => roomsWithChildren[index]?.price ?? price),
  )
}

/** Whether a price could not be had. */
export function hasError(selections: RoomsSelections): boolean {
  return selections.some((entry) =>
    [entry, ...entry.roomsWithChildren].some(({ price }) => price.state === 'unavailable'),
  )
}

export function mapPrices(selections: RoomsSelections, change: (price: PriceState) => PriceState) {
  return selections.map((entry) => ({
    ...entry,
    price: change(entry.price),
    roomsWithChildren: entry.roomsWithChildren.map((room) => ({
      ...room,
      price: change(room.price),
    })),
  }))
}

/** `useCheckoutState` then asks for these prices again. */
export function withoutFailedPrices(selections: RoomsSelections): RoomsSelections {
  return mapPrices(selections, (price) =>
    price.state === 'unavailable' ? { state: 'notCalculated' } : price,
  )
}

/** Until then the total leaves out rooms, and must not be booked. */
export function areAllPricesKnown(selections: RoomsSelections): boolean {
  return getRoomPrices(selections).every(({ state }) => state === 'known')
}

export function getPlacedAges(selections: RoomsSelections): number[] {
  return selections.flatMap((entry) => entry.roomsWithChildren.flatMap((room) => room.childrenAges))
}

/** How many guests the rooms are priced for. */
export function getCapacity(selections: RoomsSelections): number {
  const persons = selections.reduce((sum, { key, roomsCount }) => sum + key.persons * roomsCount, 0)
  return persons + getPlacedAges(selections).length
}

/** How many of the guests have no place yet; below 0 when there are places to spare. */
export function getMissingCapacity(guests: readonly RoomGuests[], selections: RoomsSelections) {
  return getGuestsCount(guests) - getCapacity(selections)
}
