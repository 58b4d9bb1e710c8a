/*
 * Picks the hotels and cities to be recommended, partly from fixed lists and partly by review
 * score. For a type or a deal, the matching hotels go through chooseBest, which ranks them and
 * limits how many come from one city. Those results are kept in maps for as long as the module
 * lives, so later calls get the same array, which is why it is readonly.
 */
import { type City, findCity } from '../places/cities'
import { settingOf } from '../places/setting'
import { type Deal, hotelsOfDeal } from './deals'
import { houseFactsOf } from './houseFacts'
import { type Hotel, hotels, hotelsIn } from './hotels'
import { reviewScoreOf } from './reviews'

/** Chosen by hand: every one is another kind of house in another place. */
export function recommendedHotels(): Hotel[] {
  return handpicked.map(([city, name]) => {
    // The name must match to the letter: a hotel that is called differently stops the whole list
    // with an error instead of leaving a gap.
    const hotel = hotelsIn(findCity(city)).find((each) => each.name === name)
    if (!hotel) throw new Error(`There is no ${name} in ${city}.`)
    return hotel
  })
}

const handpicked: [city: string, hotel: string][] = [
  ['Innsbruck', 'Stadthotel Elgrauwang'],
  ['Paris', 'Résidence Jolveron'],
  ['Funchal', 'Grande Hotel Dorvelela'],
  ['Marrakesh', 'Rimaloun Palace'],
  ['Cancún', 'Palacio Olvantillo'],
  ['Athens', 'Hotel Galathos'],
  ['Nice', 'Château Orveloise'],
  ['Dubrovnik', 'Hotel Korvinice'],
  ['Thessaloniki', 'Hotel Nerothissos'],
  ['New York', 'The Rowantdale Grand'],
  ['Rome', 'Palazzo Dalmasco'],
  ['Florence', 'Hotel Belvosta'],
]

/** The most searched first. */
export const recommendedCities: readonly City[] = [
  'Rome',
  'Paris',
  'Venice',
  'Barcelona',
  'London',
  'Amsterdam',
  'Dubai',
  'Vienna',
  'New York',
  'Lisbon',
  'Innsbruck',
  'Prague',
  'Rio de Janeiro',
  'Istanbul',
  'Kyoto',
  'Athens',
].map(findCity)

/**
 * The types overlap: a Villa with four stars at the seaside is both a VILLA and a BEACH_RESORT.
 * The check by satisfies keeps the keys literal, so AccommodationType follows from them and a new
 * entry here extends it.
 */
const belongsTo = {
  CITY_HOTEL: ({ stars, city }) => stars >= 3 && stars < 5 && settingOf(city) === 'town',
  BEACH_RESORT: ({ stars, city }) => stars >= 4 && /seaside|tropical/.test(settingOf(city)),
  HOSTEL: ({ name }) => /Hostel|Hostal|Ostello|Herberg|Auberge/.test(name),
  BB: ({ name }) => /Pension|Pensão|Panzió|Locanda|Guest House/.test(name),
  LUXURY: ({ stars }) => stars === 5,
  // The word boundaries keep a name with "Village" from counting as a Villa.
  VILLA: ({ name, stars }) => stars >= 4 && /\b(Villa|Casa|Solar|Manor)\b/.test(name),
  APPARTAMENT: ({ name }) => /R[eé]siden|Suites/.test(name),
} satisfies Record<string, (hotel: Hotel) => boolean>

export type AccommodationType = keyof typeof belongsTo

export const accommodationTypes = Object.keys(belongsTo) as AccommodationType[]

const hotelsPerType = 20
const hotelsPerCity = 2
const bestByType = new Map<AccommodationType, readonly Hotel[]>()

/** The best reviewed houses of a type that have pictures, from many cities. */
export function bestHotelsOf(type: AccommodationType): readonly Hotel[] {
  if (!bestByType.has(type)) bestByType.set(type, chooseBest(hotels().filter(belongsTo[type])))
  return bestByType.get(type)!
}

const bestByDeal = new Map<Deal, readonly Hotel[]>()

/** A few good houses that stand for a deal. */
export function bestHotelsOfDeal(deal: Deal): readonly Hotel[] {
  if (!bestByDeal.has(deal)) {
    // With at most two hotels per city, six of them come from three cities or more.
    const good = hotelsOfDeal(deal).filter(({ stars }) => stars >= 4)
    bestByDeal.set(deal, chooseBest(good).slice(0, 6))
  }
  return bestByDeal.get(deal)!
}

function chooseBest(candidates: Hotel[]) {
  // Houses without a review count as 0 and come last, so they are chosen only when reviewed ones
  // do not fill the list.
  const ranked = candidates
    .map((hotel) => ({ hotel, score: reviewScoreOf(hotel) ?? 0 }))
    .sort((one, other) => other.score - one.score)
  const chosen: Hotel[] = []
  for (const { hotel } of ranked) {
    // Counts only hotels already chosen, so the better reviewed ones of a city get its places. A
    // hotel without pictures takes up none.
    const hasRoom = chosen.filter(({ city }) => city === hotel.city).length < hotelsPerCity
    if (hasRoom && houseFactsOf(hotel).pictures.length) chosen.push(hotel)
    if (chosen.length === hotelsPerType) break
  }
  return chosen
}
