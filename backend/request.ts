import { isAnswered } from './appVersions'
import { refusal } from './refusal'
import { createPricing, defaultCurrency, isCurrency, type Pricing } from './world/prices'
import { type User } from './world/users'
import { type World } from './world/world'

/** Who asks, and in which language and currency. */
export interface Request {
  world: World
  /** Nobody when the request came without a session. */
  user?: User
  language: string
  pricing: Pricing
  countryName(iso2: string): string
  /** The address of a picture for its path. */
  pictureAt(path: string): string
  /** The address of an outside page for its path, which begins with its area: `sign-on/start`. */
  pageAt(path: string): string
  /** Where links open the app: the page that asks, or the public site for a phone. */
  appAddress: string
}

export type UserRequest = Request & { user: User }

export type Headers = Record<string, string | string[] | undefined>

/** Refuses apps that are too old and sessions that have ended, whatever they ask for. */
export function readRequest(headers: Headers, world: World, pictureAddress?: string): Request {
  const header = readerOf(headers)
  if (!isAnswered(header('x-native-app-version'))) {
    throw refusal('NATIVE_APP_NEEDS_UPGRADE', 'This app is too old.')
  }
  const authorization = header('authorization')
  const [, token = ''] = /^Bearer (.+)$/.exec(authorization) ?? []
  const user = world.userOfSession(token)
  if (authorization && !user) throw refusal('NOT_AUTHORIZED', 'There is no such session.')

  // A language or currency that is not offered is no reason to refuse.
  const language = supportedLanguage(header('x-api-locale'))
  const currency = header('x-api-currency')
  const countryNames = new Intl.DisplayNames(language, { type: 'region' })
  const origin = `http://${header('host') || 'localhost:4000'}`
  const pictures = pictureAddress ?? `${origin}/pictures`

  return {
    world,
    user,
    language,
    pricing: createPricing(language, isCurrency(currency) ? currency : defaultCurrency),
    countryName: (iso2) => countryNames.of(iso2) ?? iso2,
    pictureAt: (path) => `${pictures}/${path}`,
    appAddress: header('origin') || 'https://www.voyaro.example',
    pageAt: (path) => `${origin}/${path}`,
  }
}

/** What has no value must be left out, at every level. Only a list keeps the place of an empty entry. */
export function checkVariables(value: unknown, path = 'variables') {
  if (typeof value !== 'object' || value === null) return
  for (const [name, field] of Object.entries(value)) {
    if (field === null && !Array.isArray(value))
      throw refusal('BAD_USER_INPUT', `${path}.${name} must not be null.`)
    checkVariables(field, `${path}.${name}`)
  }
}

/** Reads headers whatever the case of their names; one that is missing is empty. */
function readerOf(headers: Headers): (name: string) => string {
  const values = new Map(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value ?? '')]),
  )
  return (name) => values.get(name) ?? ''
}

function supportedLanguage(tag: string) {
  try {
    return Intl.NumberFormat.supportedLocalesOf(tag)[0] ?? 'en-US'
  } catch {
    return 'en-US'
  }
}
