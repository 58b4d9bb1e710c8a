/*
 * Derives the kinds of rooms that a hotel has, and their prices, from one fixed table. The class
 * of the hotel and whether its city lies by the sea decide which rows apply; a price level for the
 * house, multiplied by the factor of the row, gives the price. The inventory builds its rooms from
 * the result, so the table also affects room ids and vacancies.
 */
import { createRandom } from '../random'
import { type Hotel } from './hotels'

interface RoomType {
  name: string
  /** The same room in the words of the supplier. */
  supplierName: string
  /**
   * The inventory takes this as the number of beds and lets one person more into rooms for two or
   * more. Above 4, the house has just one such room.
   */
  guests: number
  /** In euro cents. */
  pricePerNight: number
  /** What its pictures show: as many beds as it has. */
  pictures: string
}

export function roomTypesOf(hotel: Hotel): RoomType[] {
  // Seeded with the id, so the price belongs to the hotel. With 3 stars, a price level of 1 and a
  // fraction of 0.4 it is 3800 * 2.25 * 1 = 8550 cents; the double room then costs 8600 and the
  // single 6400, as prices are rounded to whole euros.
  const priceOfHouse =
    basePrice(hotel.stars) *
    hotel.city.land.priceLevel *
    (0.8 + createRandom(`${hotel.id} price`).fraction() * 0.5)
  return rooms
    .filter(
      (room) =>
        hotel.stars >= room.stars[0] &&
        hotel.stars <= room.stars[1] &&
        (!room.hasSeaView || hotel.city.sea),
    )
    .map(({ name, supplierName, guests, factor, pictures }) => ({
      name,
      supplierName,
      guests,
      pricePerNight: Math.round((priceOfHouse * factor) / 100) * 100,
      pictures,
    }))
}

/** In euro cents, what two people pay for a night in the cheapest room that holds them. */
export function lowestPriceOf(hotel: Hotel): number {
  // Every class from 1 to 5 stars has a double or a twin room, both with factor 1, so the list is
  // not empty; without any room for two the minimum would be Infinity.
  const forTwo = roomTypesOf(hotel).filter(({ guests }) => guests >= 2)
  return Math.min(...forTwo.map(({ pricePerNight }) => pricePerNight))
}

function basePrice(stars: number) {
  return 3800 * 1.5 ** (stars - 1)
}

interface RoomPlan {
  name: string
  supplierName: string
  guests: number
  /** Compared with the ordinary double room of the house. */
  factor: number
  /** The classes of hotels that have such rooms. */
  stars: [from: number, to: number]
  /**
   * Such a room is left out where the city has no sea, whatever the class of the hotel.
   */
  hasSeaView?: boolean
  pictures: string
}

/**
 * The order matters: inventoryOf numbers the rooms of a house by their position after filtering,
 * so a row inserted in the middle shifts the ids of those behind it. Ids of rates start at 51,
 * which leaves space for 50 rooms. Both ends of stars are included, so a hotel with 4.5 stars has
 * family rooms but no single ones.
 */
const rooms: RoomPlan[] = [
  {
    name: 'Bed in a shared room',
    supplierName: 'DORMITORY BED SHARED BATHROOM',
    guests: 1,
    factor: 0.45,
    stars: [1, 2],
    pictures: 'dormitory bathroom',
  },
  {
    name: 'Single room',
    supplierName: 'SINGLE STANDARD 1 SINGLE BED',
    guests: 1,
    factor: 0.75,
    stars: [1, 4],
    pictures: 'single bathroom',
  },
  {
    name: 'Double room',
    supplierName: 'DOUBLE STANDARD 1 QUEEN BED NON SMOKING',
    guests: 2,
    factor: 1,
    stars: [1, 4],
    pictures: 'double bathroom',
  },
  {
    name: 'Twin room',
    supplierName: 'TWIN STANDARD 2 SINGLE BEDS NON SMOKING',
    guests: 2,
    factor: 1,
    stars: [2, 5],
    pictures: 'twin bathroom',
  },
  {
    name: 'Superior double room with balcony',
    supplierName: 'DOUBLE SUPERIOR 1 KING BED BALCONY CITY VIEW NON SMOKING',
    guests: 2,
    factor: 1.3,
    stars: [3, 5],
    pictures: 'balcony bathroom',
  },
  {
    name: 'Double room with sea view',
    supplierName: 'DOUBLE SEA VIEW 1 KING BED',
    guests: 2,
    factor: 1.4,
    stars: [3, 5],
    hasSeaView: true,
    pictures: 'sea-view bathroom',
  },
  {
    name: 'Family room',
    supplierName: 'FAMILY ROOM 1 DOUBLE BED AND 2 SINGLE BEDS',
    guests: 4,
    factor: 1.6,
    stars: [1, 4.5],
    pictures: 'family bathroom',
  },
  {
    name: 'Junior suite',
    supplierName: 'JUNIOR SUITE 1 KING BED 1 SOFA BED SEPARATE SITTING AREA',
    guests: 3,
    factor: 1.9,
    stars: [4, 5],
    pictures: 'junior-suite bathroom',
  },
  {
    name: 'Suite with terrace',
    supplierName: 'EXECUTIVE SUITE 2 BEDROOMS TERRACE CLUB LOUNGE ACCESS',
    guests: 4,
    factor: 3.1,
    stars: [5, 5],
    pictures: 'suite double terrace bathroom',
  },
  {
    name: 'Apartment with three bedrooms',
    supplierName: 'APARTMENT 3 BEDROOMS KITCHEN',
    guests: 6,
    factor: 3.4,
    stars: [3.5, 4],
    pictures: 'living double balcony twin bathroom',
  },
]
