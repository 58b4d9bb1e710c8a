/*
 * Knows what a customer has to pay with at the start, and checks a discount against it.
 * balanceNames is the single list from which the types and the check in canAfford follow.
 */
import { type Discount } from '../bookings/booking'
import { type User } from '../users'

/** What a member of the cashback programme can pay with: Nivolets, and the rest in euro cents. */
export type Balances = Record<BalanceName, number>

export const balanceNames = [
  'nivolets',
  'direvodiz',
  'evouchers',
  'evouchersOfMarketer',
  'cashback',
] as const

export type BalanceName = (typeof balanceNames)[number]

const emptyBalances: Readonly<Balances> = {
  nivolets: 0,
  direvodiz: 0,
  evouchers: 0,
  evouchersOfMarketer: 0,
  cashback: 0,
}

const byCustomer: Record<number, Partial<Balances>> = {
  4102: { nivolets: 2400.5, direvodiz: 120_00, evouchers: 25_00, cashback: 12_40 },
  4103: { nivolets: 12.5, evouchers: 20_00, evouchersOfMarketer: 5000_00, cashback: 7_15 },
  4105: { nivolets: 30_000, direvodiz: 8_00, evouchers: 100_00 },
  4110: { nivolets: 640, cashback: 310_80 },
}

export function firstBalancesOf({ customerNumber }: User): Balances {
  // A new object each time. Balances that are not listed stay 0, and so do all of them for an
  // unknown customer.
  return { ...emptyBalances, ...byCustomer[customerNumber] }
}

export function canAfford(balances: Balances, discount: Discount | undefined) {
  // Each balance has to cover its own part, since a surplus in one does not help another.
  return balanceNames.every((name) => (discount?.[name] ?? 0) <= balances[name])
}

/** Points and Direvodiz are spent without one. */
export function needsPin(
  discount: Pick<Balances, 'evouchers' | 'evouchersOfMarketer' | 'cashback'>,
) {
  return discount.evouchers + discount.evouchersOfMarketer + discount.cashback > 0
}
