/*
 * Answers what the app needs before anybody signs in: whether its version is still served, the
 * general configuration, the list of countries and the banners of the home page. Names and
 * addresses depend on the request, which brings the language and the base of the links. The
 * banners themselves are a fixed list at the end, turned into wide and mobile variants on each
 * request.
 */
import { statusOfVersion } from '../appVersions'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { countries, type Country } from '../world/places/countries'
import { currencies } from '../world/prices'
import { availableLocales, currencyAnswer } from './preferences'

/** Answers that need no session. */
export const appAnswers = {
  nativeAppVersion({ version }: { version: string }) {
    const status = statusOfVersion(version)
    // No status means that the text could not be read as a version, which is the client's mistake
    // and not an outdated app.
    if (!status) throw refusal('BAD_USER_INPUT', `"${version}" is no version such as 1.0.0.`)
    return status
  },

  configuration: (_: unknown, request: Request) => ({
    maxBookableDays: 30,
    emailCustomerCare: 'care@voyaro.example',
    maxChildrenAge: 17,
    campaignIsActive: request.world.campaignIsActive,
    availableMealTypes: ['SC', 'BB', 'HB', 'FB', 'AI'],
    availableLocales,
    // A function, so the currencies are worked out only when a client selects them.
    availableCurrencies: () => currencies.map((currency) => currencyAnswer(currency, request)),
    ssoCashbackUrl: request.pageAt('rebatica/sign-on'),
  }),

  countries(_: unknown, request: Request) {
    const { compare } = new Intl.Collator(request.language)
    // Names are translated before sorting, because the order depends on the language: Germany
    // sorts under G in English, but as Deutschland under D in German. `map` also makes a new
    // array, so sorting leaves the shared list alone.
    return countries
      .map((country) => countryAnswer(country, request))
      .sort((one, other) => compare(one.name, other.name))
  },

  // The wide banner joins both halves of the title and shows the subtitle. The mobile one has its
  // own square picture, takes the first half as its title and the second as its subtitle, and so
  // never shows the long subtitle.
  homePageBanners: (_: unknown, request: Request) => ({
    banners: banners.map(({ picture, title, subtitle, ...button }) => ({
      imageUrl: request.pictureAt(`banners/${picture}.webp?w=1600&h=600`),
      title: title.join(' '),
      subtitle,
      imageMobileUrl: request.pictureAt(`banners/${picture}.webp?w=800&h=800`),
      titleMobile: title[0],
      subtitleMobile: title[1],
      ...button,
    })),
  }),
}

export function countryAnswer({ id, iso2 }: Country, request: Request) {
  return { id, iso2, name: request.countryName(iso2) }
}

/**
 * The two halves of a title must read well both joined by a space and on separate lines.
 */
const banners: {
  picture: string
  title: [string, string]
  subtitle: string
  buttonText: string
  buttonLink: string
}[] = [
  {
    picture: 'autumn-cities',
    title: ['Autumn in the city,', 'two nights for the price of one'],
    subtitle: 'Long weekends in Rome, Prague and Lisbon',
    buttonText: 'See the cities',
    buttonLink: 'https://www.voyaro.example/en/autumn-cities',
  },
  {
    picture: 'islands-by-ferry',
    title: ['From island to island,', 'by ferry and on foot'],
    subtitle: 'Hotels within a short walk of the port',
    buttonText: 'Find a port',
    buttonLink: 'https://www.voyaro.example/en/islands',
  },
  {
    picture: 'mountain-air',
    title: ['Mountain air,', 'and a spa for the evening'],
    subtitle: 'Small houses around Innsbruck and Salzburg',
    buttonText: 'Go up',
    buttonLink: 'https://www.voyaro.example/en/mountains',
  },
]
