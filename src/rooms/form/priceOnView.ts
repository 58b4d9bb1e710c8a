import { isSameAmount } from '#/display/price/isSameAmount'

/** What a person has last seen of the price. What is absent is not held against the present one. */
export interface PriceOnView {
  /** What the chosen rooms cost. */
  rooms?: number
  /** Before all discounts. It can hold more than the rooms, such as a tax. Absent until the payment shows it. */
  total?: number
  /** What is charged now. Absent when the person was led to the new amount, whatever it is. */
  due?: number
  /** Only a deposit is due. */
  isDeposit?: boolean
  /** All that was chosen at the payment and has a part in the price. */
  choices?: string
  /** How many come to a property of the club. The form asks for it, and the total can depend on it. */
  clubGuests?: string
}

/**
 * Whether more would be paid than was last shown, though nobody has chosen so. How it is paid explains
 * another amount due, but never a higher total. That counts also where a voucher pays all: it spends more.
 */
export function hasRisen(shown: PriceOnView, now: PriceOnView) {
  const hasSameChoices = now.choices === shown.choices
  const isTotalComparable = shown.total !== undefined && now.clubGuests === shown.clubGuests
  if (!isTotalComparable) {
    const isDepositLost = shown.isDeposit === true && !now.isDeposit && hasSameChoices
    return isDepositLost || isMore(now.rooms, shown.rooms)
  }
  return isMore(now.total, shown.total) || (hasSameChoices && isMore(now.due, shown.due))
}

function isMore(now = 0, shown = Infinity) {
  return now > shown && !isSameAmount(now, shown)
}
