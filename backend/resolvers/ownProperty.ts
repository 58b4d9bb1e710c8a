/*
 * Builds the part of a property's answer that comes from the own inventory, for hotels and club
 * properties alike. For a club property hotel is undefined, and from that follow the missing stars
 * and description and the empty bonuses and age groups.
 */
import { type Request } from '../request'
import { amenityGroupsOf, bestAmenitiesOf } from '../world/hotels/amenities'
import { bonusesOf } from '../world/hotels/bonuses'
import { childAgeGroupsOf } from '../world/hotels/childAgeGroups'
import { type ClubProperty } from '../world/hotels/club'
import { accommodationTypeOf, ownWordsOf } from '../world/hotels/descriptions'
import { type Hotel } from '../world/hotels/hotels'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { inventoryOf } from '../world/inventory/inventory'
import { limited, type Limit } from './limit'
import { bonusAnswer } from './property'
import { roomAnswer } from './rooms/ownRoom'

/** What only the own inventory knows of a property. */
export function ownPropertyAnswer(property: Hotel | ClubProperty, request: Request) {
  // The prefix is cut off by its length and not compared: QZ:12 gives 12, but a longer prefix
  // would give NaN. Callers have to make sure of the source first.
  const id = Number(property.id.slice('QZ:'.length))
  const { partnership, checkinTime, checkoutTime, pictures } = houseFactsOf(property)
  const hotel = 'kind' in property ? undefined : property
  // Worked out at once, since bonusesCount is a plain value and needs them even when the list
  // isn't selected.
  const bonuses = hotel ? bonusesOf(hotel) : []
  const { name: cityName, land } = property.city

  return {
    id,
    name: property.name,
    stars: hotel?.stars,
    zip: property.postcode,
    partnership,
    checkinTime,
    checkoutTime,
    boniMode: 'DAY',
    bonusesCount: bonuses.length,
    bonuses: ({ input }: { input: Limit }) => ({
      items: limited(bonuses, input).map((bonus) => bonusAnswer(bonus, request)),
    }),
    city: () => ({ name: cityName, country: { name: request.countryName(land.iso2) } }),
    accommodationTypes: () => [{ name: accommodationTypeOf(property) }],
    customizedHotelDescription: () => hotel && ownWordsOf(hotel),
    // The limit cuts only the end of the list, so a picture keeps its position and id at any
    // limit: the third picture of property 12 is 1202. With more than 100 pictures the ids would
    // run into those of property 13.
    photos: ({ props }: { props: Limit }) =>
      limited(pictures, props).map((path, position) => ({
        id: id * 100 + position,
        position,
        file: { url: request.pictureAt(path) },
      })),
    amenitiesBest: () => bestAmenitiesOf(property),
    amenitiesTypes: () => amenityGroupsOf(property),
    childAgeGroup: () => (hotel ? childAgeGroupsOf(hotel) : []),
    rooms: () => inventoryOf(property).rooms.map((room) => roomAnswer(property, room, request)),
  }
}
