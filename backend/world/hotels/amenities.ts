/*
 * Draws the amenities of a hotel or club property for three uses: a basic list, a short list of
 * the best and a list in groups. Each exported function chooses a table of entries and hands it to
 * chooseFor, which decides entry by entry. The decision hangs on the ids of amenity and house, not
 * on the order of draws. Entries used in several tables are shared constants, so their id and
 * share stay equal everywhere.
 */
import { settingOf } from '../places/setting'
import { createRandom } from '../random'
import { type ClubProperty } from './club'
import { type Hotel } from './hotels'

/**
 * Only club properties have a `kind`, and the functions here tell the two apart by it.
 */
type House = Hotel | ClubProperty

interface Amenity {
  id: number
  name: string
  iconName?: string
}

interface AmenityGroup extends Amenity {
  amenities: Amenity[]
}

/** `share` is the part of the three-star hotels that have it; better ones have it more often. */
type Entry = [id: number, name: string, iconName: string | undefined, share: number]

/** What results are filtered by; the same few things for every house. */
export function basicAmenitiesOf(house: House): Amenity[] {
  // Changes the shares of outdoor pool, beach access and skiing; the last two fall to 0 where the
  // setting does not suit them.
  const setting = settingOf(house.city)
  return chooseFor(house, [
    wifi,
    [2, 'Air conditioning', 'Klimaanlage', 0.6],
    restaurant,
    parking,
    spa,
    fitness,
    [7, 'Outdoor pool', 'Außenschwimmbecken', setting === 'town' ? 0.08 : 0.5],
    [8, 'Indoor pool', 'Hallenbad Haus', 0.12],
    pets,
    [10, 'Airport transfer', 'Transfer Flughafen', 0.35],
    [11, 'Accessible rooms', 'Barrierefreie Zimmer', 0.4],
    bicycles,
    [13, 'Business centre', 'Business-Bereich', 0.2],
    [14, "Kids' club", 'Kinder-Club', 0.08],
    [15, 'Beach access', 'Strandzugang', setting === 'seaside' || setting === 'tropical' ? 0.4 : 0],
    [16, 'Skiing', 'Skifahren', setting === 'alpine' ? 0.6 : 0],
  ])
}

/**
 * For hotels the table is in order of importance, as only the first six that the house has are
 * kept. Non-smoking rooms have share 1 but stand last, so they are cut when six others come before
 * them. Club lists are not cut.
 */
export function bestAmenitiesOf(house: House): Amenity[] {
  if ('kind' in house) return chooseFor(house, clubAmenities[house.kind])
  const best = [wifi, breakfast, reception, spa, parking, bar, familyRooms, nonSmoking]
  return chooseFor(house, best).slice(0, 6)
}

/**
 * Groups left without amenities are dropped, such as Wellness in a hotel with neither spa nor gym.
 */
export function amenityGroupsOf(house: House): AmenityGroup[] {
  return ('kind' in house ? clubGroups : hotelGroups)
    .map(([id, name, iconName, entries]) => ({
      id,
      name,
      iconName,
      amenities: chooseFor(house, entries),
    }))
    .filter(({ amenities }) => amenities.length > 0)
}

/** Each amenity has its own lot, so that all lists of a house agree. */
function chooseFor(house: House, entries: Entry[]): Amenity[] {
  // A factor on the shares: 1 at three stars, about 0.19 at one and 2.15 at five. A spa with share
  // 0.25 thus gets about 0.05 at one star and 0.54 at five. Share 1 skips the draw, or else a
  // one-star house could lose its Wi-Fi.
  const standard = 'kind' in house ? 2 : (house.stars / 3) ** 1.5
  return entries
    .filter(
      ([id, , , share]) =>
        share === 1 || createRandom(`${id} ${house.id}`).chance(share * standard),
    )
    .map(([id, name, iconName]) => ({ id, name, iconName }))
}

/**
 * The id is part of the seed in chooseFor, so a new id draws anew for every hotel unless the share
 * is 1.
 */
const wifi: Entry = [1, 'Free Wi-Fi', 'Wireless Internet', 1]
const restaurant: Entry = [3, 'Restaurant', 'Restaurant', 0.5]
const parking: Entry = [4, 'Parking', 'Parken', 0.5]
const spa: Entry = [5, 'Spa', 'Spa / Wellnessbereich', 0.25]
const fitness: Entry = [6, 'Gym', 'Fitness', 0.3]
const pets: Entry = [9, 'Pets allowed', 'Haustiere erlaubt', 0.3]
const bicycles: Entry = [12, 'Bicycle hire', 'Fahrradverleih', 0.25]
const breakfast: Entry = [21, 'Breakfast buffet', 'Frühstück vom Buffett', 0.9]
const reception: Entry = [22, '24-hour reception', 'Durchgehende Rezeption', 0.7]
const bar: Entry = [23, 'Lounge bar', 'Lounge/Bar', 0.6]
const familyRooms: Entry = [24, 'Family rooms', 'Familienzimmer', 0.6]
const nonSmoking: Entry = [25, 'Non-smoking rooms', 'Nichtraucherzimmer', 1]

/**
 * An entry without an icon; if no share is given, every house has it.
 */
const plain = (id: number, name: string, share = 1): Entry => [id, name, undefined, share]

type GroupEntry = [id: number, name: string, iconName: string, entries: Entry[]]

/**
 * Used for hotels and club properties alike. For the club the factor 2 lifts French from 0.4 to
 * 0.8.
 */
const languages: GroupEntry = [
  9,
  'Languages',
  'Sprachen',
  [plain(61, 'English'), plain(62, 'German', 0.6), plain(63, 'French', 0.4)],
]

const hotelGroups: GroupEntry[] = [
  [1, 'General', 'Ausstattung', [wifi, nonSmoking, plain(31, 'Lift', 0.8), familyRooms, pets]],
  [2, 'Food and drink', 'Verpflegung', [breakfast, restaurant, bar]],
  [3, 'Service', 'Service', [reception, plain(41, 'Luggage storage'), plain(42, 'Laundry', 0.5)]],
  [4, 'Wellness', 'Wellness', [spa, fitness]],
  [5, 'Getting around', 'Anfahrt', [parking, bicycles]],
  languages,
  [
    15,
    'Payment',
    'Zahlungsmethoden',
    [
      plain(229, 'Visa'),
      plain(208, 'Mastercard'),
      plain(193, 'Maestro', 0.7),
      plain(158, 'American Express', 0.5),
      plain(175, 'Diners Club', 0.25),
      plain(201, 'JCB', 0.15),
      plain(166, 'Cash', 0.9),
      plain(225, "Traveller's cheques", 0.15),
    ],
  ],
]

const chef: Entry = [71, 'Private chef', 'Verpflegung', 1]
const concierge: Entry = [72, 'Concierge', 'Service', 1]
const transfer: Entry = [73, 'Chauffeur on arrival', 'Anfahrt', 1]

/**
 * All shares are 1, so each property gets the full list of its kind without a draw.
 */
const clubAmenities: Record<ClubProperty['kind'], Entry[]> = {
  VILLA: [wifi, chef, concierge, transfer, [74, 'Garden', 'Garten', 1], [75, 'Sauna', 'Spa', 1]],
  YACHT: [wifi, chef, transfer, [76, 'Water sports', 'Freizeitaktivitäten', 1]],
  JET: [wifi, concierge, transfer, [77, 'Bar on board', 'Lounge/Bar', 1]],
}

const clubGroups: GroupEntry[] = [
  [3, 'Service', 'Service', [concierge, transfer, plain(78, 'Luggage service')]],
  languages,
]
