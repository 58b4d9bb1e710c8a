import { inventPhoneNumber } from '../places/addresses'
import { type Earnings, nothingEarned } from '../prices'
import { createRandom } from '../random'
import { type ClubProperty } from './club'
import { type Hotel, type Property } from './hotels'
import { picturesOfHouse } from './housePictures'

/** What a booking says about the house besides its address. */
interface HouseFacts {
  phone: string
  email: string
  checkinTime: string
  checkoutTime: string
  /** How closely a house of the own inventory works with Voyaro. */
  partnership?: 'FREEMIUM' | 'PREMIUM' | 'TRUSTED'
  earnings: Earnings
  /** Paths below the address of all pictures. */
  pictures: string[]
}

const known = new WeakMap<Property, HouseFacts>()

/** Every price of a search asks for them. */
export function houseFactsOf(property: Hotel | ClubProperty): Readonly<HouseFacts> {
  if (!known.has(property)) known.set(property, inventFacts(property))
  return known.get(property)!
}

function inventFacts(property: Hotel | ClubProperty): HouseFacts {
  const random = createRandom(`${property.id} facts`)
  const isClub = 'kind' in property
  return {
    phone: inventPhoneNumber(property.city.land.iso2, random),
    email: `reception@${domainName(property.name)}.example`,
    checkinTime: random.pick(['14:00', '15:00', '15:00', '16:00']),
    checkoutTime: random.pick(['10:00', '11:00', '11:00', '12:00']),
    partnership:
      property.source === 'ZANTOR'
        ? undefined
        : random.pick(['FREEMIUM', 'FREEMIUM', 'PREMIUM', 'TRUSTED'] as const),
    earnings: isClub
      ? nothingEarned
      : {
          cashback: random.pick([0.02, 0.03, 0.04, 0.05]),
          nivoletsPerEuro: random.pick([0.01, 0.02]),
        },
    pictures: hasPictures(property)
      ? picturesOfHouse(property).slice(0, isClub ? undefined : random.whole(3, 12))
      : [],
  }
}

/** The supplier sends none of some of its hotels. */
function hasPictures({ id, source }: Property) {
  return source !== 'ZANTOR' || Number(id.slice(id.indexOf(':') + 1)) % 20 > 0
}

function domainName(name: string) {
  return name
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
}
