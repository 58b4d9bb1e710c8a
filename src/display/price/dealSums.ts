import type { Price } from '../priceFields'
import { getNightsCount, type SearchDates } from '../searchDates'
import { withoutRoundingNoise } from './withoutRoundingNoise'

/** How much of the price a deal saved, in whole percent: 33.9 % is 33 %. */
export function getDealDiscountPercentage(
  total: Pick<Price, 'value'> | null | undefined,
  discount: Pick<Price, 'value'> | null | undefined,
): number | undefined {
  if (!total || !discount || discount.value <= 0) return undefined
  if (total.value === 0) return 0
  return Math.trunc(withoutRoundingNoise((discount.value * 100) / total.value))
}

/** The Nivolets that a deal takes for the whole stay; `dealValue` is for one room and one night. */
export function getPriceDealValueTotal(
  dealValue: number | null | undefined,
  dates: SearchDates,
  roomsCount: number,
): number | undefined {
  if (dealValue == null) return undefined
  return dealValue * (getNightsCount(dates) ?? 0) * roomsCount
}
