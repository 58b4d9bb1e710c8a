import { type Station, stationOf } from '../bookings/journeys'
import { cities } from '../places/cities'

/** Where a trip can begin or end. */
export interface Place {
  /** As in AIRPORT::VIE::101. */
  code: string
  type: 'AIRPORT' | 'TRAIN_STATION'
  station: Station
}

export const places: Place[] = cities.flatMap((city) =>
  (['AIRPORT', 'TRAIN_STATION'] as const).map((type) => {
    const station = stationOf(city, type === 'AIRPORT' ? 'PLANE' : 'TRAIN')
    return { code: `${type}::${station.code}::${city.id}`, type, station }
  }),
)
