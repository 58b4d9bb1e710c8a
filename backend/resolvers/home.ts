/*
 * Answers the lists of hotels, accommodation types and cities that the home page recommends. The
 * types and the luxury hotels share accommodationsOf, while a city is represented by a single
 * hotel, which bargainIn picks once and then remembers.
 */
import { type Request } from '../request'
import { type Hotel, hotelsIn } from '../world/hotels/hotels'
import { fileName, pictureOfCity } from '../world/hotels/housePictures'
import {
  type AccommodationType,
  accommodationTypes,
  bestHotelsOf,
  recommendedCities,
  recommendedHotels,
} from '../world/hotels/recommendations'
import { lowestPriceOf } from '../world/hotels/rooms'
import { isSoldOut } from '../world/inventory/vacancies'
import { type City } from '../world/places/cities'
import { priceOfOneNight, recommendedPropertyAnswer } from './genericProperty'

/** What the home page recommends; the same for everybody. */
export const homeAnswers = {
  homePageTopRecommendedProperties: (_: unknown, request: Request) =>
    recommendedHotels().map((hotel) => recommendedPropertyAnswer(hotel, request)),

  // One entry for each hotel, not for each type: three hotels of a type repeat its name and
  // picture three times.
  homePageTopRecommendedAccommodationTypes: (_: unknown, request: Request) =>
    accommodationTypes.flatMap((type) => accommodationsOf(type, request)),

  homePageTopRecommendedLuxuryHotels: (_: unknown, request: Request) =>
    accommodationsOf('LUXURY', request),

  homePageTopRecommendedCities: (_: unknown, request: Request) =>
    recommendedCities.map((city) => {
      // Stars and price come from the same hotel. It is picked without regard to a date, so the
      // price for the proposed night can still be missing when that hotel is full.
      const hotel = bargainIn(city)
      return {
        cityId: city.id,
        name: city.name,
        stars: hotel.stars,
        image: request.pictureAt(`${pictureOfCity(city)}?w=204&h=204`),
        price: () => priceOfOneNight(hotel, request),
      }
    }),
}

function accommodationsOf(type: AccommodationType, request: Request) {
  const pictureUrl = request.pictureAt(`accommodation/${fileName(type)}.webp?w=498&h=252`)
  return bestHotelsOf(type).map(({ id }) => ({ type, propertyId: id, pictureUrl }))
}

/**
 * Shared by all requests of the process, which works because the choice depends on the city alone.
 * Later changes to the hotels don't reach a remembered city.
 */
const bargains = new Map<City, Hotel>()

/** A city shows the stars and the price of its cheapest good hotel. */
function bargainIn(city: City) {
  if (!bargains.has(city)) {
    // Each price is worked out once, before sorting, and not again at each comparison. Of 90, 70
    // and 80 the hotel at 70 is taken.
    const [cheapest] = hotelsIn(city)
      .filter((hotel) => hotel.stars >= 4 && !isSoldOut(hotel))
      .map((hotel) => ({ hotel, price: lowestPriceOf(hotel) }))
      .sort((one, other) => one.price - other.price)
    // Each recommended city needs a hotel with four stars or more that isn't sold out; without one
    // this line throws.
    bargains.set(city, cheapest!.hotel)
  }
  return bargains.get(city)!
}
