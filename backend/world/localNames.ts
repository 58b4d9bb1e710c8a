/*
 * Invents names, streets, postcodes and phone numbers that sound right for a place. Proper names
 * are made by joining each beginning of a tongue to each of its endings, and this list is built
 * once per tongue and then shared by houses and streets. House names are dealt out in a shuffled
 * order without repeating, while the other functions draw afresh at each call and may repeat
 * themselves. All chance comes from the Random that is passed in, so the order of the calls
 * decides who gets what.
 */
import { type Random } from './random'

export type Tongue = keyof typeof tongues

/** How good a house is, told by its name. */
export type HouseRank = 'plain' | 'good' | 'grand'

interface NameParts {
  /** Beginnings and endings make proper names that belong to nobody. */
  beginnings: string
  /**
   * Parts are separated by exactly one space. A second space would give an empty part, and with it
   * names that are only a beginning or only an ending.
   */
  endings: string
  /**
   * The place in the list matters: the first template serves until all proper names are used, then
   * the second. A template should stand only once in a tongue, or two rounds could give the same
   * name. Ranks with lists of different lengths would run out at different times.
   */
  houses: Record<HouseRank, string[]>
}

/**
 * With satisfies the entries are checked but their keys stay known, so Tongue is the exact list of
 * tongues. A plain Record<string, NameParts> as its type would turn Tongue into any string.
 */
const tongues = {
  german: {
    beginnings:
      'Arvel Borkel Dremm Elgrau Gralk Ilmel Jorn Korbel Lorm Marvel Nolder Orven Prell Quarm Selmer Tarvel Ulmen Wolmer Zirnel',
    endings: 'au bach bruck hausen hofen lohe moos rain reuth see tann wang',
    houses: {
      plain: ['Pension {name}', 'Gasthof {name}', 'Jugendhotel {name}'],
      good: ['Hotel {name}', 'Stadthotel {name}', 'Hotel Garni {name}'],
      grand: ['Grand Hotel {name}', 'Parkhotel {name}', 'Schlosshotel {name}'],
    },
  },
  italian: {
    beginnings:
      'Alver Bermon Calvor Dorsen Elvar Falmor Gherv Istran Lorven Mardel Nervol Orsal Pelvar Quinter Rovel Salvor Tervan Ulmer Valdor Zorven Brenval Corvel Fermal Grinvel Larven Morvel',
    endings:
      'ina ella ento ossa ara ono icchio ese iano etta olo ana esco ura ante erna isio uccio anza igo onda ista avia eno',
    houses: {
      plain: ['Albergo {name}', 'Pensione {name}', 'Locanda {name}', 'Ostello {name}'],
      good: ['Hotel {name}', 'Residenza {name}', 'Corte {name}', 'Palazzetto {name}'],
      grand: ['Grand Hotel {name}', 'Palazzo {name}', 'Villa {name}', 'Suites {name}'],
    },
  },
  french: {
    beginnings:
      'Arvill Belmor Chanver Dorval Esterv Floriv Gravell Jolver Lormel Montver Norvill Orvel Pervill Sauvel Tremel Valmer',
    endings: 'anne ard aux ay ence euil ette ières igny oise on ou',
    houses: {
      plain: ['Auberge {name}', 'Pension {name}', 'Relais {name}'],
      good: ['Hôtel {name}', 'Résidence {name}', 'Hôtel du Parc {name}'],
      grand: ['Grand Hôtel {name}', 'Château {name}', 'Palais {name}'],
    },
  },
  spanish: {
    beginnings:
      'Alvert Belorm Calvent Dormar Estrav Florvend Gorvent Jarmel Lorvent Marvent Norvet Olvant Pervent Solvert Torvel Valvert',
    endings: 'ada ales anca edo eja era ona oso ucho uela illo anes',
    houses: {
      plain: ['Hostal {name}', 'Pensión {name}', 'Posada {name}'],
      good: ['Hotel {name}', 'Casa {name}', 'Apartamentos {name}'],
      grand: ['Gran Hotel {name}', 'Palacio {name}', 'Hacienda {name}'],
    },
  },
  portuguese: {
    beginnings:
      'Alvend Belmant Carvond Dorvel Estorv Ferment Gondav Lourm Marvond Novert Olvend Penalv Sorvel Tondev Valmond',
    endings: 'eira inho al ães ela oso ura ande im oa edo ais',
    houses: {
      plain: ['Pensão {name}', 'Pousada {name}', 'Casa {name}'],
      good: ['Hotel {name}', 'Residencial {name}', 'Solar {name}'],
      grand: ['Grande Hotel {name}', 'Palácio {name}', 'Quinta {name}'],
    },
  },
  english: {
    beginnings:
      'Alder Brann Calver Dunmor Elver Farrow Garl Harmer Inver Kelmar Larkel Merrow Norvel Orrin Pelham Quill Rowant Selwick Tarrow Wender',
    endings: 'by combe dale ford gate ham holt leigh mere stoke thorpe wick',
    houses: {
      plain: ['{name} Inn', '{name} Lodge', '{name} Guest House'],
      good: ['{name} Hotel', 'The {name}', '{name} House'],
      grand: ['The {name} Grand', '{name} Palace', '{name} Manor'],
    },
  },
  dutch: {
    beginnings: 'Arkel Boter Dorre Elzen Gravel Hoorne Kelder Lomme Meerle Noorde Olmer Riette',
    endings: 'aar berg dam donk horst hoven meer sluis veen wijk',
    houses: {
      plain: ['Herberg {name}', 'Pension {name}'],
      good: ['Hotel {name}', 'Logement {name}'],
      grand: ['Grand Hotel {name}', 'Landgoed {name}'],
    },
  },
  nordic: {
    beginnings:
      'Arnel Bjelk Dalv Elvar Fjorn Gralv Hjelm Kvarn Lindvar Marsk Norv Oskel Ravn Skarv Torvald Ulvar',
    endings: 'bakken dal en fors holm lund nes strand torp vik',
    houses: {
      plain: ['Vandrarhem {name}', 'Pensjonat {name}'],
      good: ['Hotel {name}', 'Hotell {name}'],
      grand: ['Grand Hotel {name}', 'Villa {name}'],
    },
  },
  slavic: {
    beginnings:
      'Bervan Chorval Dalmir Dravol Gorvan Jasmor Korvin Lubran Morvan Nedvar Orlov Plavn Radvan Slavn Travn Velmir Zelvan',
    endings: 'ec ica ina ice nik ov ovo sko ska any',
    houses: {
      plain: ['Penzion {name}', 'Hostel {name}'],
      good: ['Hotel {name}', 'Residence {name}'],
      grand: ['Grand Hotel {name}', 'Palace {name}'],
    },
  },
  greek: {
    beginnings:
      'Alkan Dorath Elinor Galath Ithron Kalyr Lemnar Myrath Neroth Pelorith Thalor Zephyr',
    endings: 'a adia andra eia essa ia issos onia os ys',
    houses: {
      plain: ['Pension {name}', 'Studios {name}'],
      good: ['Hotel {name}', '{name} Beach Hotel'],
      grand: ['{name} Palace', '{name} Resort'],
    },
  },
  eastern: {
    beginnings: 'Aydar Barzan Derman Farhal Ghazel Jamrah Karvan Lalev Marzan Nazrah Qamrel Zarim',
    endings: 'a abad ah al an aya ir iye oun ut',
    houses: {
      plain: ['Pension {name}', '{name} Inn'],
      good: ['Hotel {name}', '{name} Suites'],
      grand: ['{name} Palace', '{name} Grand Resort'],
    },
  },
  asian: {
    beginnings: 'Anvar Chanth Haruk Inaw Kamor Lanth Minaz Narat Orich Phanom Sakur Tanom',
    endings: 'a aburi ada ai ani awa en i oto uri',
    houses: {
      plain: ['{name} Guest House', '{name} Inn'],
      good: ['Hotel {name}', '{name} Garden Hotel'],
      grand: ['{name} Palace', '{name} Bay Resort'],
    },
  },
} satisfies Record<string, NameParts>

/** Gives one house after the other its name; no two in a tongue are called the same. */
export function createHouseNames(tongue: Tongue, random: Random): (rank: HouseRank) => string {
  // Shuffled once for each generator. Names are unique only within the function returned here: a
  // second generator for the same tongue starts again from its own beginning.
  const properNames = random.shuffle(properNamesOf(tongue))
  // Counts the houses of all ranks together, so a proper name is not used again in another rank
  // before the round is over.
  let given = 0
  return (rank) => {
    const houses: string[] = tongues[tongue].houses[rank]
    // Dutch has 12 beginnings and 10 endings, so 120 proper names. Houses 1 to 120 get the first
    // template of their rank and 121 to 240 the second; the next one finds no template and throws.
    const round = Math.floor(given / properNames.length)
    const house = houses[round]
    if (!house) throw new Error(`The ${tongue} names for houses are used up.`)
    const name = properNames[given % properNames.length]!
    given++
    return house.replace('{name}', name)
  }
}

/** The pattern names the {name} of the street and the {number} of the house. */
export function inventStreet(pattern: string, tongue: Tongue, random: Random): string {
  // Both values are drawn before the pattern is looked at, so a pattern without {number} still
  // uses up a draw. Only the first of each placeholder is filled.
  return pattern
    .replace('{name}', random.pick(properNamesOf(tongue)))
    .replace('{number}', String(random.whole(1, 120)))
}

export function inventPostcode(pattern: string, random: Random): string {
  // Each # becomes a digit and each @ a letter. The replacements are functions so that every sign
  // gets its own draw; a plain string would repeat one value. All digits are drawn before the
  // first letter, wherever they stand in the pattern.
  return pattern
    .replace(/#/g, () => String(random.whole(0, 9)))
    .replace(/@/g, () => random.pick([...'ABDEFHJLNPRSTW']))
}

/**
 * Numbers that are reserved for stories, so that nobody is called by mistake. Most countries have
 * reserved none: their hotels answer through a desk in London.
 */
export function inventPhoneNumber(iso2: string, random: Random): string {
  // A country without an entry below gets the London pattern, whose three open digits allow 1000
  // numbers, so different hotels can share one.
  const pattern = reservedNumbers[iso2] ?? '+44 20 7946 0###'
  return pattern.replace(/#/g, () => String(random.whole(0, 9)))
}

/**
 * Only the # signs are replaced, and the digits written out have to stay as they are to keep a
 * number within its reserved range. Partial makes the type admit that a country may be missing.
 */
const reservedNumbers: Partial<Record<string, string>> = {
  DE: '+49 30 23125 ###',
  FR: '+33 1 99 00 ## ##',
  GB: '+44 20 7946 0###',
  US: '+1 212 555 01##',
  CA: '+1 416 555 01##',
  AU: '+61 2 5550 ####',
}

/**
 * Filled by properNamesOf on the first use of a tongue and kept as long as the module is loaded.
 */
const properNames = new Map<Tongue, string[]>()

function properNamesOf(tongue: Tongue) {
  let names = properNames.get(tongue)
  if (!names) {
    const { beginnings, endings } = tongues[tongue]
    // All endings of the first beginning come first: Arvelau, Arvelbach and so on. A new part
    // shifts the places and so changes which names the same random draws lead to.
    names = beginnings
      .split(' ')
      .flatMap((beginning) => endings.split(' ').map((ending) => beginning + ending))
    properNames.set(tongue, names)
  }
  // Every caller gets the same array, so sorting or changing it in place would affect the later
  // ones.
  return names
}
