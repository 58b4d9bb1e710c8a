/*
 * Builds the answer for one property, whether a hotel or a club property. The shared fields are
 * joined with those of one kind, chosen by whether the property has a kind field. A recommendation
 * wraps the same answer, with pictures sized for a card and the price of one night, and the hotels
 * near a property are recommendations again.
 */
import { type Request } from '../request'
import { basicAmenitiesOf } from '../world/hotels/amenities'
import { type ClubProperty, clubRateOf } from '../world/hotels/club'
import { dealsOf } from '../world/hotels/deals'
import { descriptionOf, supplierTextsOf } from '../world/hotels/descriptions'
import { type Hotel } from '../world/hotels/hotels'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { hasLocation, hotelsNear, isCheckoutEnabled } from '../world/hotels/properties'
import { reviewScoreOf, reviewsCountOf, scoreInWords } from '../world/hotels/reviews'
import { dealValueOf } from '../world/inventory/dealShares'
import { cheapestStays } from '../world/inventory/offers'
import { limited, type Limit } from './limit'
import { ownPropertyAnswer } from './ownProperty'
import { cashbackInfoAnswer } from './property'
import { priceAnswer } from './rooms/quote'

/** Lists of these are long: a field that takes work is a function, which runs only when selected. */
export function genericPropertyAnswer(
  property: Hotel | ClubProperty,
  request: Request,
  sized = (picture: string) => picture,
) {
  const { id, name, source, street, city, latitude, longitude } = property
  return {
    id,
    name,
    propertyType: source,
    isCheckoutEnabled: isCheckoutEnabled(property),
    ...('kind' in property ? clubFields(property, request) : hotelFields(property, request)),

    // A property without a location keeps the rest of its address; only the coordinates are left
    // out.
    address: () => ({
      street,
      city: city.name,
      country: request.countryName(city.land.iso2),
      location: hasLocation(property) ? { latitude, longitude } : undefined,
    }),

    // The size is added to the path before the request turns it into an address. Without a sized
    // function the path stays as it is.
    images: ({ input }: { input: Limit }) => ({
      items: limited(houseFactsOf(property).pictures, input).map((path) => ({
        src: request.pictureAt(sized(path)),
      })),
    }),

    description: () => descriptionOf(property),
    amenities: () => ({ basic: basicAmenitiesOf(property) }),

    texts: () => ({
      raw: supplierTextsOf(property).map((texts) => ({
        paragraphs: texts.map((text) => ({ text })),
      })),
    }),

    // Each nearby hotel has this field again. Being a function ends the chain, as it goes only as
    // deep as the query selects; worked out at once, two hotels near each other would recurse
    // forever. The written return type is needed because TypeScript can't infer a type that
    // depends on itself.
    nearbyRecommendedProperties: (): object[] =>
      hotelsNear(property).map((hotel) => recommendedPropertyAnswer(hotel, request)),

    // The source is checked first because ownPropertyAnswer reads a number out of the id, which
    // only works for ids of that form.
    voyaroProperty: () => (source === 'VOYARO' ? ownPropertyAnswer(property, request) : undefined),
  }
}

export function recommendedPropertyAnswer(hotel: Hotel, request: Request) {
  return {
    property: genericPropertyAnswer(hotel, request, cardPicture),
    // Also put off until selected, since it has to look for a free room.
    price: () => priceOfOneNight(hotel, request),
  }
}

/** With three pixels to a point. */
function cardPicture(path: string) {
  return `${path}?w=756&h=588`
}

/** A recommendation opens its hotel for one night, so many days from today. */
const proposedDaysAhead = 14

/** What two adults pay for the proposed night; nothing when no room is free. */
export function priceOfOneNight(hotel: Hotel, request: Request) {
  // Days are plain numbers: with today at 100 the stay arrives on 114 and departs on 115.
  const arrival = request.world.today + proposedDaysAhead
  const stay = { arrival, departure: arrival + 1 }
  // Takes the first stay of the list. An empty list leaves cheapest undefined, which the next line
  // passes on instead of a price.
  const [cheapest] = cheapestStays(hotel, stay, [{ adults: 2, childAges: [] }], request.world)
  return cheapest && priceAnswer(cheapest, request)
}

function hotelFields(hotel: Hotel, request: Request) {
  return {
    aurelis: false,
    voyaroPropertyType: hotel.source === 'VOYARO' ? 'ACCOMMONDATION' : undefined,
    stars: hotel.stars,
    reviewsCount: () => reviewsCountOf(hotel),
    reviewScore: () => reviewScoreOf(hotel),

    // Compares with undefined, so that a score of 0 would still be put into words.
    reviewScoreDescription() {
      const score = reviewScoreOf(hotel)
      return score === undefined ? undefined : scoreInWords(score, request.language)
    },

    // A fixed price has no percent to show. The value is given for a PRICE_DEAL alone, and not
    // while the campaign is active; the percent stays in both cases.
    dealTypes: () =>
      dealsOf(hotel).map(({ deal: { type, client }, percent }) => ({
        type,
        dealPercent: type === 'FIXED_PRICE_DEAL' ? undefined : percent,
        dealValue:
          type === 'PRICE_DEAL' && !request.world.campaignIsActive
            ? dealValueOf(hotel, percent)
            : undefined,
        client,
      })),

    cashbackInfo: () => cashbackInfoAnswer(houseFactsOf(hotel).earnings),
  }
}

function clubFields({ kind, guests, pricePerNight }: ClubProperty, { user, pricing }: Request) {
  return {
    aurelis: true,
    voyaroPropertyType: `AURELIS_${kind}`,
    aurelisMaxPersonsPerProperty: guests,

    wholePropertyMarketingPrice() {
      // A jet is priced flight by flight.
      if (kind === 'JET') return undefined
      // The share of the club role scales the price, also for a visitor, whose role is undefined.
      // It is rounded to whole cents before the exchange: 10001 cents at a share of 0.9 are
      // 9000.9, so 9001.
      const euroCents = Math.round(pricePerNight * clubRateOf(user?.clubRole).share)
      return { price: pricing.price(pricing.exchange(euroCents)), mode: 'PER_NIGHT' }
    },
  }
}
