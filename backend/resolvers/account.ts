/*
 * Answers sign-in, registration, password, address and profile settings. The operations under
 * `user` work without a known user: they find or create one in the world and, on success, may open
 * a session whose token goes back to the client. Those under `auth` receive the user with the
 * request and change that object in place. Expected failures come back as a status or as `success:
 * false`, not as thrown errors.
 */
import { type Answers } from '../joinAnswers'
import { type Request } from '../request'
import {
  createAccount,
  findAccount,
  issueCode,
  isStrongPassword,
  loginNeededCode,
  userOfCode,
} from '../world/accounts'
import { countries } from '../world/places/countries'
import { isCurrency } from '../world/prices'
import { type PrimaryAddress } from '../world/users'

interface Credentials {
  email: string
  password: string
}

type AddressInput = Omit<PrimaryAddress, 'countryId' | 'createdAt' | 'modifiedAt'> & {
  countryId?: number | string
}

export const accountAnswers = {
  validateUserEmail: ({ email }: { email: string }, { world }: Request) => ({
    emailExists: findAccount(world, email) !== undefined,
  }),

  user: {
    login({ input }: { input: Credentials }, { world }) {
      const user = findAccount(world, input.email)
      // An unknown address and a wrong password give the same status, so this answer does not tell
      // which of them was wrong.
      return user?.password === input.password
        ? { status: 'OK', token: world.openSession(user) }
        : { status: 'INVALID_PASSWORD_OR_EMAIL' }
    },

    registerUser({ input }: { input: Credentials }, { world, pricing, appAddress }) {
      if (findAccount(world, input.email)) return { status: 'EMAIL_ALREADY_EXISTS' }
      // Such an address lets the registration fail before an account, a mail or a session exists.
      if (input.email.startsWith('outage@')) return { status: 'UNKNOWN_ERROR' }
      const user = createAccount(world, input.email, input.password)
      // The new profile starts with the currency in which the visitor was already seeing prices.
      user.currency = pricing.currency
      const link = `${appAddress}/en/registrationConfirmation`
      world.sendMail({ to: user.email, subject: 'Confirm your address', link })
      return { status: 'OK', token: world.openSession(user) }
    },

    resetPasswordRequest({ input }: { input: { email: string } }, { world, pageAt }) {
      const user = findAccount(world, input.email)
      if (!user) return 'UNKNOWN_EMAIL'
      const link = pageAt(`new-password/${issueCode(world, 'new password', user)}`)
      world.sendMail({ to: user.email, subject: 'Choose a new password', link })
      return 'OK'
    },

    processCashbackSSO({ input: { code } }: { input: { code: string } }, { world }) {
      // This one code stands for a missing login and is compared before any user is looked up.
      if (code === loginNeededCode) return { status: 'NEED_TO_REDIRECT_TO_REBATICA_LOGIN' }
      const user = userOfCode(world, 'sign-on', code)
      if (!user) return { status: 'CB_UNKNOWN_ERROR' }
      // The code is given up only once its user is known; a failed lookup returns earlier and
      // removes nothing.
      world.oneTimeCodes.delete(code)
      user.hasCashbackConnection = true
      return { status: 'OK', token: world.openSession(user) }
    },
  },

  auth: {
    upsertPrimaryUserAddress({ input }: { input: AddressInput }, { user }) {
      // Ids are compared as text, so 7 and "7" find the same country, and the country's own id is
      // what gets stored. Without an id nothing is found, which the next check lets pass.
      const countryId = countries.find(({ id }) => String(id) === String(input.countryId))?.id
      if (input.countryId !== undefined && !countryId) return refused('There is no such country.')
      // Counts the characters of every given value, the country id included: 60 pass, 61 are
      // refused.
      if (Object.values(input).some((value) => String(value).length > 60))
        return refused('Too long.')
      const modifiedAt = new Date().toISOString()
      const createdAt = user.primaryAddress?.createdAt ?? modifiedAt
      // Replaces the address as a whole, so a field that the input leaves out is not kept from the
      // old one. Only the moment of creation is carried over; for a first address it equals the
      // moment of change.
      user.primaryAddress = { ...input, countryId, createdAt, modifiedAt }
      return { success: true }
    },

    changePassword(input: { currentPassword: string; newPassword: string }, { user }) {
      // The current password is checked first, so a wrong one is reported even when the new one is
      // too weak as well.
      if (input.currentPassword !== user.password) return 'INVALID_CURRENT_PASSWORD'
      if (!isStrongPassword(input.newPassword)) return 'INVALID_NEW_PASSWORD'
      user.password = input.newPassword
      return 'OK'
    },

    setLocale({ locale }: { locale: string }, { user }) {
      user.locale = locale
      return { success: true }
    },

    setPreferredCurrency({ currency }: { currency: string }, { user }) {
      // KWD is refused here even if isCurrency accepts it.
      if (!isCurrency(currency) || currency === 'KWD') return refused('Not for profiles.')
      user.currency = currency
      return { success: true }
    },
  },
} satisfies Answers

const refused = (message: string) => ({ success: false, message })
