/** How good a house is, told by its name. */
export type HouseRank = 'plain' | 'good' | 'grand'

/**
 * The names come from the table below, so a new entry there widens this type by itself. That works
 * because the table is checked with satisfies: an annotation as Record<string, NameParts> would
 * turn this type into plain string, and a misspelt tongue would compile.
 */
export type Tongue = keyof typeof tongues

/**
 * Both word lists are single strings with exactly one space between the parts. They are split at
 * each space, so a doubled, leading or trailing one would produce an empty part: 'a  b' gives 'a',
 * '' and 'b'.
 */
interface NameParts {
  /** Beginnings and endings make proper names that sound at home and belong to nobody. */
  beginnings: string
  /**
   * Joined to a beginning as they stand, with no letter changed or dropped between them, so they
   * are written in lower case: 'Arvel' and 'au' make 'Arvelau'.
   */
  endings: string
  /**
   * Record demands a list for each rank, but not that it has entries. Keep at least one pattern in
   * each, since Random.pick throws on an empty list, and keep {name} in each pattern as the place
   * for the proper name.
   */
  houses: Record<HouseRank, string[]>
}

/**
 * The number of proper names is the product of the two lists: 19 beginnings and 12 endings give
 * 228 in German, while 10 and 6 give only 60 in Finnish. One more beginning therefore adds as many
 * names as there are endings.
 */
const tongues = {
  german: {
    beginnings:
      'Arvel Borkel Dremm Elgrau Gralk Ilmel Jorn Korbel Lorm Marvel Nolder Orven Prell Quarm Selmer Tarvel Ulmen Wolmer Zirnel',
    endings: 'au bach bruck hausen hofen lohe moos rain reuth see tann wang',
    houses: {
      plain: ['Pension {name}', 'Gasthof {name}'],
      good: ['Hotel {name}', 'Stadthotel {name}'],
      grand: ['Parkhotel {name}', 'Grand Hotel {name}'],
    },
  },
  italian: {
    beginnings:
      'Albor Belv Brunt Calv Corv Dalm Dorv Falc Galm Gavr Lerv Lorm Malv Marv Montr Novar Olm Palv Querc Rodv Salm Serv Tarv Torv Valm Verg',
    endings:
      'acci aldi ambra andri anelli ardi arini asco atti elli enghi eretta esi etti idoro igni inelli ioni isco olani ondi orsi osta ucci',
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
      plain: ['Auberge {name}', 'Relais {name}'],
      good: ['Hôtel {name}', 'Résidence {name}'],
      grand: ['Grand Hôtel {name}', 'Château {name}'],
    },
  },
  spanish: {
    beginnings:
      'Alvert Belorm Calvent Dormar Estrav Florvend Gorvent Jarmel Lorvent Marvent Norvet Olvant Pervent Solvert Torvel Valvert',
    endings: 'ada ales anca edo eja era ona oso uela illo anes',
    houses: {
      plain: ['Hostal {name}', 'Posada {name}'],
      good: ['Hotel {name}', 'Casa {name}'],
      grand: ['Gran Hotel {name}', 'Palacio {name}'],
    },
  },
  portuguese: {
    beginnings:
      'Alvend Belmant Carvond Dorvel Estorv Ferment Gondav Lourm Marvond Novert Olvend Penalv Sorvel Tondev Valmond',
    endings: 'eira inho al ães ela oso ura ande im oa edo ais',
    houses: {
      plain: ['Pensão {name}', 'Pousada {name}'],
      good: ['Hotel {name}', 'Solar {name}'],
      grand: ['Grande Hotel {name}', 'Palácio {name}'],
    },
  },
  english: {
    beginnings:
      'Alder Brann Calver Dunmor Elver Farrow Garl Harmer Inver Kelmar Larkel Merrow Norvel Orrin Pelham Quill Rowant Selwick Tarrow Wender',
    endings: 'by combe dale ford gate ham holt leigh mere stoke thorpe wick',
    houses: {
      plain: ['{name} Inn', '{name} Lodge'],
      good: ['{name} Hotel', 'The {name}'],
      grand: ['The {name} Grand', '{name} Manor'],
    },
  },
  dutch: {
    beginnings: 'Arkel Boter Dorre Elzen Gravel Hoorne Kelder Lomme Meerle Noorde Olmer Riette',
    endings: 'aar berg dam donk horst hoven meer sluis veen wijk',
    houses: {
      plain: ['Herberg {name}'],
      good: ['Hotel {name}'],
      grand: ['Grand Hotel {name}'],
    },
  },
  scandinavian: {
    beginnings:
      'Arnel Bjelk Dalv Elvar Fjorn Gralv Hjelm Kvarn Lindvar Marsk Norv Oskel Ravn Skarv Torvald Ulvar',
    endings: 'bakken dal en fors holm lund nes strand torp vik',
    houses: {
      plain: ['Hostel {name}'],
      good: ['Hotel {name}'],
      grand: ['Grand Hotel {name}'],
    },
  },
  finnish: {
    beginnings: 'Harv Kell Korv Lint Niem Orav Rauh Salv Tamv Vark',
    endings: 'ala ela io isto ola ula',
    houses: {
      plain: ['Matkakoti {name}'],
      good: ['Hotelli {name}'],
      grand: ['Grand Hotel {name}'],
    },
  },
  slavic: {
    beginnings:
      'Bervan Chorval Dalmir Dravol Gorvan Jasmor Korvin Lubran Morvan Nedvar Plavn Radvan Slavn Travn Velmir Zelvan',
    endings: 'ec ica ina ice nik ov ovo any',
    houses: {
      plain: ['Pension {name}', 'Hostel {name}'],
      good: ['Hotel {name}', 'Residence {name}'],
      grand: ['Grand Hotel {name}', 'Palace {name}'],
    },
  },
  hungarian: {
    beginnings: 'Bárdos Csertes Erdős Gerend Halmos Keszeg Lombos Meszes Szirmos Tarnas Varjas',
    endings: 'falva háza hegy kút liget vár völgy',
    houses: {
      plain: ['{name} Panzió'],
      good: ['Hotel {name}'],
      grand: ['Grand Hotel {name}'],
    },
  },
  greek: {
    beginnings:
      'Alkan Dorath Elinor Galath Ithron Kalyr Lemnar Myrath Neroth Pelorith Thalor Zephyr',
    endings: 'a adia andra eia essa ia issos onia os ys',
    houses: {
      plain: ['Pension {name}'],
      good: ['Hotel {name}'],
      grand: ['{name} Palace'],
    },
  },
  turkish: {
    beginnings: 'Akça Balı Çamlı Defne Gölce Güllü Kavak Kumlu Sazlı Zeytin',
    endings: 'bahçe bük dere kent köy pınar taş tepe yalı',
    houses: {
      plain: ['{name} Pansiyon'],
      good: ['{name} Hotel'],
      grand: ['{name} Palas'],
    },
  },
  arabic: {
    beginnings: 'Barz Farhal Ghazel Jamr Karv Marz Nazr Qamr Rimal Sahr Zarim',
    endings: 'ah an ar at een iya oun',
    houses: {
      plain: ['Dar {name}'],
      good: ['Hotel {name}'],
      grand: ['{name} Palace'],
    },
  },
  thai: {
    beginnings: 'Anong Chanth Kamol Lamph Narin Phanom Rattan Saran Sirin Wichian',
    endings: 'aburi anee apha arom asri awan',
    houses: {
      plain: ['{name} Guest House'],
      good: ['{name} Hotel'],
      grand: ['{name} Resort'],
    },
  },
  japanese: {
    beginnings: 'Aoi Hana Haru Ishi Kiku Matsu Mizu Natsu Sato Ume Yuki',
    endings: 'gaoka hama hara kawa mori saki zono',
    houses: {
      plain: ['{name} Guest House'],
      good: ['Hotel {name}'],
      grand: ['{name} Grand Hotel'],
    },
  },
} satisfies Record<string, NameParts>

/** Patterns for the names of such houses; {name} stands for the proper name. */
export function housePatternsOf(tongue: Tongue, rank: HouseRank): readonly string[] {
  // This is the table's own array, not a copy; only the readonly return type keeps callers from
  // changing it for everyone. The placeholder is still in it: 'english' and 'good' give '{name}
  // Hotel' and 'The {name}', for the caller to fill in.
  return tongues[tongue].houses[rank]
}

/**
 * Splits the string anew on each call and keeps nothing, so each caller has an array of its own,
 * in the order of the table.
 */
export function beginningsOf(tongue: Tongue): readonly string[] {
  return tongues[tongue].beginnings.split(' ')
}

/**
 * Filled one tongue at a time, when its names are first asked for. Entries need no expiry, because
 * the table they are made from does not change while the program runs, and there can be no more of
 * them than tongues.
 */
const properNames = new Map<Tongue, readonly string[]>()

/**
 * Joins each beginning with each ending and keeps the result for later calls. The order is fixed
 * by the table, which matters to a seeded choice: Random.pick chooses by index, so adding,
 * removing or moving a part can change which name a given seed finds.
 */
export function properNamesOf(tongue: Tongue): readonly string[] {
  let names = properNames.get(tongue)
  if (!names) {
    const endings = tongues[tongue].endings.split(' ')
    // All endings of one beginning stand together. With the 12 German endings, index 0 is
    // 'Arvelau', index 11 'Arvelwang' and index 13 'Borkelbach'.
    names = beginningsOf(tongue).flatMap((beginning) => endings.map((ending) => beginning + ending))
    properNames.set(tongue, names)
  }
  // Later calls get this same array. Sorting or changing it in place would change the names for
  // all who ask afterwards, so copy it first.
  return names
}
