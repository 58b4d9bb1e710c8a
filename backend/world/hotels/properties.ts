import { type ClubProperty, clubProperties } from './club'
import { type Hotel, hotels, hotelsIn, type Property } from './hotels'
import { houseFactsOf } from './houseFacts'

let byId: Map<string, Hotel | ClubProperty> | undefined

/** A hotel, or a property of the club. */
export function findProperty(id: string): Hotel | ClubProperty | undefined {
  byId ??= new Map([...hotels(), ...clubProperties].map((property) => [property.id, property]))
  return byId.get(id)
}

/** One hotel and one villa cannot be booked in the app. */
export function isCheckoutEnabled({ id }: Property): boolean {
  return id !== 'QZ:210185' && id !== 'QZ:462725'
}

/** One hotel has not said where it lies. */
export function hasLocation({ id }: Property): boolean {
  return id !== 'QZ:210222'
}

/** The nearest good hotels that have pictures. */
export function hotelsNear(property: Property): Hotel[] {
  const distance = ({ latitude, longitude }: Property) =>
    Math.hypot(latitude - property.latitude, longitude - property.longitude)
  return hotelsIn(property.city)
    .filter((hotel) => hotel !== property && hotel.stars >= 3)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, 6)
    .filter((hotel) => houseFactsOf(hotel).pictures.length > 0)
}
