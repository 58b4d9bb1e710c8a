import { isSameAmount } from '#/display/price/isSameAmount'

/** What a person has last seen of the price. What is absent is not held against the present one. */
export interface PriceOnView {
  /** What the chosen rooms cost, until a total was shown: that can hold more, such as a tax. */
  rooms?: number
  /** Before all discounts. */
  total?: number
  /** What is charged now. Absent when the person was led to the new amount, whatever it is. */
  due?: number
  /** All that was chosen and has a part in the price. */
  choices?: string
}

/**
 * Whether more would be paid than was last shown, though nobody has chosen so. An own choice explains
 * another amount due, but never a higher total. That counts also where a voucher pays all: it spends more.
 */
export function hasRisen(shown: PriceOnView, now: PriceOnView) {
  return (
    isMore(now.rooms, shown.rooms) ||
    isMore(now.total, shown.total) ||
    (now.choices === shown.choices && isMore(now.due, shown.due))
  )
}

function isMore(now = 0, shown = Infinity) {
  return now > shown && !isSameAmount(now, shown)
}
