import { getNightsBetween } from '#/display/searchDates'
import { dayjs } from '#/i18n/dates'
import { addDays, getToday } from '#/ui/calendar/days'
import {
  getDefaultTransportTravellers,
  type TransportLeg,
  type TransportSearchFilters,
  type TransportTripType,
} from '../transportSearch'

/** A search while it is being filled in. */
export interface TransportForm extends Omit<TransportSearchFilters, 'transports'> {
  transports: FormLeg[]
  /** Its days count from when the form was opened, cleaned or renewed. */
  defaultLeg: FormLeg
}

export type FormLeg = Partial<TransportLeg> & Pick<TransportLeg, 'departureDate' | 'returnDate'>

const transportsLimit = 8
const minMultiTransports = 2

/** Only this very record is the default: travellers that were changed and changed back are not. */
const defaultTravellers = getDefaultTransportTravellers()

export function createForm(tripType: TransportTripType = 'ROUND'): TransportForm {
  const defaultLeg = { departureDate: addDays(getToday(), 1), returnDate: addDays(getToday(), 2) }
  return {
    tripType,
    transports: Array.from({ length: fewestLegs(tripType) }, () => defaultLeg),
    travellers: defaultTravellers,
    businessClass: false,
    defaultLeg,
  }
}

/** The same form, unless its trip would begin on a day that has passed: then it begins tomorrow. */
export function renewIfPast(form: TransportForm, today: string): TransportForm {
  const [defaultLeg] = moveAhead([form.defaultLeg], today)
  const transports = moveAhead(form.transports, today)
  const isSame = defaultLeg === form.defaultLeg && transports === form.transports
  return isSame ? form : { ...form, defaultLeg: defaultLeg!, transports }
}

/** All legs move by as many days, so that the stays between them keep their length. */
function moveAhead(legs: FormLeg[], today: string): FormLeg[] {
  const { departureDate } = legs[0]!
  if (departureDate >= today) return legs
  const days = getNightsBetween(dayjs(departureDate), dayjs(today)) + 1
  return legs.map((leg) => ({
    ...leg,
    departureDate: addDays(leg.departureDate, days),
    returnDate: addDays(leg.returnDate, days),
  }))
}

/** None while a place is missing. */
export function toSearchFilters(form: TransportForm): TransportSearchFilters | undefined {
  const { tripType, transports, travellers, businessClass } = form
  return transports.every(isComplete)
    ? { tripType, transports, travellers, businessClass }
    : undefined
}

export function areCustomFiltersSelected(form: TransportForm) {
  const { tripType, transports, defaultLeg } = form
  const isCustomTransportDefined = (leg: FormLeg) =>
    !!leg.origin ||
    !!leg.destination ||
    leg.departureDate !== defaultLeg.departureDate ||
    (tripType === 'ROUND' && leg.returnDate !== defaultLeg.returnDate)
  return (
    transports.length !== fewestLegs(tripType) ||
    transports.some(isCustomTransportDefined) ||
    form.travellers !== defaultTravellers ||
    form.businessClass
  )
}

/** Only the first leg is kept. */
export function switchTripType(form: TransportForm, tripType: TransportTripType): TransportForm {
  if (tripType === form.tripType) return form
  return addTransport({ ...form, tripType, transports: form.transports.slice(0, 1) })
}

export const canAddTransport = ({ tripType, transports }: TransportForm) =>
  tripType === 'MULTI_DESTINATION' && transports.length < transportsLimit

/** The new leg begins where the last one ends, and on its day. */
export function addTransport(form: TransportForm): TransportForm {
  if (!canAddTransport(form)) return form
  const { destination, departureDate } = form.transports.at(-1)!
  const leg = { origin: destination, ...toLegDates(departureDate) }
  return { ...form, transports: [...form.transports, leg] }
}

export const canDeleteTransport = ({ transports }: TransportForm) =>
  transports.length > minMultiTransports

export function deleteTransport(form: TransportForm, index: number): TransportForm {
  if (!canDeleteTransport(form)) return form
  return { ...form, transports: form.transports.filter((_, other) => other !== index) }
}

export function changeLeg(
  form: TransportForm,
  index: number,
  change: Partial<FormLeg>,
): TransportForm {
  const transports = form.transports.map((leg, other) =>
    other === index ? { ...leg, ...change } : leg,
  )
  return { ...form, transports }
}

/** The days on which a leg can depart, so that the legs stay in order. */
export function getDateBounds({ transports, defaultLeg }: TransportForm, index: number) {
  return {
    minDate: (transports[index - 1] ?? defaultLeg).departureDate,
    maxDate: transports[index + 1]?.departureDate,
  }
}

/** Every leg has a fitting return, in case that it becomes a round trip. */
export function toLegDates(departureDate: string, returning?: string) {
  const fits = !!returning && returning >= departureDate
  return { departureDate, returnDate: fits ? returning : addDays(departureDate, 1) }
}

function fewestLegs(tripType: TransportTripType) {
  return tripType === 'MULTI_DESTINATION' ? minMultiTransports : 1
}

function isComplete(leg: FormLeg): leg is TransportLeg {
  return !!leg.origin && !!leg.destination
}
