import type { PlaceholderImageType } from '#/ui/pictures/ImagePlaceholder'
import type { TransportLeg } from './bookingData'

/** The placeholder picture of a journey; its own kind when it changes between means of transport. */
export function getPlaceholderImageType(
  legs: readonly Pick<TransportLeg, 'segments'>[],
): PlaceholderImageType {
  const types = new Set(
    legs.flatMap(({ segments }) => segments.map(({ transportType }) => transportType)),
  )
  const [type] = types
  return type && types.size === 1 ? imageTypes[type] : 'TransportCombined'
}

const imageTypes = {
  PLANE: 'Plane',
  TRAIN: 'Train',
  BOAT: 'Ferry',
  BUS: 'Bus',
  UNKNOWN: 'Bus',
} as const

/** "VIE > LHR • LHR > VIE" */
export function getFlightSummaryText(
  legs: readonly Pick<TransportLeg, 'departureAirport' | 'arrivalAirport'>[],
): string {
  return legs
    .map(({ departureAirport, arrivalAirport }) => `${departureAirport} > ${arrivalAirport}`)
    .join(' • ')
}
