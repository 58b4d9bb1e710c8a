/*
 * Answers a search with the matching hotels, each with a rank and at most two rates. The stay, the
 * parties, the meal type and the centre are read first; then hotels are found, thinned out by meal
 * type and priced. Prices, deals and refunds come from the same functions as on the hotel's page,
 * which keeps both in agreement. The list itself is not sorted: `defaultOrder` carries the rank,
 * and a higher one is better.
 */
import { type Answers } from '../../joinAnswers'
import { refusal } from '../../refusal'
import { type Request } from '../../request'
import { isoDate } from '../../world/days'
import { popularityOf } from '../../world/hotels/reviews'
import { inventoryOf } from '../../world/inventory/inventory'
import { cheapestStays } from '../../world/inventory/offers'
import { type Quote } from '../../world/inventory/priceStay'
import { meals, type Rate } from '../../world/inventory/rates'
import { genericPropertyAnswer } from '../genericProperty'
import { sizedForList } from '../property'
import { dealAnswer, priceAnswer, refundAnswer } from '../rooms/quote'
import { readGuests, readStay, type RoomInput } from '../rooms/stayInput'
import { centreOf, type Destination, hotelsOf, kilometresBetween } from './destination'

interface SearchInput extends Destination {
  arrival: string
  departure: string
  rooms: RoomInput[]
  mealType?: string
}

export const searchResultAnswers = {
  searchBookableProperties({ input }: { input: SearchInput }, request: Request) {
    const stay = readStay(input)
    const parties = input.rooms.map(readGuests)
    // Made before any hotel is looked at, so an unknown meal type is refused even when nothing
    // would be found.
    const isWanted = mealTest(input.mealType)
    const centre = centreOf(input)
    // Nothing can be booked in the past.
    const found = stay.arrival < request.world.today ? [] : hotelsOf(input)

    // Drops hotels that never serve the wanted meal. Those that do but are sold out for the stay
    // remain, with empty `cheapestRates`.
    const pricedProperties = found
      .filter((hotel) => inventoryOf(hotel).rates.some(isWanted))
      .map((hotel) => {
        // The first room's rate decides the meal of the whole quote.
        const quotes = cheapestStays(hotel, stay, parties, request.world).filter(({ rooms }) =>
          isWanted(rooms[0]!.rate),
        )
        // With a centre, `defaultOrder` is the negative distance in metres: 0.5 km gives -500, and
        // the centre itself ranks highest. Without one it is the popularity, or 0 when there are
        // no quotes.
        return {
          requestId: `${hotel.id}-${isoDate(stay.arrival)}`,
          defaultOrder: centre
            ? -Math.ceil(kilometresBetween(centre, hotel) * 1000)
            : // Those without a free room come last.
              quotes.length && popularityOf(hotel),
          cheapestRates: ratesWorthShowing(quotes, request).map((quote) =>
            rateAnswer(quote, request),
          ),
          property: genericPropertyAnswer(hotel, request, sizedForList),
        }
      })
    return { pricedProperties }
  },
} satisfies Answers

function mealTest(code?: string) {
  // `Object.hasOwn` also turns away names that every object inherits, such as "toString".
  if (code !== undefined && !Object.hasOwn(meals, code)) {
    throw refusal('BAD_USER_INPUT', `There is no meal type "${code}".`)
  }
  // Compares the names of the meals, so codes that share a name count as the same meal.
  return ({ mealType }: Rate) =>
    code === undefined || meals[mealType].name === meals[code as Rate['mealType']].name
}

/** The cheapest, and where that gives nothing back the cheapest one that does. */
function ratesWorthShowing(quotes: Quote[], request: Request) {
  // Counts on the quotes being sorted by price. If 100 gives nothing back while 120 and 130 do,
  // the result is 100 and 120.
  const [cheapest] = quotes
  const refundable = quotes.find((quote) => refundAnswer(quote, request).refundType !== 'NONE')
  // The set merges the two where the cheapest is itself refundable, and the filter removes what
  // was not found, so no quotes give an empty list.
  return [...new Set([cheapest, refundable])].filter((quote) => quote !== undefined)
}

function rateAnswer(quote: Quote, request: Request) {
  // During the campaign there is no share, so `dealPrice` is undefined and reaches the client as
  // null.
  const { dealPrice, dealPriceDifference } = dealAnswer(quote, request)
  const { refundType, texts } = refundAnswer(quote, request)
  return {
    pricePerStay: priceAnswer(quote, request),
    dealPricePerStay: dealPrice,
    dealPriceDifferencePerStay: dealPriceDifference,
    cheapestCancelPolicy: texts()[0] ?? '',
    mealType: meals[quote.rooms[0]!.rate.mealType].name,
    refundType,
    refundTypeUnknown: false,
  }
}
