import { cities, type City, findCity, type Sea } from './cities'
import {
  createHouseNames,
  type HouseRank,
  inventPostcode,
  inventStreet,
  type Tongue,
} from './localNames'
import { createRandom, type Random } from './random'

/** Who sells the rooms: VOYARO the own inventory, ZANTOR the supplier. */
export type PropertySource = 'VOYARO' | 'ZANTOR'

/** What a customer can stay at: a hotel, or a property of the club. */
export interface Property {
  id: string
  source: PropertySource
  name: string
  city: City
  street: string
  postcode: string
  latitude: number
  longitude: number
}

/** The facts that a search looks at. The rest is worked out from the id when somebody asks for it. */
export interface Hotel extends Property {
  stars: number
  /** From 0 to 5. */
  reviewScore: number
  reviewCount: number
}

/** The city that shows what long lists cost. */
export const crowdedCity = findCity('Rome')
const hotelsInCrowdedCity = 2000
const hotelsElsewhere = 1000

let all: readonly Hotel[] | undefined

export function hotels(): readonly Hotel[] {
  all ??= buildHotels()
  return all
}

let byCity: Map<City, Hotel[]> | undefined

export function hotelsIn(city: City): readonly Hotel[] {
  if (!byCity) {
    byCity = new Map(cities.map((each) => [each, []]))
    for (const hotel of hotels()) byCity.get(hotel.city)!.push(hotel)
  }
  return byCity.get(city) ?? []
}

function buildHotels(): Hotel[] {
  const random = createRandom('hotels')
  const otherCities = cities.filter((city) => city !== crowdedCity)
  const namesByTongue = new Map<Tongue, (rank: HouseRank) => string>()

  return Array.from({ length: hotelsElsewhere + hotelsInCrowdedCity }, (_, index) => {
    const isElsewhere = index < hotelsElsewhere
    const city = isElsewhere ? otherCities[index % otherCities.length]! : crowdedCity
    const { tongue } = city.land
    const nameHouse = namesByTongue.get(tongue) ?? createHouseNames(tongue, random)
    namesByTongue.set(tongue, nameHouse)

    const stars = random.pick([1, 2, 2, 3, 3, 3, 3, 3.5, 4, 4, 4, 4, 4.5, 5, 5])
    const source = random.chance(0.4) ? 'VOYARO' : 'ZANTOR'
    return {
      id: `${source === 'VOYARO' ? 'QZ' : 'ZT'}:${210_000 + index * 37}`,
      source,
      name: nameHouse(stars < 3 ? 'plain' : stars < 5 ? 'good' : 'grand'),
      city,
      street: inventStreet(city.land.street, tongue, random),
      postcode: inventPostcode(city.postcode, random),
      ...placeWithin(city, isElsewhere ? 1 : 7, random),
      stars,
      reviewScore: Math.round((2.6 + stars * 0.25 + random.fraction() * 1.1) * 10) / 10,
      reviewCount: Math.round(10 ** (0.7 + random.fraction() * 2.6)),
    }
  })
}

const kilometresPerDegree = 111.2

/** Somewhere around the centre, more often near it, and never in the sea. */
function placeWithin(city: City, kilometres: number, random: Random) {
  const distance = (random.fraction() * kilometres) / kilometresPerDegree
  const direction = random.fraction() * 2 * Math.PI
  const north = awayFromSea(Math.sin(direction) * distance, city.sea, 'north', 'south')
  const east = awayFromSea(Math.cos(direction) * distance, city.sea, 'east', 'west')
  return {
    latitude: toFiveDigits(city.latitude + north),
    longitude: toFiveDigits(city.longitude + east / Math.cos((city.latitude * Math.PI) / 180)),
  }
}

function awayFromSea(offset: number, sea: Sea | undefined, ahead: Sea, behind: Sea) {
  if (sea === ahead) return -Math.abs(offset)
  return sea === behind ? Math.abs(offset) : offset
}

function toFiveDigits(degrees: number) {
  return Math.round(degrees * 1e5) / 1e5
}
