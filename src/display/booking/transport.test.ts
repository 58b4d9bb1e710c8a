/*
 * Checks the picture chosen for a journey and the line that sums up its airports. The legs are
 * bare objects, as each helper asks only for the fields it reads.
 */
import { getFlightSummaryText, getPlaceholderImageType } from './transport'

type Type = 'BOAT' | 'BUS' | 'PLANE' | 'TRAIN' | 'UNKNOWN'

// Each row lists means of transport leg by leg. They are pooled over the whole journey, so a plane
// there and a train back are combined just like a change within one leg. A journey without
// segments or legs has no type to go by and gets the combined picture too.
test.each<[Type[][], string]>([
  [[['PLANE', 'PLANE'], ['PLANE']], 'Plane'],
  [[['TRAIN']], 'Train'],
  [[['BOAT']], 'Ferry'],
  [[['UNKNOWN']], 'Bus'],
  [[['PLANE', 'BUS']], 'TransportCombined'],
  [[['PLANE'], ['TRAIN']], 'TransportCombined'],
  [[[]], 'TransportCombined'],
  [[], 'TransportCombined'],
])('a journey by %j has the picture %s', (legs, picture) => {
  const segmentsOf = (types: Type[]) => types.map((transportType) => ({ transportType }))
  expect(getPlaceholderImageType(legs.map((types) => ({ segments: segmentsOf(types) })))).toBe(
    picture,
  )
})

test('the summary names the airports of every leg', () => {
  const there = { departureAirport: 'VIE', arrivalAirport: 'LHR' }
  const back = { departureAirport: 'LHR', arrivalAirport: 'VIE' }
  expect(getFlightSummaryText([there])).toBe('VIE > LHR')
  expect(getFlightSummaryText([there, back])).toBe('VIE > LHR • LHR > VIE')
})
