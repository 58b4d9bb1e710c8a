/*
 * Defines what a user is and makes the sample users that each world starts with. The list is built
 * once, when the module loads: every entry goes through user(), which derives the login, session
 * token, phone and birth date from the first name and the customer number, and then applies what
 * is special about that person. createWorld clones the list and opens a session for each token, so
 * changes made in one world do not reach this list. First names must differ, since two equal ones
 * would share an e-mail address and a token, and the later session would replace the earlier.
 */
import { type ClubRole } from './hotels/club'
import { findCountry } from './places/countries'
import { type Currency } from './prices'

export interface User {
  /** The bookings of a user begin with this number. */
  customerNumber: number
  email: string
  password: string
  /** The session that is open when the backend starts. */
  token: string
  /** The language and the currency of the profile. Answers follow those of the request. */
  locale: string
  currency: Currency
  /** The personal details as the user keeps them. A new account has none. */
  primaryAddress?: PrimaryAddress
  /** From here to the phone: the customer of the sample bookings, whatever the profile says later. */
  gender: 'FEMALE' | 'MALE'
  /**
   * Free text such as 'Dr.', unlike the fixed codes in primaryAddress. In the sample users any
   * title given here becomes the code 'DR' there.
   */
  title?: string
  firstName: string
  lastName: string
  street: string
  postcode: string
  /** A city of the world: journeys start there. */
  city: string
  /**
   * A two-letter code such as 'AT'. primaryAddress holds the numeric id instead, which user() gets
   * from findCountry.
   */
  country: string
  phone: string
  clubRole?: ClubRole
  isMarketer: boolean
  hasCashbackConnection: boolean
  /** Where the account was created. */
  source: 'INTERNAL' | 'QN_CASHBACK'
  isBetaTester: boolean
  travels: 'never' | 'often' | 'all the time'
  /** What keeps the user from booking. */
  restriction?: 'blocked' | 'must join the cashback programme'
}

/**
 * Everything but the two timestamps may be missing, so readers need a fallback, as issueToken has
 * for the names.
 */
export interface PrimaryAddress {
  gender?: User['gender']
  title?: 'DR' | 'PROF' | 'PROF_DR'
  firstName?: string
  lastName?: string
  street?: string
  zip?: string
  city?: string
  countryId?: number
  telephone?: string
  birthDate?: string
  createdAt: string
  modifiedAt: string
}

/**
 * The order is street, postcode, city, country, as user() takes them apart. Without as const these
 * would be plain string arrays, which do not fit its parameter of exactly four strings.
 */
const graz = ['Ulmenrainweg 12', '8010', 'Graz', 'AT'] as const
const salzburg = ['Tarvelgasse 4', '5020', 'Salzburg', 'AT'] as const
const munich = ['Ilmelstraße 27', '80331', 'Munich', 'DE'] as const
const hamburg = ['Jornseestraße 8', '20095', 'Hamburg', 'DE'] as const
const london = ['14 Tarnwick Row', 'N1 7GU', 'London', 'GB'] as const
const zurich = ['Orvenweg 31', '8001', 'Zurich', 'CH'] as const

export const users: readonly User[] = [
  user(4101, 'FEMALE', 'Anna', 'Lindvarr', graz, {}),
  user(4102, 'MALE', 'Ben', 'Orvelin', munich, {
    hasCashbackConnection: true,
    source: 'QN_CASHBACK',
  }),
  user(4103, 'FEMALE', 'Clara', 'Marbrenn', hamburg, {
    hasCashbackConnection: true,
    source: 'QN_CASHBACK',
    isMarketer: true,
  }),
  user(4104, 'FEMALE', 'Dora', 'Talmeyr', salzburg, { clubRole: 'QO2_RISING_STAR' }),
  user(4105, 'MALE', 'Emil', 'Quarnholt', zurich, {
    clubRole: 'QO2_VIP',
    hasCashbackConnection: true,
    title: 'Dr.',
  }),
  user(4106, 'FEMALE', 'Fiona', 'Selwarth', munich, { clubRole: 'QO_EXECUTIVE' }),
  user(4107, 'MALE', 'Gregor', 'Brannsteiner', graz, { clubRole: 'QO_RISING_STAR' }),
  user(4108, 'FEMALE', 'Hanna', 'Velmorin', zurich, {
    clubRole: 'QO_VIP',
    hasCashbackConnection: true,
  }),
  user(4109, 'FEMALE', 'Ida', 'Norvang', hamburg, { isBetaTester: true }),
  user(4110, 'MALE', 'Jonas', 'Farrowitz', munich, {
    hasCashbackConnection: true,
    travels: 'all the time',
  }),
  user(4111, 'FEMALE', 'Karla', 'Zirnelau', salzburg, { travels: 'never' }),
  user(4112, 'MALE', 'Liam', 'Harrowmere', london, {
    hasCashbackConnection: true,
    source: 'QN_CASHBACK',
    isMarketer: true,
    currency: 'GBP',
    travels: 'never',
  }),
  user(4120, 'MALE', 'Tom', 'Halvenrick', hamburg, { travels: 'never', restriction: 'blocked' }),
  user(4121, 'FEMALE', 'Ulla', 'Brenmark', zurich, {
    travels: 'never',
    restriction: 'must join the cashback programme',
  }),
]

/**
 * Spreading kind last lets it override any default: 'GBP' replaces 'EUR' for one user. It does not
 * reach into primaryAddress, which is built from the other arguments and, for the title, from
 * kind.
 */
function user(
  customerNumber: number,
  gender: User['gender'],
  firstName: string,
  lastName: string,
  [street, postcode, city, country]: readonly [string, string, string, string],
  kind: Partial<User>,
): User {
  const name = firstName.toLowerCase()
  // Number 4101 leaves 101 as the last digits. The prefix is the same for everyone, whatever the
  // country.
  const phone = `+49 30 23125 ${customerNumber % 1000}`
  // Spreads the birth dates: 4101 gives 1, hence the year 1990 and day 05, and 4121 gives 21,
  // hence 1950 and day 25. The last two digits must stay at 27 or below, or the day would pass the
  // end of March.
  const place = customerNumber % 100
  return {
    customerNumber,
    email: `${name}@voyaro.example`,
    password: `${name}-travels`,
    token: `session-of-${name}`,
    locale: 'EN_US',
    currency: 'EUR',
    primaryAddress: {
      gender,
      title: kind.title ? 'DR' : undefined,
      firstName,
      lastName,
      street,
      zip: postcode,
      city,
      countryId: findCountry(country).id,
      telephone: phone.replaceAll(' ', ''),
      birthDate: `${1992 - 2 * place}-03-${String(place + 4).padStart(2, '0')}`,
      createdAt: '2021-05-17T09:30:00Z',
      modifiedAt: '2023-02-06T18:12:00Z',
    },
    gender,
    firstName,
    lastName,
    street,
    postcode,
    city,
    country,
    phone,
    isMarketer: false,
    hasCashbackConnection: false,
    source: 'INTERNAL',
    isBetaTester: false,
    travels: 'often',
    ...kind,
  }
}
