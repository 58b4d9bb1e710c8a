/*
 * Turns completed legs into the server's flight input, numbering them from 0 in their order.
 */
import { type graphql } from '#/api/graphql'
import { type CompleteLeg } from './legs/flightLegs'

type AurelisFlightInput = ReturnType<typeof graphql.scalar<'AurelisFlightInput'>>

/** The legs as the server takes them, for a price as for an inquiry. */
export function getFlightsInputData(legs: CompleteLeg[]): AurelisFlightInput[] {
  // Passengers are kept as text and converted here: '3' with catering gives 3 meals and 3
  // passengers, without it 0 meals and 3 passengers.
  return legs.map((leg, flightIndex) => ({
    flightIndex,
    date: leg.dateFrom,
    departureCountryId: leg.departureAirport.countryId,
    departureAirportId: leg.departureAirport.airportId,
    arrivalCountryId: leg.arrivalAirport.countryId,
    arrivalAirportId: leg.arrivalAirport.airportId,
    cateringCount: leg.catering ? Number(leg.passengers) : 0,
    passengers: Number(leg.passengers),
    flightAttendent: leg.flightAttendant,
  }))
}
