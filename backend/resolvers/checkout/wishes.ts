/*
 * Turns the discounts a customer asks for into wishes in euro cents, the unit of the till's
 * balances. It checks the form of the input only: the nights of a deal, the currency and the sign
 * of each amount.
 */
import { type InputOf } from '../../inputOf'
import { refusal } from '../../refusal'
import { type UserRequest } from '../../request'
import { type Stay } from '../../world/inventory/priceStay'
import { type BalanceName } from '../../world/payments/balances'
import { type Wishes } from '../../world/payments/discounts'
import { type PriceInput } from './priceInput'

/** Whether the customer has that much is asked when the booking is paid, not here. */
export function readWishes(
  input: InputOf<'PaymentDiscountInput'> = {},
  { arrival, departure }: Stay,
  { user, world, pricing }: UserRequest,
): Wishes {
  const { fixedPriceDealNights: nights } = input
  // A stay from day 10 to day 13 has 3 nights, so a fixed price deal must name exactly 3 or be
  // left out.
  if (nights !== undefined && nights !== departure - arrival) {
    throw refusal('BAD_USER_INPUT', 'A deal is for all nights of the stay.')
  }
  const valueOf = (euroCents: number) => pricing.price(pricing.exchange(euroCents)).value

  function euroCentsOf(amount: PriceInput | undefined, name: BalanceName) {
    if (!amount) return 0
    if (amount.currency !== pricing.currency || amount.value < 0) {
      throw refusal('BAD_USER_INPUT', `An amount is in ${pricing.currency}, and not below 0.`)
    }
    // Exchanged there and back, a whole balance could be a cent off.
    const balance = world.till.balancesOf(user)[name]
    if (amount.value === valueOf(balance)) return balance
    // The rate comes from a large sum, so that rounding hardly affects it. If 1e8 euro cents are
    // worth 1100000, an amount of 55 becomes 5000 euro cents.
    return Math.round((amount.value / valueOf(1e8)) * 1e8)
  }

  // Nights of a fixed price deal take precedence when isPriceDeal is set as well.
  return {
    deal: nights ? 'FIXED_PRICE_DEAL' : input.isPriceDeal ? 'PRICE_DEAL' : undefined,
    code: input.qzVoucherCode,
    direvodiz: euroCentsOf(input.benefitAmt, 'direvodiz'),
    evouchers: euroCentsOf(input.evoucherAmt, 'evouchers'),
    evouchersOfMarketer: euroCentsOf(input.evoucherOnBehalfOfMarketerAmt, 'evouchersOfMarketer'),
    cashback: euroCentsOf(input.cashbackAmt, 'cashback'),
  }
}
