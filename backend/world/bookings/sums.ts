/*
 * Works out the amounts of one booking in the customer's currency. The price and its fees give the
 * total, the reductions come off it, and what remains is the base for deposit, cancellation fee
 * and refund. The order matters, since each step needs the result of the one before. Amounts are
 * exchanged one by one and added afterwards, so the items shown to a customer add up to the total.
 */
import { type Day } from '../days'
import { euroCentsPerNivolet } from '../prices'
import { type Booking, roomsOf } from './booking'
import { cancellationFeeOf, shareGivenBack } from './cancellation'

/** What a booking costs, in the smallest unit of the customer's currency. */
export interface BookingSums {
  /**
   * In the order of the booking's fees, including those that are paid at the property and are not
   * part of the total.
   */
  fees: number[]
  withoutFees: number
  total: number
  /** What is paid with other means than money. */
  reductions: Record<Reduction, number>
  /** What is left to pay in money. */
  toPay: number
  deposit: number
  restAfterDeposit: number
  cancellationFee: number
  /**
   * Money only; nivolets are given back separately. Worked out for a cancellation today, whether
   * or not the booking is cancelled.
   */
  refund: number
  nivoletsBack: number
}

type Reduction =
  'nivolets' | 'voucher' | 'direvodiz' | 'evouchers' | 'evouchersOfMarketer' | 'cashback'

export function sumUp(
  booking: Booking,
  exchange: (euroCents: number) => number,
  today: Day,
): BookingSums {
  const { discount, payment } = booking
  const { fees, withoutFees, total } = totalsOf(booking, exchange)
  const reductions = reductionsOf(booking, exchange, total)
  const toPay = total - sum(Object.values(reductions))

  // Without a percentage, a due date alone makes the deposit the whole amount. With neither there
  // is no deposit.
  const depositPercent = payment.depositPercent ?? (payment.depositDue ? 100 : 0)
  const deposit = Math.round((toPay * depositPercent) / 100)
  const paid = { open: 0, 'deposit paid': deposit, 'fully paid': toPay }[payment.state]

  const fee = cancellationFeeOf(booking, today)
  // The percentage is taken from the money to pay, not from the total. With 20000 to pay and a fee
  // of 80 percent the fee is 16000: a fully paid booking gets 4000 back, one with a deposit of
  // 6000 gets 0 and not a negative sum. A fixed fee is in euro cents and has to be exchanged.
  const cancellationFee =
    'percent' in fee ? Math.round((toPay * fee.percent) / 100) : exchange(fee.amount)

  return {
    fees,
    withoutFees,
    total,
    reductions,
    toPay,
    deposit,
    restAfterDeposit: toPay - deposit,
    cancellationFee,
    refund: Math.max(0, paid - cancellationFee),
    nivoletsBack: Math.round((discount?.nivolets ?? 0) * shareGivenBack(fee)),
  }
}

function totalsOf(booking: Booking, exchange: (euroCents: number) => number) {
  const { subject } = booking
  const fees = booking.fees.map((fee) => exchange(fee.amount))
  const withoutFees =
    subject.kind === 'transport'
      ? exchange(subject.fare)
      : sum(roomsOf(booking).map((room) => exchange(room.price)))
  // The index links the exchanged amounts to their fees, so both lists must keep the same order.
  const total = withoutFees + sum(fees.filter((_, index) => booking.fees[index]!.isInPrice))
  return { fees, withoutFees, total }
}

/** What covers the price in euros covers it in every currency: the largest part takes the odd cent. */
function reductionsOf(booking: Booking, exchange: (euroCents: number) => number, total: number) {
  const { discount } = booking
  const inEuros: Record<Reduction, number> = {
    nivolets: (discount?.nivolets ?? 0) * euroCentsPerNivolet,
    voucher: discount?.voucher?.amount ?? 0,
    direvodiz: discount?.direvodiz ?? 0,
    evouchers: discount?.evouchers ?? 0,
    evouchersOfMarketer: discount?.evouchersOfMarketer ?? 0,
    cashback: discount?.cashback ?? 0,
  }
  const names = Object.keys(inEuros) as Reduction[]
  const reductions = { ...inEuros }
  for (const name of names) reductions[name] = exchange(inEuros[name])

  const left = total - sum(Object.values(reductions))
  // Compared in euro cents, before any exchange can round. The identity function makes totalsOf
  // return the price in euros.
  const isCovered = sum(Object.values(inEuros)) === totalsOf(booking, (cents) => cents).total
  // Of equal amounts the first in the order of inEuros wins.
  const largest = names.reduce((one, other) => (inEuros[other] > inEuros[one] ? other : one))
  // Two parts of 505 cover 1010. An exchange that multiplies by 1.1 and rounds makes them 556
  // each, but the total 1111, so left is -1 and one part drops to 555. Without this step the
  // customer would have -1 to pay. A positive rest of a booking that is not covered stays as money
  // to pay.
  if (isCovered || left < 0) reductions[largest] += left
  return reductions
}

/**
 * Starts from 0 because a booking may have no fees, and reduce without a start throws on an empty
 * list.
 */
function sum(amounts: number[]) {
  return amounts.reduce((total, amount) => total + amount, 0)
}
