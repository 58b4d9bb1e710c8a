import { dayjs, type Dayjs } from '#/i18n/dates'

/**
 * The day until which a club booking must be paid in full: a week before the arrival, or today when
 * the week has begun. With more than two weeks left there is none, a deposit will do.
 */
export function getClubPayByDate(arrival: Dayjs): Dayjs | undefined {
  const now = dayjs()
  const daysLeft = Math.ceil(arrival.diff(now, 'day', true))
  if (daysLeft > 15) return undefined
  return daysLeft > 7 ? arrival.subtract(7, 'day') : now
}
