import { defaultPrice } from '#/display/price/defaultPrice'
import { withoutRoundingNoise } from '#/display/price/withoutRoundingNoise'
import type { Price } from '#/display/priceFields'
import { getLocaleString, valueToEnum } from '#/i18n/languages'
import { useUser } from '#/session/userSession'
import { getRoomPrices, type RoomsSelections } from './roomsSelections'

/** The total as it is sent. Rooms whose price is not known are left out: see `areAllPricesKnown`. */
export function totalAmount(selections: RoomsSelections): Pick<Price, 'value' | 'currency'> {
  const prices = knownPrices(selections)
  return {
    value: withoutRoundingNoise(prices.reduce((sum, { value }) => sum + value, 0)),
    currency: (prices.at(-1) ?? defaultPrice).currency,
  }
}

/** The total as it is shown. The backend words single rooms only; a sum is worded here. */
export function totalPrice(selections: RoomsSelections, locale: string): Price {
  const [first, ...others] = knownPrices(selections)
  if (!first) return defaultPrice
  const { value, currency } = totalAmount(selections)
  const priceDisplay = others.length
    ? new Intl.NumberFormat(locale, { style: 'currency', currency }).format(value)
    : first.priceDisplay
  return { ...defaultPrice, value, currency, priceDisplay }
}

export function useTotalPrice(selections: RoomsSelections): Price {
  const [{ language }] = useUser()
  return totalPrice(selections, getLocaleString(valueToEnum(language)))
}

function knownPrices(selections: RoomsSelections) {
  return getRoomPrices(selections).flatMap((each) => (each.state === 'known' ? [each.price] : []))
}
