/*
 * Holds a table of countries with their cities and turns it into one flat list when the module
 * loads. What a country's cities share, such as the time zone and the way an address is written,
 * stands once at the head of its row and is linked from each of its cities. Ids are counted along
 * the finished list, so the order of the table matters. A map built from the same list then serves
 * the lookup by name, which throws for an unknown one.
 */
import { type Tongue } from './tongues'

/**
 * Built from the table below when the module loads. Two lookups of one name give the same object,
 * so cities can be compared by identity.
 */
export interface City {
  /**
   * Counted from the position in the table: Vienna is 801 and Berlin, after four Austrian cities,
   * is 805. A city inserted further up shifts the ids of all that follow.
   */
  id: number
  /**
   * Serves as the key of findCity, so it has to be unique in the whole table and not just within
   * its country.
   */
  name: string
  /**
   * The same object for all cities of a row, not a copy: a change made through one city would show
   * in the others.
   */
  land: Land
  /**
   * In degrees, negative south of the equator, as for Sydney with -33.8688.
   */
  latitude: number
  /**
   * In degrees, negative west of Greenwich, as for New York with -74.006.
   */
  longitude: number
  /** The code of its airport. */
  airport: string
  /** What its postcodes look like: # stands for a digit and @ for a letter. */
  postcode?: string
  /** The side on which the sea lies: nobody builds a hotel there. */
  sea?: Sea
}

/**
 * A city has one side at most. Without any, it is treated as having no sea.
 */
export type Sea = 'north' | 'east' | 'south' | 'west'

/** What the cities of one country have in common. */
interface Land {
  /**
   * Also the key by which places are grouped into countries and by which a reserved phone number
   * is looked up: DE has a pattern of its own, AT falls back to the one for London.
   */
  iso2: string
  /**
   * An IANA name. It holds for the whole row, so Miami and Boston share the zone of New York.
   */
  timeZone: string
  /**
   * Chooses the words that are put in for {root} and {name} when a street is invented, so it has
   * to suit the ending in the street pattern.
   */
  tongue: Tongue
  /** How an address is written: with the {name} of the street, or its {root} alone, and a {number}. */
  street: string
  /** What a night costs there, compared with the average. */
  priceLevel: number
}

/**
 * Latitude comes before longitude here, the reverse of the outlines of regions. Swapping them
 * would still compile, as both are numbers. The postcode can't be left out, just set to undefined,
 * because the sea follows it: Dubai has no postcode but a sea in the west.
 */
type CityEntry = [
  name: string,
  latitude: number,
  longitude: number,
  airport: string,
  postcode: string | undefined,
  sea?: Sea,
]

/**
 * A row is one country followed by its cities. In a postcode, characters other than # and @ stay
 * as they are: Salzburg's 502# becomes 5020 to 5029, while Zagreb's 10000 is the same for each
 * address. New cities are best added at the very end of the table if the existing ids are to stay.
 */
const lands: [land: Land, ...cities: CityEntry[]][] = [
  [
    land('AT', 'Europe/Vienna', 'german', '{root}gasse {number}', 1.1),
    ['Vienna', 48.2082, 16.3738, 'VIE', '10#0'],
    ['Salzburg', 47.8095, 13.055, 'SZG', '502#'],
    ['Graz', 47.0707, 15.4395, 'GRZ', '801#'],
    ['Innsbruck', 47.2692, 11.4041, 'INN', '602#'],
  ],
  [
    land('DE', 'Europe/Berlin', 'german', '{root}straße {number}', 1),
    ['Berlin', 52.52, 13.405, 'BER', '101##'],
    ['Munich', 48.1351, 11.582, 'MUC', '8033#'],
    ['Hamburg', 53.5511, 9.9937, 'HAM', '200##'],
    ['Cologne', 50.9375, 6.9603, 'CGN', '506##'],
    ['Dresden', 51.0504, 13.7373, 'DRS', '010##'],
  ],
  [
    land('CH', 'Europe/Zurich', 'german', '{root}weg {number}', 1.6),
    ['Zurich', 47.3769, 8.5417, 'ZRH', '800#'],
    ['Basel', 47.5596, 7.5886, 'BSL', '405#'],
  ],
  [
    land('IT', 'Europe/Rome', 'italian', 'Via {name} {number}', 1),
    ['Rome', 41.9028, 12.4964, 'FCO', '001##'],
    ['Venice', 45.4408, 12.3155, 'VCE', '301##'],
    ['Florence', 43.7696, 11.2558, 'FLR', '501##'],
    ['Milan', 45.4642, 9.19, 'MXP', '201##'],
    ['Naples', 40.8518, 14.2681, 'NAP', '801##', 'south'],
    ['Palermo', 38.1157, 13.3615, 'PMO', '901##', 'north'],
  ],
  [
    land('FR', 'Europe/Paris', 'french', '{number} rue de {name}', 1.15),
    ['Paris', 48.8566, 2.3522, 'CDG', '750##'],
    ['Nice', 43.7102, 7.262, 'NCE', '06#00', 'south'],
    ['Lyon', 45.764, 4.8357, 'LYS', '6900#'],
    ['Marseille', 43.2965, 5.3698, 'MRS', '1300#', 'west'],
  ],
  [
    land('ES', 'Europe/Madrid', 'spanish', 'Calle {name} {number}', 0.9),
    ['Barcelona', 41.3874, 2.1686, 'BCN', '080##', 'east'],
    ['Madrid', 40.4168, -3.7038, 'MAD', '280##'],
    ['Seville', 37.3891, -5.9845, 'SVQ', '410##'],
    ['Palma', 39.5696, 2.6502, 'PMI', '070##', 'south'],
    ['Valencia', 39.4699, -0.3763, 'VLC', '460##'],
  ],
  [
    land('PT', 'Europe/Lisbon', 'portuguese', 'Rua {name} {number}', 0.8),
    ['Lisbon', 38.7223, -9.1393, 'LIS', '1#00-###', 'south'],
    ['Porto', 41.1579, -8.6291, 'OPO', '40##-###'],
    ['Funchal', 32.6669, -16.9241, 'FNC', '90##-###', 'south'],
  ],
  [
    land('GB', 'Europe/London', 'english', '{number} {name} Street', 1.5),
    ['London', 51.5074, -0.1278, 'LHR', 'WC1 #@@'],
    ['Edinburgh', 55.9533, -3.1883, 'EDI', 'EH1 #@@'],
    ['Manchester', 53.4808, -2.2426, 'MAN', 'M1 #@@'],
  ],
  [
    land('IE', 'Europe/Dublin', 'english', '{number} {name} Road', 1.2),
    ['Dublin', 53.3498, -6.2603, 'DUB', 'D02 @###'],
    ['Cork', 51.8985, -8.4756, 'ORK', 'T12 @###'],
  ],
  [
    land('NL', 'Europe/Amsterdam', 'dutch', '{root}gracht {number}', 1.2),
    ['Amsterdam', 52.3676, 4.9041, 'AMS', '10## @@'],
    ['Rotterdam', 51.9244, 4.4777, 'RTM', '30## @@'],
  ],
  [
    land('BE', 'Europe/Brussels', 'french', 'Rue de {name} {number}', 1),
    ['Brussels', 50.8503, 4.3517, 'BRU', '10#0'],
  ],
  [
    land('DK', 'Europe/Copenhagen', 'scandinavian', '{root}gade {number}', 1.3),
    ['Copenhagen', 55.6761, 12.5683, 'CPH', '1###'],
  ],
  [
    land('NO', 'Europe/Oslo', 'scandinavian', '{root}gata {number}', 1.3),
    ['Oslo', 59.9139, 10.7522, 'OSL', '01##', 'south'],
    ['Bergen', 60.3913, 5.3221, 'BGO', '50##', 'west'],
  ],
  [
    land('SE', 'Europe/Stockholm', 'scandinavian', '{root}gatan {number}', 1.1),
    ['Stockholm', 59.3293, 18.0686, 'ARN', '11# ##'],
    ['Gothenburg', 57.7089, 11.9746, 'GOT', '41# ##'],
  ],
  [
    land('FI', 'Europe/Helsinki', 'finnish', '{name}nkatu {number}', 1.1),
    ['Helsinki', 60.1699, 24.9384, 'HEL', '001#0', 'south'],
  ],
  [
    land('PL', 'Europe/Warsaw', 'slavic', 'ul. {root}ska {number}', 0.65),
    ['Warsaw', 52.2297, 21.0122, 'WAW', '00-###'],
    ['Krakow', 50.0647, 19.945, 'KRK', '31-###'],
    ['Gdansk', 54.352, 18.6466, 'GDN', '80-###'],
  ],
  [
    land('CZ', 'Europe/Prague', 'slavic', '{root}ská {number}', 0.75),
    ['Prague', 50.0755, 14.4378, 'PRG', '110 0#'],
    ['Brno', 49.1951, 16.6068, 'BRQ', '602 0#'],
  ],
  [
    land('HU', 'Europe/Budapest', 'hungarian', '{name} utca {number}.', 0.7),
    ['Budapest', 47.4979, 19.0402, 'BUD', '10##'],
  ],
  [
    land('SI', 'Europe/Ljubljana', 'slavic', '{root}ska cesta {number}', 0.85),
    ['Ljubljana', 46.0569, 14.5058, 'LJU', '1000'],
  ],
  [
    land('HR', 'Europe/Zagreb', 'slavic', '{root}ska ulica {number}', 0.9),
    ['Dubrovnik', 42.6507, 18.0944, 'DBV', '20000', 'south'],
    ['Split', 43.5081, 16.4402, 'SPU', '21000', 'south'],
    ['Zagreb', 45.815, 15.9819, 'ZAG', '10000'],
  ],
  [
    land('MK', 'Europe/Skopje', 'slavic', 'ul. {root}ska {number}', 0.5),
    ['Skopje', 41.9973, 21.428, 'SKP', '1000'],
    ['Ohrid', 41.1231, 20.8016, 'OHD', '6000', 'south'],
  ],
  [
    land('GR', 'Europe/Athens', 'greek', '{name} {number}', 0.85),
    ['Athens', 37.9838, 23.7275, 'ATH', '105 ##'],
    ['Heraklion', 35.3387, 25.1442, 'HER', '712 ##', 'north'],
    ['Thessaloniki', 40.6401, 22.9444, 'SKG', '546 ##', 'west'],
  ],
  [
    land('TR', 'Europe/Istanbul', 'turkish', '{name} Caddesi No: {number}', 0.6),
    ['Istanbul', 41.0082, 28.9784, 'IST', '344##', 'south'],
    ['Antalya', 36.8969, 30.7133, 'AYT', '071##', 'south'],
  ],
  [
    land('AE', 'Asia/Dubai', 'arabic', '{number} {name} Street', 1.2),
    ['Dubai', 25.2048, 55.2708, 'DXB', undefined, 'west'],
    ['Abu Dhabi', 24.4539, 54.3773, 'AUH', undefined, 'north'],
  ],
  [
    land('MA', 'Africa/Casablanca', 'arabic', '{number} rue {name}', 0.6),
    ['Marrakesh', 31.6295, -7.9811, 'RAK', '400#0'],
  ],
  [
    land('TH', 'Asia/Bangkok', 'thai', '{number} {name} Road', 0.5),
    ['Bangkok', 13.7563, 100.5018, 'BKK', '10#00'],
    ['Phuket', 7.8804, 98.3923, 'HKT', '83##0', 'east'],
  ],
  [
    land('SG', 'Asia/Singapore', 'english', '{number} {name} Road', 1.4),
    ['Singapore', 1.2903, 103.8519, 'SIN', '2#####'],
  ],
  [
    land('JP', 'Asia/Tokyo', 'japanese', '{number} {name}-dori', 1),
    ['Tokyo', 35.6812, 139.7671, 'HND', '10#-00##'],
    ['Kyoto', 35.0116, 135.7681, 'UKY', '60#-8###'],
  ],
  [
    land('US', 'America/New_York', 'english', '{number} {name} Avenue', 2),
    ['New York', 40.7128, -74.006, 'JFK', '100##'],
    ['Miami', 25.7617, -80.1918, 'MIA', '331##', 'east'],
    ['Boston', 42.3601, -71.0589, 'BOS', '021##', 'east'],
  ],
  [
    land('CA', 'America/Toronto', 'english', '{number} {name} Street', 1.1),
    ['Toronto', 43.6532, -79.3832, 'YYZ', 'M5@ #@#', 'south'],
    ['Montreal', 45.5019, -73.5674, 'YUL', 'H2@ #@#', 'east'],
  ],
  [
    land('BR', 'America/Sao_Paulo', 'portuguese', 'Rua {name}, {number}', 0.6),
    ['Rio de Janeiro', -22.9068, -43.1729, 'GIG', '20###-###', 'east'],
    ['São Paulo', -23.5505, -46.6333, 'GRU', '01###-###'],
    ['Salvador', -12.9777, -38.5016, 'SSA', '40###-###', 'west'],
  ],
  [
    land('MX', 'America/Cancun', 'spanish', 'Calle {name} {number}', 0.8),
    ['Cancún', 21.1619, -86.8515, 'CUN', '775##', 'east'],
  ],
  [
    land('ZA', 'Africa/Johannesburg', 'english', '{number} {name} Road', 0.7),
    ['Cape Town', -33.9249, 18.4241, 'CPT', '80##', 'north'],
  ],
  [
    land('AU', 'Australia/Sydney', 'english', '{number} {name} Street', 1.1),
    ['Sydney', -33.8688, 151.2093, 'SYD', '20##', 'north'],
    ['Melbourne', -37.8136, 144.9631, 'MEL', '30##'],
  ],
]

/**
 * Has to stand above the list, which reads it while the module loads.
 */
const firstId = 801

/**
 * Flattened first and numbered afterwards, so that the index runs on across countries. Numbering
 * within a row would give the first city of each country the same id.
 */
export const cities: readonly City[] = lands
  .flatMap(([land, ...entries]) => entries.map((entry) => ({ land, entry })))
  .map(({ land, entry: [name, latitude, longitude, airport, postcode, sea] }, index) => ({
    id: firstId + index,
    name,
    land,
    latitude,
    longitude,
    airport,
    postcode,
    sea,
  }))

/**
 * Were two cities to share a name, the later one would replace the earlier here, though both would
 * stay in the list.
 */
const byName = new Map(cities.map((city) => [city.name, city]))

/**
 * The name has to match exactly, with capitals and accents: Cancún is found, Cancun is not. Places
 * look up their cities while their module loads, so a misspelt name there stops the loading at
 * once instead of leaving a place without a city.
 */
export function findCity(name: string): City {
  const city = byName.get(name)
  if (!city) throw new Error(`There is no city ${name}.`)
  return city
}

/**
 * Keeps the head of a row on one line. It has to remain a function declaration: the table above
 * calls it before this point is reached, which a const would not allow.
 */
function land(
  iso2: string,
  timeZone: string,
  tongue: Tongue,
  street: string,
  priceLevel: number,
): Land {
  return { iso2, timeZone, tongue, street, priceLevel }
}
