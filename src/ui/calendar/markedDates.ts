import { daysBetween } from './days'

export interface Marking {
  /** A night within a chosen range, or a lone chosen day. */
  selected: boolean
  /** When false, the day can be chosen even where days are disabled by default. */
  disabled: boolean
  /** A lone chosen day both starts and ends its range. */
  startingDay: boolean
  endingDay: boolean
  /** Stands out with a gold number and a gold dot. */
  marked: boolean
}

/** The markings by their days, as in 2030-02-03. */
export type MarkedDates = Record<string, Marking>

/** To build others from: `{ ...plainMarking, selected: true }`. */
export const plainMarking: Marking = {
  selected: false,
  disabled: false,
  startingDay: false,
  endingDay: false,
  marked: false,
}

/** Two circles with a band between them, or one circle where there is only one day. */
export function markRange(first = '', last = ''): MarkedDates {
  const marks: MarkedDates = {}
  if (first) {
    marks[first] = { ...plainMarking, selected: !last, startingDay: true, endingDay: !last }
    for (const day of daysBetween(first, last)) marks[day] = { ...plainMarking, selected: true }
  }
  if (last)
    marks[last] = { ...plainMarking, startingDay: !first || first === last, endingDay: true }
  return marks
}

export function isSameMarking(one?: Marking, other?: Marking) {
  return (
    one?.selected === other?.selected &&
    one?.disabled === other?.disabled &&
    one?.startingDay === other?.startingDay &&
    one?.endingDay === other?.endingDay &&
    one?.marked === other?.marked
  )
}
