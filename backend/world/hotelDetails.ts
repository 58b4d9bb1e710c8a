/*
 * Works out a hotel's rooms, amenities, deals and bonuses on request and stores none of them. Each
 * exported function takes a Hotel and either filters a constant table, picks from one or builds
 * its result by chance. The draws come from a generator seeded with the hotel's id and a word for
 * the purpose, so one kind of detail does not disturb another. Room prices and the Nivolets of
 * price deals both start from basePrice. The tables are constants set further down, so the
 * functions can be called only once the module has loaded.
 */
import { type Hotel } from './hotels'
import { createRandom } from './random'

/** What belongs to one hotel. It is worked out from the hotel's id, so it costs no memory and never changes. */

export interface RoomType {
  name: string
  /** The same room in the words of the supplier. */
  supplierName: string
  guests: number
  /** In euro cents. */
  pricePerNight: number
}

/**
 * Prices each fitting room as the price of the house times the room's factor, rounded to whole
 * euros but kept in cents. With three stars, a price level of 1 and a drawn fraction of 0.4, the
 * house costs 6740.28 × 1 × 1.0. A single room at factor 0.75 comes to 5055.21, which is rounded
 * to 5100.
 */
export function roomTypesOf(hotel: Hotel): RoomType[] {
  // Drawn once for the house and not for each room, so that the rooms keep their proportions to
  // one another. A fraction between 0 and 1 moves the price to between 0.8 and 1.3 times the usual
  // one.
  const priceOfHouse =
    basePrice(hotel.stars) * hotel.city.land.priceLevel * (0.8 + randomFor(hotel, 'price') * 0.5)
  // Both ends of the star range count. At 4.5 stars the family room (1 to 4.5) stays, while the
  // single room (1 to 4) and the suite (5 to 5) drop out.
  return rooms
    .filter(
      (room) =>
        hotel.stars >= room.stars[0] &&
        hotel.stars <= room.stars[1] &&
        (!room.hasSeaView || hotel.city.sea),
    )
    .map(({ name, supplierName, guests, factor }) => ({
      name,
      supplierName,
      guests,
      pricePerNight: Math.round((priceOfHouse * factor) / 100) * 100,
    }))
}

/**
 * Euro cents for an ordinary double room before price level and chance. Each further star
 * multiplies by 1.58: one star gives 2700, three give about 6740 and five about 16826. Half stars
 * work too, because the exponent may be a fraction.
 */
function basePrice(stars: number) {
  return 2700 * 1.58 ** (stars - 1)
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
   * Left out, it sets no condition; when true, the room is offered only in cities that have a sea.
   */
  hasSeaView?: boolean
}

/**
 * The result keeps this order. Rooms use no draw of their own, so a new row leaves the prices of
 * the others as they are.
 */
const rooms: RoomPlan[] = [
  {
    name: 'Bed in a shared room',
    supplierName: 'DORMITORY BED SHARED BATHROOM',
    guests: 1,
    factor: 0.45,
    stars: [1, 2],
  },
  {
    name: 'Single room',
    supplierName: 'SINGLE STANDARD 1 SINGLE BED',
    guests: 1,
    factor: 0.75,
    stars: [1, 4],
  },
  {
    name: 'Double room',
    supplierName: 'DOUBLE STANDARD 1 QUEEN BED NON SMOKING',
    guests: 2,
    factor: 1,
    stars: [1, 4],
  },
  {
    name: 'Twin room',
    supplierName: 'TWIN STANDARD 2 SINGLE BEDS NON SMOKING',
    guests: 2,
    factor: 1,
    stars: [2, 5],
  },
  {
    name: 'Superior double room with balcony',
    supplierName: 'DOUBLE SUPERIOR 1 KING BED BALCONY CITY VIEW NON SMOKING',
    guests: 2,
    factor: 1.3,
    stars: [3, 5],
  },
  {
    name: 'Double room with sea view',
    supplierName: 'DOUBLE SEA VIEW 1 KING BED',
    guests: 2,
    factor: 1.4,
    stars: [3, 5],
    hasSeaView: true,
  },
  {
    name: 'Family room',
    supplierName: 'FAMILY ROOM 1 DOUBLE BED AND 2 SINGLE BEDS',
    guests: 4,
    factor: 1.6,
    stars: [1, 4.5],
  },
  {
    name: 'Junior suite',
    supplierName: 'JUNIOR SUITE 1 KING BED 1 SOFA BED SEPARATE SITTING AREA',
    guests: 3,
    factor: 1.9,
    stars: [4, 5],
  },
  {
    name: 'Suite with terrace',
    supplierName: 'EXECUTIVE SUITE 2 BEDROOMS TERRACE CLUB LOUNGE ACCESS',
    guests: 4,
    factor: 3.1,
    stars: [5, 5],
  },
]

export interface Amenity {
  name: string
  /** The icons are known by their German names. */
  iconName: string
}

/**
 * One generator serves the whole table, with one chance for each row from top to bottom. Adding,
 * removing or moving a row can therefore change which later amenities an existing hotel has.
 */
export function amenitiesOf(hotel: Hotel): Amenity[] {
  const random = createRandom(`${hotel.id} amenities`)
  return amenities
    .filter(({ likelihood }) => random.chance(likelihood(hotel)))
    .map(({ name, iconName }) => ({ name, iconName }))
}

/**
 * The likelihood stays in here; callers get name and icon alone. At three stars a restaurant has
 * 0.6, a gym 0.4 and an indoor pool 0.2.
 */
const amenities: (Amenity & { likelihood: (hotel: Hotel) => number })[] = [
  { name: 'Wi-Fi', iconName: 'Wireless Internet', likelihood: () => 0.95 },
  { name: 'Restaurant', iconName: 'Restaurant', likelihood: ({ stars }) => stars / 5 },
  { name: 'Parking', iconName: 'Parken', likelihood: () => 0.5 },
  { name: 'Air conditioning', iconName: 'Klimaanlage', likelihood: ({ stars }) => stars / 5 },
  { name: 'Gym', iconName: 'Fitness', likelihood: ({ stars }) => (stars - 1) / 5 },
  {
    name: 'Spa and wellness',
    iconName: 'Spa / Wellnessbereich',
    // Reaches 0 at two stars and about 0.86 at five.
    likelihood: ({ stars }) => (stars - 2) / 3.5,
  },
  { name: 'Indoor pool', iconName: 'Hallenbad Haus', likelihood: ({ stars }) => (stars - 2) / 5 },
  {
    name: 'Outdoor pool',
    iconName: 'Außenschwimmbecken',
    // The absolute value treats both hemispheres alike; exactly 45 degrees already gets the lower
    // likelihood.
    likelihood: ({ city }) => (Math.abs(city.latitude) < 45 ? 0.4 : 0.05),
  },
  {
    name: 'Beach access',
    iconName: 'Strandzugang',
    likelihood: ({ city }) => (city.sea ? 0.5 : 0),
  },
  { name: 'Pets allowed', iconName: 'Haustiere erlaubt', likelihood: () => 0.35 },
  { name: 'Accessible rooms', iconName: 'Barrierefreie Zimmer', likelihood: () => 0.4 },
  { name: 'Bicycle hire', iconName: 'Fahrradverleih', likelihood: () => 0.25 },
  {
    name: 'Airport transfer',
    iconName: 'Transfer Flughafen',
    likelihood: ({ stars }) => stars / 8,
  },
]

/** Part of a price paid with Nivolets or Direvodiz, or nights given free for Nivolets. */
export interface Deal {
  type: 'PRICE_DEAL' | 'BENEFIT_DEAL' | 'FIXED_PRICE_DEAL'
  /**
   * Missing for a FIXED_PRICE_DEAL.
   */
  dealPercent?: number
  /** Nivolets for each room and night of a price deal. */
  dealValue?: number
  client: 'AURELIS' | 'VOYARO'
}

/**
 * Tries the three types one after the other and independently, so a hotel can have none, one or
 * all of them, in this order. All draws share one generator, so their order is part of the result.
 */
export function dealsOf(hotel: Hotel): Deal[] {
  const random = createRandom(`${hotel.id} deals`)
  const deals: Deal[] = []
  if (random.chance(0.2)) {
    const dealPercent = random.pick([10, 15, 20, 25, 30])
    // The value rests on basePrice alone, without price level or the chance of the house. Three
    // stars at 20 percent give 6740.28 × 0.2 / 40 = 33.7, rounded to 34 Nivolets.
    deals.push({
      type: 'PRICE_DEAL',
      dealPercent,
      dealValue: Math.round((basePrice(hotel.stars) * dealPercent) / 100 / euroCentsPerNivolet),
      client: random.chance(0.25) ? 'AURELIS' : 'VOYARO',
    })
  }
  if (random.chance(0.12)) {
    deals.push({ type: 'BENEFIT_DEAL', dealPercent: random.pick([10, 20, 30]), client: 'VOYARO' })
  }
  if (random.chance(0.03)) deals.push({ type: 'FIXED_PRICE_DEAL', client: 'VOYARO' })
  return deals
}

/** What a Nivolet is worth when a stay is paid with it. */
export const euroCentsPerNivolet = 40

/** What the house gives on top to guests who book here. */
export interface Bonus {
  title: string
  teaser: string
  description: string
  /** In euros. */
  value: number
  minimumNights: number
}

/**
 * Hotels of the supplier have no bonuses. For the others the number is drawn first and the bonuses
 * after it, from the same generator.
 */
export function bonusesOf(hotel: Hotel): Bonus[] {
  if (hotel.source === 'ZANTOR') return []
  const random = createRandom(`${hotel.id} bonuses`)
  return random.pickSeveral(bonuses, random.whole(0, 2))
}

const bonuses: Bonus[] = [
  {
    title: 'Bottle of wine on arrival',
    teaser: 'A welcome from the region',
    description: 'A bottle of wine from a nearby grower waits in your room.',
    value: 18,
    minimumNights: 1,
  },
  {
    title: 'Late check-out',
    teaser: 'Stay until the afternoon',
    description: 'Keep your room until 15:00 on the day you leave.',
    value: 40,
    minimumNights: 2,
  },
  {
    title: 'Dinner for two',
    teaser: 'Three courses in the house',
    description: 'One three-course dinner for two, without drinks, on an evening of your choice.',
    value: 75,
    minimumNights: 3,
  },
  {
    title: 'Bicycles for a day',
    teaser: 'See the city on two wheels',
    description: 'Two bicycles with helmets and locks for one day of your stay.',
    value: 30,
    minimumNights: 2,
  },
]

/**
 * Starts a new generator on each call and takes its first fraction, so the same hotel and purpose
 * give the same number whatever was drawn before.
 */
function randomFor(hotel: Hotel, purpose: string) {
  return createRandom(`${hotel.id} ${purpose}`).fraction()
}
