import { picturesOf } from '../../pictures/loadPicture'
import { type City } from '../places/cities'
import { type HouseRank } from '../places/tongues'
import { type ClubProperty } from './club'
import { type Hotel, hotelsIn, type Property, rankOfHouse } from './hotels'
import { popularityOf } from './reviews'

/** What places look like: kinds of pictures in the folders hotels, rooms and towns of backend/pictures. */
interface Region extends Record<HouseRank, string> {
  /** Names of cities, and codes of whole countries. */
  places: string
  rooms: string
  towns: string
}

const town: Region = {
  places: '',
  plain: 'town-small-house town-small-loft',
  good: 'town-house town-loft town-corner-house town-tower town-art-deco town-design-house',
  grand: 'town-grand-hotel town-manor',
  rooms: 'town',
  towns: 'river-town',
}

/** A city is of the first region that names it or its country, else a town. */
const regions: Region[] = [
  {
    places: 'Innsbruck, Salzburg',
    plain: 'alpine-inn alpine-winter-inn alpine-small-house',
    good: 'alpine-lodge alpine-town-house alpine-winter-lodge alpine-design-house',
    grand: 'alpine-grand-hotel',
    rooms: 'alpine',
    towns: 'alpine-town',
  },
  { ...town, places: 'Zurich', towns: 'alpine-town' },
  { ...town, places: 'Copenhagen', towns: 'canal-town' },
  {
    places: 'Venice',
    plain: 'south-small-house',
    good: 'venice-palazzo south-town-house south-palazzo',
    grand: 'south-grand-hotel',
    rooms: 'south',
    towns: 'old-roofs',
  },
  {
    places:
      'Naples, Palermo, Nice, Marseille, Barcelona, Palma, Valencia, Lisbon, Funchal, Dubrovnik, Split, Ohrid, TR',
    plain: 'coast-small-house',
    good: 'coast-resort coast-town-house coast-villa coast-art-deco coast-corner-house coast-design-house',
    grand: 'coast-grand-hotel',
    rooms: 'sea',
    towns: 'southern-harbour',
  },
  {
    places: 'GR',
    plain: 'coast-small-house',
    good: 'white-village coast-resort coast-villa coast-town-house',
    grand: 'coast-grand-hotel',
    rooms: 'sea',
    towns: 'southern-harbour',
  },
  {
    places: 'IT, ES, PT, MK',
    plain: 'south-small-house south-farmhouse',
    good: 'south-palazzo south-town-house south-corner-house south-tower south-art-deco',
    grand: 'south-grand-hotel south-grand-palazzo south-villa south-manor',
    rooms: 'south',
    towns: 'old-roofs',
  },
  {
    places: 'Phuket, Miami, Rio de Janeiro, Salvador, Cancún',
    plain: 'tropical-small-house',
    good: 'tropical-bungalows tropical-art-deco tropical-resort',
    grand: 'tropical-grand-resort tropical-design-house',
    rooms: 'sea',
    towns: 'beach',
  },
  {
    places: 'AE, MA',
    plain: 'desert-small-court',
    good: 'desert-court desert-tower',
    grand: 'desert-resort',
    rooms: 'desert',
    towns: 'desert-town',
  },
  {
    places: 'US, CA, BR, JP, SG, TH, ZA, AU',
    plain: 'city-small-loft',
    good: 'city-tower city-loft city-art-deco',
    grand: 'city-corner-house city-high-tower',
    rooms: 'city',
    towns: 'modern-city',
  },
  {
    ...town,
    places: 'NL, DK, NO, SE, FI, Hamburg, Gdansk, Cork',
    towns: 'canal-town northern-harbour',
  },
]

/** What a house shows: itself from outside, its rooms, and the place that it lies in. */
const fine = 'outside double bathroom restaurant pool town suite terrace twin spa family balcony'
const galleries = {
  plain: 'outside double bathroom restaurant town twin terrace family single dormitory',
  good: fine,
  grand: fine,
  VILLA: 'outside suite pool terrace double bathroom evening restaurant spa twin',
  YACHT: 'outside terrace suite bathroom evening double town',
  JET: 'outside cabin in-flight cabin-evening',
}

/** Paths below the address of all pictures. The number of the house makes them its own. */
export function picturesOfHouse(house: Hotel | ClubProperty): string[] {
  const isClub = 'kind' in house
  const clubName = `club/${fileName(house.name)}`
  return galleries[isClub ? house.kind : rankOfHouse(house.stars)].split(' ').map((subject) => {
    switch (subject) {
      case 'outside':
        return pathFor(house, isClub ? clubName : houseFromOutside(house))
      case 'evening':
      case 'cabin':
      case 'cabin-evening':
      case 'in-flight':
        return pathFor(house, `${clubName}-${subject}`)
      case 'town':
        return pictureOfCity(house.city)
      default:
        return pictureOfRoom(house, subject)
    }
  })
}

/** All rooms of a house are furnished alike. */
export function pictureOfRoom(house: Hotel | ClubProperty, kind: string): string {
  const styles = picturesOf('rooms', regionOf(house.city).rooms)
  return pathFor(house, `${atTurn(styles, 'kind' in house ? 0 : turnOf(house))}/${kind}`)
}

/** Its sight, or a town of its region. */
export function pictureOfCity(city: City): string {
  return `${sightOf(city) ?? atTurn(picturesOf('towns', regionOf(city).towns), city.id)}.webp`
}

/** The picture that only a famous city has. */
export function sightOf({ name }: City): string | undefined {
  return picturesOf('towns', fileName(name))[0]
}

export function fileName(name: string) {
  return name.toLowerCase().replace(/[ _]/g, '-')
}

function regionOf({ name, land }: City): Region {
  const names = (region: Region) => region.places.split(', ')
  return (
    regions.find((each) => names(each).some((place) => place === name || place === land.iso2)) ??
    town
  )
}

function houseFromOutside(hotel: Hotel) {
  const kinds = regionOf(hotel.city)[rankOfHouse(hotel.stars)]
  return atTurn(picturesOf('hotels', kinds), turnOf(hotel) + Math.floor(hotel.city.id / 2))
}

function pathFor({ id }: Property, picture: string) {
  return `${id.slice(id.indexOf(':') + 1)}/${picture}.webp`
}

function atTurn(pictures: readonly string[], turn: number) {
  return pictures[turn % pictures.length]!
}

const turns = new Map<Hotel, number>()

/**
 * The hotels of a city take turns with the pictures, in the order in which a search lists them: so
 * neighbours differ.
 */
function turnOf(hotel: Hotel): number {
  if (!turns.has(hotel)) {
    const given = { plain: 0, good: 0, grand: 0 }
    hotelsIn(hotel.city)
      .map((each) => ({ each, popularity: popularityOf(each) }))
      .sort((one, other) => other.popularity - one.popularity)
      .forEach(({ each }) => turns.set(each, given[rankOfHouse(each.stars)]++))
  }
  return turns.get(hotel)!
}
