import { dateInWords, type Day } from '../days'
import { type Booking, type CancellationTerms } from './booking'

type CancellationFee = CancellationTerms['fee']

export function isCancellable({ subject, cancelledOn, arrival }: Booking, today: Day): boolean {
  const isDeclined =
    subject.kind === 'club' &&
    ['REJECTED', 'HOTEL_CANCELLED', 'USER_CANCELED'].includes(subject.inquiry ?? '')
  return cancelledOn === undefined && arrival >= today && !isDeclined
}

/** A free time that has passed is no part of the terms any more. */
export function termsOn(day: Day, { freeUntil, fee }: CancellationTerms): CancellationTerms {
  return freeUntil !== undefined && day <= freeUntil ? { freeUntil, fee } : { fee }
}

export function feeOn(day: Day, terms: CancellationTerms): CancellationFee {
  const { freeUntil, fee } = termsOn(day, terms)
  return freeUntil === undefined ? fee : { percent: 0 }
}

/** For a cancelled booking the fee of that day, otherwise the fee of a cancellation today. */
export function cancellationFeeOf({ cancelledOn, cancellation }: Booking, today: Day) {
  return feeOn(cancelledOn ?? today, cancellation)
}

/** Of what was paid with other means than money. A fixed fee is kept from the money alone. */
export function shareGivenBack(fee: CancellationFee) {
  return 'percent' in fee ? 1 - fee.percent / 100 : 1
}

export function refundTypeOf(fee: CancellationFee) {
  if ('percent' in fee && fee.percent === 0) return 'FULLY_REFUNDABLE'
  return 'percent' in fee && fee.percent === 100 ? 'NONE' : 'PARTIALLY_REFUNDABLE'
}

/** The club's own terms stand in the app. */
export function cancellationTextsOf({ subject, cancelledOn, cancellation }: Booking, today: Day) {
  return subject.kind === 'club' ? [] : cancellationTextsOn(cancelledOn ?? today, cancellation)
}

export function cancellationTextsOn(day: Day, terms: CancellationTerms): string[] {
  const { freeUntil, fee } = termsOn(day, terms)
  if (!('percent' in fee)) return []
  if (freeUntil === undefined) {
    return [
      fee.percent === 100
        ? 'Non-refundable: a cancellation costs the whole price.'
        : `A cancellation costs ${fee.percent}% of the price.`,
    ]
  }
  return [
    `Free cancellation until ${dateInWords(freeUntil)}.`,
    `From ${dateInWords(freeUntil + 1)} a cancellation costs ${fee.percent}% of the price.`,
  ]
}
