/*
 * Builds the answer for a property with its contact data and all its pictures, and holds the
 * answers for cashback and bonuses that others share. Here nearly everything is worked out at
 * once, whatever the query selects; only the photos of a bonus wait.
 */
import { type Request } from '../request'
import { type Bonus, bonusesOf } from '../world/hotels/bonuses'
import { type ClubProperty } from '../world/hotels/club'
import { type Hotel } from '../world/hotels/hotels'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { type Earnings } from '../world/prices'

export function propertyAnswer(property: Hotel | ClubProperty, request: Request) {
  const { city } = property
  const facts = houseFactsOf(property)
  // Only club properties have a kind. They get no stars and no cashback, and their bonuses are
  // counted as 0 without asking bonusesOf, which is for hotels.
  const isClub = 'kind' in property
  return {
    address: {
      city: city.name,
      country: request.countryName(city.land.iso2),
      location: { latitude: property.latitude, longitude: property.longitude },
      street: property.street,
      zip: property.postcode,
    },
    email: facts.email,
    genericPropertyId: property.id,
    aurelis: isClub,
    images: facts.pictures.map((path) => request.pictureAt(sizedForList(path))),
    name: property.name,
    phone: facts.phone,
    propertyType: property.source,
    stars: isClub ? undefined : property.stars,
    checkinTime: facts.checkinTime,
    checkoutTime: facts.checkoutTime,
    partnership: facts.partnership,
    bonusesCount: isClub ? 0 : bonusesOf(property).length,
    cashbackInfo: isClub ? undefined : cashbackInfoAnswer(facts.earnings),
  }
}

/** With two pixels to a point. */
export const sizedForList = (picture: string) => `${picture}?w=720&h=480`

export function cashbackInfoAnswer({ cashback, nivoletsPerEuro }: Earnings) {
  // The cashback is a fraction: 0.05 reads as 5% in the texts, while the coefficient stays 0.05.
  // In the same way 2 Nivolets per euro read as 200 for every 100 euros.
  const percent = cashback * 100
  return {
    shortText: `${percent}% Cashback`,
    longText: `Rebatica members get ${percent}% Cashback and ${nivoletsPerEuro * 100} Nivolets for every 100 euros.`,
    cashbackPercentCoefficient: cashback,
    nivoletCoefficient: nivoletsPerEuro,
  }
}

export function bonusAnswer(bonus: Bonus, request: Request) {
  return {
    id: bonus.id,
    iconName: bonus.iconName,
    minimumNumberOfNights: bonus.minimumNights,
    highValue: bonus.value,
    title: bonus.title,
    teaserDescription: bonus.teaser,
    description: bonus.description,
    // A bonus has a single picture, put into a list for the shape of the field. A limit of 0
    // leaves the list empty, and a larger one changes nothing.
    photos: ({ input }: { input: { limit: number } }) => ({
      items: [{ url: request.pictureAt(bonus.picture) }].slice(0, input.limit),
    }),
  }
}
