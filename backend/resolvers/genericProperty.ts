import { refusal } from '../refusal'
import { type Request } from '../request'
import { bonusesOf } from '../world/hotels/bonuses'
import { dealsOf } from '../world/hotels/deals'
import { type Hotel } from '../world/hotels/hotels'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { reviewScoreOf, scoreInWords } from '../world/hotels/reviews'
import { lowestPriceOf } from '../world/hotels/rooms'
import { euroCentsPerNivolet } from '../world/prices'
import { cashbackInfoAnswer } from './property'

/** Lists of these are long: a field that takes work is a function, which runs only when selected. */
export function genericPropertyAnswer(
  hotel: Hotel,
  request: Request,
  sized = (picture: string) => picture,
) {
  return {
    id: hotel.id,
    name: hotel.name,
    propertyType: hotel.source,
    stars: hotel.stars,

    address: () => ({ city: hotel.city.name, country: request.countryName(hotel.city.land.iso2) }),

    images({ input: { limit } }: { input: { limit: number } }) {
      if (limit < 0) throw refusal('BAD_USER_INPUT', 'The limit must not be negative.')
      const pictures = houseFactsOf(hotel).pictures.slice(0, limit)
      return { items: pictures.map((path) => ({ src: request.pictureAt(sized(path)) })) }
    },

    reviewScore: () => reviewScoreOf(hotel),

    reviewScoreDescription() {
      const score = reviewScoreOf(hotel)
      return score === undefined ? undefined : scoreInWords(score, request.language)
    },

    dealTypes: () =>
      dealsOf(hotel).map(({ deal: { type }, percent }) => ({
        type,
        dealPercent: percent,
        dealValue: type === 'PRICE_DEAL' ? nivoletsFor(percent, hotel) : undefined,
        client: 'VOYARO',
      })),

    cashbackInfo: () => cashbackInfoAnswer(houseFactsOf(hotel).earnings),

    voyaroProperty: () =>
      hotel.source === 'VOYARO'
        ? {
            id: Number(hotel.id.slice('QZ:'.length)),
            bonusesCount: bonusesOf(hotel).length,
            partnership: houseFactsOf(hotel).partnership,
          }
        : undefined,
  }
}

function nivoletsFor(percent: number, hotel: Hotel) {
  return Math.round((lowestPriceOf(hotel) * percent) / 100 / euroCentsPerNivolet)
}
