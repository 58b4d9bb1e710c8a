/** A search as the form hands it to the booking engine. */
export interface TransportSearchFilters {
  tripType: TransportTripType
  /** One leg, also for a round trip; two to eight for several destinations. */
  transports: TransportLeg[]
  travellers: TransportTravellers
  businessClass: boolean
}

export type TransportTripType = 'ONE_WAY' | 'ROUND' | 'MULTI_DESTINATION'

/** Days are "YYYY-MM-DD". */
export interface TransportLeg {
  origin: FlightDestination
  destination: FlightDestination
  departureDate: string
  /** Only a round trip uses it. */
  returnDate: string
}

/** An airport, a station or another place that the engine knows. */
export interface FlightDestination {
  name: string
  code: string
  typeExperimental: string
}

export interface TransportTravellers {
  adultsCount: number
  childrenCount: number
  childrenAge: number[]
}

export function getDefaultTransportTravellers(): TransportTravellers {
  return { adultsCount: 2, childrenCount: 0, childrenAge: [] }
}
