import { type Day } from '../days'
import { bookedStretchOn } from '../hotels/occupancy'
import { type House, type Room } from './inventory'
import { type Quote, type Stay } from './priceStay'

/** Which rooms of one world are free. */
export interface Vacancies {
  /** How many of these rooms are free in every night of the stay. */
  roomsLeft(house: House, room: Room, stay: Stay): number
  areFree(quote: Quote): boolean
  /** Takes all rooms of the quote for a booking, or none: tells whether they were free. */
  take(bookingNumber: string, quote: Quote): boolean
  /** Gives back what a booking took, if it took anything. */
  free(bookingNumber: string): void
  /** The stays that were booked in this room since the world began. */
  staysIn(roomId: number): Stay[]
}

/** One of the own inventory and one of the supplier, on whatever day. */
const soldOutHotels = ['QZ:210259', 'ZT:216105']

export const isSoldOut = ({ id }: House) => soldOutHotels.includes(id)

export function createVacancies(today: Day): Vacancies {
  const taken = new Map<string, Quote>()

  function staysIn(roomId: number): Stay[] {
    return [...taken.values()].flatMap((quote) =>
      quote.rooms.filter(({ room }) => room.id === roomId).map(() => quote),
    )
  }

  function roomsLeft(house: House, room: Room, { arrival, departure }: Stay) {
    if (isSoldOut(house)) return 0
    const stays = taken.size ? staysIn(room.id) : []
    let mostTaken = 0
    for (let night = arrival; night < departure; night++) {
      // The count of a hotel is what other guests have left of it.
      const ofOthers = 'kind' in house ? bookedStretchOn(night, room.id, today) : undefined
      if (ofOthers && night < ofOthers.departure) return 0
      mostTaken = Math.max(
        mostTaken,
        stays.filter((stay) => stay.arrival <= night && night < stay.departure).length,
      )
    }
    return room.count - mostTaken
  }

  function areFree(quote: Quote) {
    return quote.rooms.every(
      ({ room }) =>
        quote.rooms.filter((each) => each.room === room).length <=
        roomsLeft(quote.house, room, quote),
    )
  }

  return {
    roomsLeft,
    areFree,
    take(bookingNumber, quote) {
      if (!areFree(quote)) return false
      taken.set(bookingNumber, quote)
      return true
    },
    free: (bookingNumber) => void taken.delete(bookingNumber),
    staysIn,
  }
}
