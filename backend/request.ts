import { createPricing, defaultCurrency, isCurrency, type Pricing } from './world/prices'
import { type User } from './world/users'
import { type World } from './world/world'

/** Who asks, and in which language and currency. */
export interface Request {
  world: World
  /** Nobody without a valid session. */
  user?: User
  language: string
  pricing: Pricing
  countryName(iso2: string): string
  /** The address of a picture for its path. */
  pictureAt(path: string): string
}

export type Headers = Record<string, string | string[] | undefined>

/** A language or currency that is not offered is no reason to refuse: English and euros take its place. */
export function readRequest(headers: Headers, world: World, pictureAddress?: string): Request {
  const header = readerOf(headers)
  const language = supportedLanguage(header('x-api-locale'))
  const currency = header('x-api-currency')
  const token = /^Bearer (.+)$/.exec(header('authorization'))?.[1]
  const countryNames = new Intl.DisplayNames(language, { type: 'region' })
  const pictures = pictureAddress ?? `http://${header('host') || 'localhost:4000'}/pictures`

  return {
    world,
    user: token === undefined ? undefined : world.userOfSession(token),
    language,
    pricing: createPricing(language, isCurrency(currency) ? currency : defaultCurrency),
    countryName: (iso2) => countryNames.of(iso2) ?? iso2,
    pictureAt: (path) => `${pictures}/${path}`,
  }
}

/** Reads headers whatever the case of their names; one that is missing is empty. */
export function readerOf(headers: Headers): (name: string) => string {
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
