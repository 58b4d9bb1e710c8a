import { type SearchDates } from '#/display/searchDates'
import { addDays, daysBetween } from '#/ui/calendar/days'
import { type MarkedDates, markRange, plainMarking } from '#/ui/calendar/markedDates'

/** The stay while it is being chosen. */
export interface StaySelection extends SearchDates {
  /** The end that the next day is meant for, when the person has said so. */
  focus: 'none' | 'checkIn' | 'checkOut'
  /** Days on which the stay of a lone check-in cannot end. */
  closedDays: string[]
}

/**
 * What is known of a room's days; absent when no room limits the choice. A `marked` day is an edge
 * day: the first or last of another booking, which one end of the stay may share.
 */
type Availability = MarkedDates | undefined

export const noSelection: StaySelection = {
  checkIn: '',
  checkOut: '',
  focus: 'none',
  closedDays: [],
}

/** The stay as it is, even across days that are taken, but for an end that has passed meanwhile. */
export function selectStay({ checkIn, checkOut }: SearchDates, today: string): StaySelection {
  return {
    ...noSelection,
    checkIn: checkIn >= today ? checkIn : '',
    checkOut: checkOut > today || checkIn >= today ? checkOut : '',
  }
}

/** The selection after a tap on a day. */
export function updateDates(
  selection: StaySelection,
  day: string,
  availability: Availability,
): StaySelection {
  const isBlocked = (each: string) => isDayBlocked(each, selection, availability)
  if (isBlocked(day)) return selection

  const { checkIn, checkOut } = placeDay(selection, day)
  if (!checkIn) return { ...noSelection, checkOut }
  if (!checkOut || (availability?.[checkIn]?.marked && availability[checkOut]?.marked)) {
    return loneCheckIn(checkIn, availability)
  }
  const hasConflict =
    isBlocked(checkIn) ||
    isBlocked(checkOut) ||
    daysBetween(checkIn, checkOut).some((night) => isUnavailable(night, availability))
  return hasConflict ? loneCheckIn(checkOut, availability) : { ...noSelection, checkIn, checkOut }
}

/** What the calendar shows. With a room, only the days of which something is known. */
export function getAllDates(selection: StaySelection, availability: Availability): MarkedDates {
  const marks = markSelection(selection)
  if (!availability) return marks
  return Object.fromEntries(
    Object.entries(availability).map(([day, marking]) => [day, marks[day] ?? marking]),
  )
}

/** The end of the stay that borders on another booking. */
export function getLinkableDate({ checkIn, checkOut }: SearchDates, availability: Availability) {
  return [checkIn, checkOut].find((day) => availability?.[day]?.marked)
}

function placeDay({ checkIn, checkOut, focus }: StaySelection, day: string): SearchDates {
  if (focus === 'checkOut') return { checkIn: checkIn < day ? checkIn : '', checkOut: day }
  if (focus === 'checkIn' || !checkIn) {
    return { checkIn: day, checkOut: checkOut > day ? checkOut : '' }
  }
  return !checkOut && day > checkIn ? { checkIn, checkOut: day } : { checkIn: day, checkOut: '' }
}

/** A lone check-in is not held against the person while the check-out is looked for. */
function isDayBlocked(day: string, selection: StaySelection, availability: Availability) {
  const { checkIn, checkOut, focus } = selection
  const isKept = day === checkIn && !checkOut && focus !== 'checkIn' && !!availability?.[day]
  return isUnavailable(day, availability) && !isKept
}

/** A day of which nothing is known is not promised. */
function isUnavailable(day: string, availability: Availability) {
  return !!availability && (availability[day]?.disabled ?? true)
}

/** Its stay has to end before the next day that is taken, and only one end may be an edge day. */
function loneCheckIn(checkIn: string, availability: Availability): StaySelection {
  const closedDays = []
  let isCutOff = false
  for (let day = addDays(checkIn, 1); availability?.[day]; day = addDays(day, 1)) {
    const isSecondEdge = availability[checkIn]?.marked && availability[day]?.marked
    isCutOff ||= isUnavailable(day, availability)
    if (isCutOff || isSecondEdge) closedDays.push(day)
  }
  return { ...noSelection, checkIn, closedDays }
}

function markSelection({ checkIn, checkOut, closedDays }: StaySelection): MarkedDates {
  const marks: MarkedDates = {}
  for (const day of closedDays) marks[day] = { ...plainMarking, disabled: true }
  return { ...marks, ...markRange(checkIn, checkOut) }
}
