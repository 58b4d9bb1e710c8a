import { inventAddress } from '../places/addresses'
import { findCity } from '../places/cities'
import { createRandom } from '../random'
import { type Property } from './hotels'

/** A customer's role in the premium club. */
export type ClubRole = 'QO2_RISING_STAR' | 'QO2_VIP' | 'QO_EXECUTIVE' | 'QO_RISING_STAR' | 'QO_VIP'

export interface ClubProperty extends Property {
  kind: 'VILLA' | 'YACHT' | 'JET'
  /** Guests of a villa or yacht, passengers of a jet. */
  guests: number
  /** Rooms of a villa, cabins of a yacht. */
  rooms: number
  /** In euro cents, for the whole property and before the member's rate. */
  pricePerNight: number
}

export const clubProperties: readonly ClubProperty[] = [
  clubProperty('QZ:462689', 'Villa Carnowen', 'VILLA', 'Innsbruck', 10, 5, 1450),
  clubProperty('QZ:462701', 'Villa Serravento', 'VILLA', 'Palma', 8, 4, 1680),
  clubProperty('QZ:462713', 'Villa Thalissa', 'VILLA', 'Heraklion', 12, 6, 1920),
  clubProperty('QZ:462725', 'Villa Ondarelle', 'VILLA', 'Nice', 6, 3, 2100),
  clubProperty('QZ:462737', 'Merivelle', 'YACHT', 'Split', 8, 4, 3400),
  clubProperty('QZ:462749', 'Orlenna', 'YACHT', 'Athens', 10, 5, 4200),
  clubProperty('QZ:462761', 'Valorian Six', 'JET', 'Graz', 6, 1, 9500),
  clubProperty('QZ:462773', 'Corvenna Nine', 'JET', 'Zurich', 9, 1, 14800),
]

export function findClubProperty(name: string): ClubProperty {
  const property = clubProperties.find((each) => each.name === name)
  if (!property) throw new Error(`The club has no ${name}.`)
  return property
}

function clubProperty(
  id: string,
  name: string,
  kind: ClubProperty['kind'],
  cityName: string,
  guests: number,
  rooms: number,
  eurosPerNight: number,
): ClubProperty {
  const city = findCity(cityName)
  return {
    id,
    source: 'VOYARO',
    name,
    kind,
    city,
    ...inventAddress(city, createRandom(id)),
    latitude: city.latitude,
    longitude: city.longitude,
    guests,
    rooms,
    pricePerNight: eurosPerNight * 100,
  }
}

interface ClubRate {
  name: string
  /** What members of this standing pay of the price. */
  share: number
}

/** Whoever has no higher standing pays as a rising star. */
export function clubRateOf(role: ClubRole | undefined): ClubRate {
  if (role === 'QO2_VIP' || role === 'QO_VIP') return { name: 'VIP', share: 0.7 }
  if (role === 'QO_EXECUTIVE') return { name: 'Executive', share: 0.8 }
  return { name: 'Rising star', share: 0.9 }
}
