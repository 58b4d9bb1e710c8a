import { type ClubProperty } from '../hotels/club'
import { type Hotel } from '../hotels/hotels'
import { roomTypesOf } from '../hotels/rooms'
import { createRandom } from '../random'
import { type Rate, ratesOf } from './rates'

export type House = Hotel | ClubProperty

/** What a house sells: each of its rooms at each of its rates. */
interface Inventory {
  rooms: Room[]
  rates: Rate[]
}

/** A kind of room. A villa or a yacht is one room. */
export interface Room {
  id: number
  name: string
  /** The same room in the words of the supplier. */
  supplierName: string
  /** The most adults. */
  beds: number
  /** Adults and children together: some rooms take a child more than they have beds. */
  capacity: number
  /** How many of them the house has. */
  count: number
  /** In euro cents, on a weekday and with all beds taken. */
  pricePerNight: number
  /** What its pictures show, in words that pictureOfRoom knows. A whole property shows all of its own. */
  pictures?: string
}

const inventories = new Map<House, Inventory>()

/** It never changes, so all worlds share it. What is taken of it is the world's own. */
export function inventoryOf(house: House): Inventory {
  let inventory = inventories.get(house)
  if (!inventory) {
    const firstId = Number(house.id.slice(house.id.indexOf(':') + 1)) * 100
    inventory = {
      rooms: roomsOf(house).map((room, index) => ({ ...room, id: firstId + index + 1 })),
      rates: ratesOf(house).map((rate, index) => ({ ...rate, id: firstId + index + 51 })),
    }
    inventories.set(house, inventory)
  }
  return inventory
}

function roomsOf(house: House): Omit<Room, 'id'>[] {
  if ('kind' in house) {
    const { kind, guests, pricePerNight } = house
    const name = `Whole ${kind.toLowerCase()}`
    const room = {
      name,
      supplierName: name,
      beds: guests,
      capacity: guests,
      count: 1,
      pricePerNight,
    }
    return kind === 'JET' ? [] : [room]
  }
  const random = createRandom(`${house.id} rooms`)
  return roomTypesOf(house).map(({ guests, ...type }) => ({
    ...type,
    beds: guests,
    capacity: guests === 1 ? 1 : guests + 1,
    count: guests > 4 ? 1 : random.whole(3, 8),
  }))
}
