import { type ClubRole } from './hotels/club'

export interface User {
  /** The bookings of a user begin with this number. */
  customerNumber: number
  email: string
  password: string
  /** The session that is open when the backend starts. */
  token: string
  gender: 'FEMALE' | 'MALE'
  title?: string
  firstName: string
  lastName: string
  street: string
  postcode: string
  /** A city of the world: journeys start there. */
  city: string
  country: string
  phone: string
  clubRole?: ClubRole
  isMarketer: boolean
  hasCashbackConnection: boolean
  /** Where the account was created. */
  source: 'INTERNAL' | 'QN_CASHBACK'
  isBetaTester: boolean
  travels: 'never' | 'often' | 'all the time'
}

const graz = ['Ulmenrainweg 12', '8010', 'Graz', 'AT'] as const
const salzburg = ['Tarvelgasse 4', '5020', 'Salzburg', 'AT'] as const
const munich = ['Ilmelstraße 27', '80331', 'Munich', 'DE'] as const
const hamburg = ['Jornseestraße 8', '20095', 'Hamburg', 'DE'] as const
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
]

function user(
  customerNumber: number,
  gender: User['gender'],
  firstName: string,
  lastName: string,
  [street, postcode, city, country]: readonly [string, string, string, string],
  kind: Partial<User>,
): User {
  const name = firstName.toLowerCase()
  return {
    customerNumber,
    email: `${name}@voyaro.example`,
    password: `${name}-travels`,
    token: `session-of-${name}`,
    gender,
    firstName,
    lastName,
    street,
    postcode,
    city,
    country,
    phone: `+49 30 23125 ${customerNumber % 1000}`,
    isMarketer: false,
    hasCashbackConnection: false,
    source: 'INTERNAL',
    isBetaTester: false,
    travels: 'often',
    ...kind,
  }
}
