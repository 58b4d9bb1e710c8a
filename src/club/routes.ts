/*
 * Adds the club's pages to the navigation's routes by declaration merging, so that their names and
 * parameters are known to the type checker. The imports are types and leave nothing at run time;
 * undefined marks a page without parameters.
 */
import { type AurelisAirportChoice, type CountryAirports } from './flight/legs/airports'
import { type AurelisTripType, type CompleteLeg } from './flight/legs/flightLegs'
import { type AurelisPlaneType } from './flight/price/AurelisFlightPriceQuery'

declare module '#/navigation/routes' {
  interface Routes {
    Aurelis: undefined
    AurelisAccommodations: undefined
    AurelisBookingConfirmation: { email?: string; bookingNumber?: string; propertyName?: string }
    AurelisInquiryConfirmation: { email?: string; bookingNumber?: string }
    AurelisFlightInquiry: undefined
    /**
     * Both are required: the price block passes the priced legs together with the chosen jet.
     */
    AurelisFlightInquiryForm: { flights: CompleteLeg[]; planeType: AurelisPlaneType }
    AurelisFlightInquiryConfirmation: undefined
    AurelisFlightDestination: {
      returnAirport?: AurelisAirportChoice
      airports?: CountryAirports[]
      setAirport?: (airport: AurelisAirportChoice) => void
      tripType?: AurelisTripType
    }
    AurelisOptionPicker: {
      items?: { value: string; label: string }[]
      setValue?: (value: string) => void
    }
  }
}
