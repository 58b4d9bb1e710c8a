import { inventAddress } from '../places/addresses'
import { cities, type City, findCity, type Sea } from '../places/cities'
import { kilometresPerDegree, toFiveDigits } from '../places/degrees'
import { type HouseRank, type Tongue } from '../places/tongues'
import { createRandom, type Random } from '../random'
import { createHouseNames } from './houseNames'

/** What a customer can stay at: a hotel, or a property of the club. */
export interface Property {
  id: string
  /** Who sells the rooms: VOYARO the own inventory, ZANTOR the supplier. */
  source: 'VOYARO' | 'ZANTOR'
  name: string
  city: City
  street: string
  /** Some countries have none. */
  postcode?: string
  latitude: number
  longitude: number
}

/** The facts that a list shows. The rest is worked out from the id when somebody asks for it. */
export interface Hotel extends Property {
  stars: number
}

/** The city that shows what long lists cost. */
const crowdedCity = findCity('Rome')
const hotelsInCrowdedCity = 2000
const hotelsElsewhere = 1000

let all: readonly Hotel[] | undefined

/** Hotels never change, so all worlds share them. */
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
  return byCity.get(city)!
}

export function rankOfHouse(stars: number): HouseRank {
  return stars < 3 ? 'plain' : stars < 5 ? 'good' : 'grand'
}

function buildHotels(): Hotel[] {
  const random = createRandom('hotels')
  const otherCities = cities.filter((city) => city !== crowdedCity)
  const namesByTongue = new Map<Tongue, ReturnType<typeof createHouseNames>>()

  return Array.from({ length: hotelsElsewhere + hotelsInCrowdedCity }, (_, index) => {
    const isElsewhere = index < hotelsElsewhere
    const city = isElsewhere ? otherCities[index % otherCities.length]! : crowdedCity
    const { tongue } = city.land
    const nameHouse = namesByTongue.get(tongue) ?? createHouseNames(tongue, random)
    namesByTongue.set(tongue, nameHouse)

    const stars = random.pick([1, 2, 2, 3, 3, 3, 3, 3.5, 4, 4, 4, 4, 4.5, 5, 5])
    const numberInCity = isElsewhere ? Math.floor(index / otherCities.length) : index
    // Every city has hotels of both.
    const source = numberInCity % 5 < 2 ? 'VOYARO' : 'ZANTOR'
    return {
      id: `${source === 'VOYARO' ? 'QZ' : 'ZT'}:${210_000 + index * 37}`,
      source,
      name: nameHouse(rankOfHouse(stars)),
      city,
      ...inventAddress(city, random),
      ...placeWithin(city, isElsewhere ? 1 : 7, random),
      stars,
    }
  })
}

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
