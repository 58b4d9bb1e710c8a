/*
 * Answers one property by its id, short links to hotels, and the list of club properties. A link
 * lives in the world of the request: creating it stores the input under a new id, and
 * deepLinkHotelDetail gives back what is stored there.
 */
import { randomUUID } from 'node:crypto'
import { type Answers } from '../joinAnswers'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { clubProperties } from '../world/hotels/club'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { findProperty, isCheckoutEnabled } from '../world/hotels/properties'
import { type StoredLink } from '../world/storedLinks'
import { genericPropertyAnswer } from './genericProperty'

/**
 * Read once on loading; changing the variable later has no effect.
 */
const linkHost = process.env.LINK_HOST || 'www.voyaro.example'

export const hotelDetailsAnswers = {
  // An unknown id gives undefined, not an error.
  genericProperty({ id }: { id: string }, request: Request) {
    const property = findProperty(id)
    return property && genericPropertyAnswer(property, request)
  },

  // The locale is split off, so it shapes the address but isn't stored: de_DE becomes /de-de.
  deepLinkCreateHotelDetail(
    { input: { locale, ...link } }: { input: StoredLink & { locale?: string } },
    { world }: Request,
  ) {
    // Checked before anything is stored, so a refused request leaves no link behind.
    if (!findProperty(link.hotelId)) throw refusal('BAD_USER_INPUT', 'There is no such hotel.')
    // The first eight characters of a UUID are hexadecimal digits, which need no escaping in an
    // address.
    const id = randomUUID().slice(0, 8)
    world.storedLinks.set(id, link)
    const language = locale ? `/${locale.toLowerCase().replace('_', '-')}` : ''
    return { url: `https://${linkHost}${language}/dl/${id}` }
  },

  deepLinkHotelDetail: ({ id }: { id: string }, { world }: Request) => world.storedLinks.get(id),

  // Needs at least one picture for each club property, since the first one is read without a
  // check.
  homePageAurelisProperties: (_: unknown, request: Request) => ({
    items: clubProperties.map((property) => ({
      imageUrl: request.pictureAt(houseFactsOf(property).pictures[0]!),
      propertyId: property.id,
      name: property.name,
      location: property.city.name,
      country: request.countryName(property.city.land.iso2),
      maxPersons: property.guests,
      roomCount: property.kind === 'JET' ? undefined : property.rooms,
      propertyType: `AURELIS_${property.kind}`,
      enabled: isCheckoutEnabled(property),
    })),
  }),
} satisfies Answers
