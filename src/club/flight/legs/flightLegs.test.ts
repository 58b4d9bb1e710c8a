/*
 * Checks the pure functions that edit, validate and complete a trip, on legs built from four
 * made-up airports. Country ids are ten times the airport ids, so a mix-up of the two would show
 * in the sent data.
 */
import { getFlightsInputData } from '../getFlightsInputData'
import { type AurelisAirportChoice } from './airports'
import {
  type AurelisFlightLeg,
  completeTrip,
  createFlight,
  deleteFlight,
  setArrival,
  setDates,
  validateLegs,
} from './flightLegs'

const airport = (airportId: number, iataCode: string) => ({
  countryId: airportId * 10,
  airportId,
  name: iataCode,
  iataCode,
})
const [graz, nice, rome, oslo] = [
  airport(1, 'GRZ'),
  airport(2, 'NCE'),
  airport(3, 'FCO'),
  airport(4, 'OSL'),
]

/**
 * Without a `returnDay` both dates are the same, as in a multi-city leg.
 */
function leg(
  from: AurelisAirportChoice,
  arrivalAirport: AurelisAirportChoice,
  day: number,
  returnDay = day,
) {
  return {
    ...createFlight(from),
    arrivalAirport,
    dateFrom: `2030-05-0${day}`,
    dateTo: `2030-05-0${returnDay}`,
    passengers: '3',
  }
}
/**
 * Each leg departs where the one before arrives, on days 1, 3 and 5.
 */
const tour = [leg(graz, nice, 1), leg(nice, rome, 3), leg(rome, graz, 5)]
const route = (legs: AurelisFlightLeg[]) =>
  legs
    .map((each) => `${each.departureAirport?.iataCode}-${each.arrivalAirport?.iataCode ?? '?'}`)
    .join(' ')

// Deleting index 1 leaves Rome to Graz at that index, and its departure becomes Nice. Deleting
// index 2 leaves no leg there, so the new last leg loses its arrival, printed as "?".
test.each([
  ['a new arrival', setArrival(tour, 1, oslo), 'GRZ-NCE NCE-OSL OSL-GRZ'],
  ['deleting a middle leg', deleteFlight(tour, 1), 'GRZ-NCE NCE-GRZ'],
  ['deleting the last leg', deleteFlight(tour, 2), 'GRZ-NCE NCE-?'],
])('the legs stay linked after %s', (_, legs, expected) => {
  expect(route(legs)).toBe(expected)
})

test('a later date clears the legs that it overtakes, but not one on that very day', () => {
  // The second leg's 3 May lies before 5 May and is cleared; the third leg's 5 May is equal, not
  // before, and stays.
  const legs = setDates(tour, 0, '2030-05-05', '2030-05-05')
  expect(legs.map(({ dateTo }) => dateTo)).toEqual(['2030-05-05', undefined, '2030-05-05'])
})

test.each([
  ['no passengers at all', 'roundTrip', [{ ...leg(graz, nice, 1), passengers: '0' }], true],
  ['passengers not chosen', 'roundTrip', [{ ...leg(graz, nice, 1), passengers: '' }], false],
  [
    'a day that has passed',
    'roundTrip',
    [{ ...leg(graz, nice, 1), dateFrom: '2020-05-01' }],
    false,
  ],
  ['a return before the departure', 'roundTrip', [leg(graz, nice, 5, 1)], false],
  ['a leg before the one it follows', 'multiCity', [leg(graz, nice, 5), leg(nice, graz, 1)], false],
  ['three legs in order', 'multiCity', tour, true],
] as const)('whether a trip is priced: %s', (_, tripType, legs, isPriced) => {
  expect(!!completeTrip(tripType, validateLegs([...legs]))).toBe(isPriced)
})

// `validateLegs` can be left out here because `createFlight` starts with every flag true. The
// return swaps the airports, so it departs from airport 2 and arrives in country 10.
test('a round trip is sent with its return, and catering for each passenger', () => {
  const trip = completeTrip('roundTrip', [{ ...leg(graz, nice, 1, 5), catering: true }])!
  const both = { cateringCount: 3, passengers: 3, flightAttendent: false }
  expect(getFlightsInputData(trip)).toMatchObject([
    { ...both, flightIndex: 0, date: '2030-05-01', departureAirportId: 1, arrivalCountryId: 20 },
    { ...both, flightIndex: 1, date: '2030-05-05', departureAirportId: 2, arrivalCountryId: 10 },
  ])
})
