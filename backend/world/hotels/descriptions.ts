/*
 * Writes the texts about a house as HTML and names its type of accommodation. Hotel texts are put
 * together from sentences drawn by the house's id, while club properties have one fixed template
 * for each kind. The supplier's texts build on descriptionOf, the facts of the house and its basic
 * amenities, so they agree with what those functions give elsewhere.
 */
import { type Setting, settingOf } from '../places/setting'
import { createRandom } from '../random'
import { basicAmenitiesOf } from './amenities'
import { type ClubProperty } from './club'
import { type Hotel } from './hotels'
import { houseFactsOf } from './houseFacts'

type House = Hotel | ClubProperty

/** In HTML, as all texts here. */
export function descriptionOf(house: House): string {
  if ('kind' in house) return clubDescriptions[house.kind](house)
  // A new generator on each call, so supplierTextsOf repeats the very same description. Place,
  // rooms and morning are drawn in this order, and another order could change the texts.
  const random = createRandom(`${house.id} description`)
  const place = random.pick(places[settingOf(house.city)])
  const rooms = random.pick(house.stars >= 4 ? fineRooms : plainRooms)
  return `<p><strong>${house.name}</strong> lies ${place} ${house.city.name}. ${rooms}</p><p>${random.pick(mornings)}</p>`
}

/** What a hotel of the own inventory writes about itself; some write nothing. */
export function ownWordsOf(hotel: Hotel): string | undefined {
  const random = createRandom(`${hotel.id} own words`)
  // This draw comes before that of the year; about a quarter of the hotels end here. The source is
  // not looked at, so the choice of hotels lies with the caller.
  if (random.chance(0.25)) return undefined
  return (
    `<p>Dear guests, our family has looked after this house since ${random.whole(1921, 2004)}, and we still like nothing better than showing you our ${hotel.city.name}.</p>` +
    '<p>Tell us when you arrive, and we will have the key and a cup of something warm ready. <em>We look forward to you!</em></p>'
  )
}

/** Groups of paragraphs. The supplier begins with a heading of its own and the description again. */
export function supplierTextsOf(house: House): string[][] {
  // Club properties have the source VOYARO and so get an empty list too.
  if (house.source !== 'ZANTOR') return []
  const { checkinTime, checkoutTime } = houseFactsOf(house)
  // The same list that results are filtered by, so text and filter name the same amenities.
  const amenities = basicAmenitiesOf(house).map(({ name }) => `<li>${name}</li>`)
  return [
    ['hotel', descriptionOf(house)],
    [
      `<p><b>Arrival and departure</b><br/>Check-in from ${checkinTime}, check-out until ${checkoutTime}. Please bring a photo ID and the card that you paid with.</p>`,
    ],
    [
      `<p><b>In the house</b></p><ul>${amenities.join('')}</ul>`,
      '<p><b>Good to know</b><br/>Cots and extra beds are given on request. The hotel may ask for a deposit for extras.</p>',
    ],
  ]
}

/**
 * Goes by `kind` for the club and by words in the name for hotels. Capitals count, but part of a
 * word is enough: Herberge matches Herberg. A name that fits both patterns is a hostel, as that
 * test comes first.
 */
export function accommodationTypeOf(house: House): string {
  if ('kind' in house) return { VILLA: 'Villa', YACHT: 'Yacht', JET: 'Jet' }[house.kind]
  if (/Hostel|Hostal|Ostello|Herberg|Auberge/.test(house.name)) return 'Hostel'
  if (/Pension|Pensão|Panzió|Locanda|Guest House/.test(house.name)) return 'Guest house'
  return 'Hotel'
}

/**
 * Each phrase must end so that the name of the city can follow directly, as in "above the harbour
 * of Split".
 */
const places: Record<Setting, string[]> = {
  town: [
    'in a quiet street, a short walk from the centre of',
    'among the cafés and small shops of',
  ],
  seaside: ['a few steps from the water in', 'above the harbour of'],
  alpine: ['with the mountains at its back in', 'between the old town and the cable car of'],
  desert: ['around a shady courtyard in', 'behind high, cool walls in'],
  tropical: ['among palms near the beach of', 'in a lush garden at the edge of'],
}

/**
 * For four stars and more; 3.5 stars still get the plain rooms.
 */
const fineRooms = [
  'Its rooms are generous and calm, with fine linen, deep armchairs and bathrooms of natural stone.',
  'No two of its rooms are alike; all have high ceilings, large beds and windows that keep the day outside.',
]

const plainRooms = [
  'Its rooms are bright and simple, with good beds and all that a few days away need.',
  'The rooms were renewed not long ago, and each has a desk and plenty of daylight.',
]

const mornings = [
  'The day begins with fresh bread and strong coffee, and the reception knows where to spend the rest of it.',
  'Most sights can be reached on foot, and buses to the station and the airport stop around the corner.',
]

/**
 * The Record type demands a template for every kind, so a new kind does not compile without one.
 */
const clubDescriptions: Record<ClubProperty['kind'], (property: ClubProperty) => string> = {
  VILLA: ({ name, city, guests, rooms }) =>
    `<p>${name} stands on its own grounds above ${city.name}, out of sight of any neighbour. ${rooms} bedrooms, each with its own bath, take up to ${guests} guests.</p><p>The house is yours alone. A chef, a housekeeper and a concierge are there when you want them, and gone when you do not.</p>`,
  YACHT: ({ name, city, guests, rooms }) =>
    `<p>${name} sails from ${city.name} with up to ${guests} guests in ${rooms} cabins.</p><p>Her captain plans the route with you each morning, from bays that no road reaches to dinner in a harbour town.</p>`,
  // Leaves out `rooms`, which counts only for villas and yachts.
  JET: ({ name, city, guests }) =>
    `<p>The ${name} is based in ${city.name} and takes ${guests} passengers to any airport in Europe.</p><p>You arrive a quarter of an hour before take-off, and the timetable is your own.</p>`,
}
