/*
 * Answers which hotels take part in a deal: the best of them for each landing page, or how many
 * there are in each city, grouped by country. Both ways look the deal up with findDeal, which
 * throws instead of returning nothing.
 */
import { refusal } from '../refusal'
import { type Request } from '../request'
import { deals, hotelsOfDeal } from '../world/hotels/deals'
import { pictureOfCity, sightOf } from '../world/hotels/housePictures'
import { bestHotelsOfDeal } from '../world/hotels/recommendations'
import { type City, cities } from '../world/places/cities'
import { findCountry } from '../world/places/countries'
import { countryAnswer } from './app'
import { recommendedPropertyAnswer } from './genericProperty'

/** The pictures are dark, for the white texts on them. */
const landingPages = [
  { id: 71, title: 'Points deals', picture: 'banners/tropical-night' },
  { id: 72, title: 'Voucher deals', picture: 'banners/desert-night' },
]

export const dealAnswers = {
  // A visitor gets a shorter list, not an error. Each id in landingPages must exist among the
  // deals, or findDeal throws here for everybody.
  dealsRecommendedProperties: (_: unknown, request: Request) =>
    landingPages
      .map((page) => ({ ...page, deal: findDeal(page.id) }))
      .filter(({ deal }) => request.user || deal.type !== 'BENEFIT_DEAL')
      .map(({ deal, title, picture }) => ({
        id: deal.id,
        type: deal.type,
        landingPageHeaderTitle: title,
        landingPageHeaderPicture: request.pictureAt(`${picture}.webp?w=1600&h=700`),
        properties: () =>
          bestHotelsOfDeal(deal).map((hotel) => recommendedPropertyAnswer(hotel, request)),
      })),

  countryDeals({ dealId }: { dealId: unknown }, request: Request) {
    // The keys are the city objects themselves, so a hotel has to refer to the same object that
    // stands in cities; an equal copy would not be found below.
    const counts = new Map<City, number>()
    for (const { city } of hotelsOfDeal(findDeal(dealId))) {
      counts.set(city, (counts.get(city) ?? 0) + 1)
    }
    // Filtering cities, not reading the keys of the map, makes the answer follow the order of
    // cities and not that of the hotels.
    const inDeal = cities.filter((city) => counts.has(city))

    // The Set keeps the first occurrence of a land: cities in lands A, B, A give the countries A,
    // B.
    return [...new Set(inDeal.map(({ land }) => land))].map((land) => {
      // Never empty, since the land was taken from a city in inDeal; that is why the first city
      // can stand in when none has a sight.
      const itsCities = inDeal.filter((city) => city.land === land)
      return {
        country: {
          ...countryAnswer(findCountry(land.iso2), request),
          imageLink: pictureAt(itsCities.find(sightOf) ?? itsCities[0]!, request),
        },
        cities: itsCities.map((city) => ({
          ids: [city.id],
          name: city.name,
          propertiesCount: counts.get(city),
          imageLink: pictureAt(city, request),
        })),
      }
    })
  },
}

function findDeal(dealId: unknown) {
  // The comparison is strict: the text "71" finds nothing, and the message then shows it with its
  // quotes.
  const deal = deals.find(({ id }) => id === dealId)
  if (!deal) throw refusal('BAD_USER_INPUT', `There is no deal ${JSON.stringify(dealId)}.`)
  return deal
}

function pictureAt(city: City, request: Request) {
  return request.pictureAt(`${pictureOfCity(city)}?w=726&h=588`)
}
