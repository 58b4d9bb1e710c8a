/*
 * Splits the price of a quote among deals, a voucher code and balances. A single running remainder
 * is lowered by each step in turn, so the order of the steps decides who pays what. Nothing is
 * spent here: the result only says what would be taken.
 */
import { type Discount } from '../bookings/booking'
import { dealSharesOf } from '../inventory/dealShares'
import { type Quote, sumsOf } from '../inventory/priceStay'
import { type BalanceName } from './balances'
import { judgeVoucherCode, type VoucherVerdict } from './voucherCodes'

/** What the customer wants to pay with besides money. Of each balance the most, in euro cents. */
export interface Wishes extends Record<Exclude<BalanceName, 'nivolets'>, number> {
  deal?: 'PRICE_DEAL' | 'FIXED_PRICE_DEAL'
  code?: string
}

/** Deals come off first, then the code, then the balances. None takes more than is left to pay. */
export function workOutDiscount(
  quote: Quote,
  wishes: Wishes,
  usedCodes: ReadonlySet<string>,
): { discount?: Discount; voucherVerdict?: VoucherVerdict } {
  const { total } = sumsOf(quote)
  let left = total
  function take(amount: number) {
    const taken = Math.min(amount, left)
    left -= taken
    return taken
  }

  const shares = dealSharesOf(quote)
  const pointsDeal = shares.find(({ deal }) => deal.type === wishes.deal)
  const benefitDeal = pointsDeal
    ? undefined
    : shares.find(({ deal }) => deal.type === 'BENEFIT_DEAL')
  take(pointsDeal?.euroCents ?? 0)
  // Held down by the wish, by the worth of the benefit deal and by what is left; without such a
  // deal it is 0.
  const direvodiz = take(Math.min(wishes.direvodiz, benefitDeal?.euroCents ?? 0))

  const { code, evouchers, evouchersOfMarketer, cashback } = wishes
  // Has to be known before the code is judged, as a code that stands alone fails beside a deal or
  // a balance.
  const isCombined = left < total || evouchers + evouchersOfMarketer + cashback > 0
  const voucherVerdict =
    code === undefined ? undefined : judgeVoucherCode(code, { total, isCombined, usedCodes })

  // The fields are evaluated from top to bottom and take as they go, so moving them changes the
  // amounts. Of 200_00, TRIP10 takes 20_00, and a cashback wish of 300_00 then gets 180_00.
  const discount: Discount = {
    nivolets: pointsDeal?.nivolets ?? 0,
    direvodiz,
    voucher:
      code && voucherVerdict && 'amount' in voucherVerdict
        ? { code, amount: take(voucherVerdict.amount) }
        : undefined,
    evouchers: take(evouchers),
    evouchersOfMarketer: take(evouchersOfMarketer),
    cashback: take(cashback),
    client: pointsDeal?.deal.client ?? 'VOYARO',
  }
  // A rejected code still yields a discount, but one without a voucher.
  return { discount: left < total || voucherVerdict ? discount : undefined, voucherVerdict }
}
