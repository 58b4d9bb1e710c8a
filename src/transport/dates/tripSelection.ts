/** The days of a trip while they are being chosen. */
export interface TripSelection {
  departure?: string
  returning?: string
  /** The end that the next day is meant for, when the person has said so. */
  focus?: 'departure' | 'returning'
}

/** After a tap on a day. One can return on the day of the departure, but never before it. */
export function placeDay(
  { departure, returning, focus }: TripSelection,
  day: string,
): TripSelection {
  const canReturn = !!departure && departure <= day
  if (focus === 'returning') return canReturn ? { departure, returning: day } : { returning: day }
  if (focus === 'departure' || !departure) {
    return returning && returning >= day ? { departure: day, returning } : { departure: day }
  }
  return canReturn && !returning ? { departure, returning: day } : { departure: day }
}
