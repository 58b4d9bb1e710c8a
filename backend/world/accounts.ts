import { type OneTimeCode, randomText } from './sessions'
import { type User } from './users'
import { type World } from './world'

/** Neither the case of an address nor blanks around it matter. */
export function findAccount({ users }: World, email: string) {
  return users.find((user) => user.email === plain(email))
}

export function createAccount({ users }: World, email: string, password: string) {
  const user: User = {
    customerNumber: Math.max(...users.map(({ customerNumber }) => customerNumber)) + 1,
    email: plain(email),
    password,
    token: randomText(),
    locale: 'EN_US',
    currency: 'EUR',
    gender: 'MALE',
    firstName: '',
    lastName: '',
    street: '',
    postcode: '',
    city: 'Graz',
    country: 'AT',
    phone: '',
    isMarketer: false,
    hasCashbackConnection: false,
    source: 'INTERNAL',
    isBetaTester: false,
    travels: 'never',
  }
  users.push(user)
  return user
}

export function isStrongPassword(password: string) {
  return password.length >= 8 && /\p{L}/u.test(password) && /\d/.test(password)
}

export function issueCode(world: World, purpose: OneTimeCode['purpose'], user: User) {
  const code = randomText()
  world.oneTimeCodes.set(code, { purpose, user })
  return code
}

export function userOfCode(world: World, purpose: OneTimeCode['purpose'], code: string) {
  const issued = world.oneTimeCodes.get(code)
  return issued?.purpose === purpose ? issued.user : undefined
}

/** The code of a sign-on after which the programme wants a login at its own site first. */
export const loginNeededCode = 'login-needed'

const plain = (email: string) => email.trim().toLowerCase()
