import { type Request } from '../../request'
import {
  cancellationTextsOn,
  feeOn,
  refundTypeOf,
  termsOn,
} from '../../world/bookings/cancellation'
import { houseFactsOf } from '../../world/hotels/houseFacts'
import { dealSharesOf } from '../../world/inventory/dealShares'
import { priceStay, type Quote, sumsOf } from '../../world/inventory/priceStay'
import { cancellationOf } from '../../world/inventory/rates'

/** The total of a quote as the customer sees it. */
export function priceAnswer(quote: Quote, { pricing }: Request) {
  const { house, rooms, campaignDiscountPercent } = quote
  const regular = campaignDiscountPercent
    ? priceStay(house, quote, rooms, { campaignIsActive: false })
    : quote
  return pricing.price(sumsOf(quote, pricing.exchange).total, {
    earnings: houseFactsOf(house).earnings,
    campaignDiscountPercent,
    beforeDiscount: sumsOf(regular, pricing.exchange).total,
  })
}

/**
 * With the price deal of the house, else with its benefit deal. Free nights show at the till only, and
 * during the campaign nothing is quoted that the payment refuses.
 */
export function dealAnswer(quote: Quote, { pricing: { price, exchange }, world }: Request) {
  const share = world.campaignIsActive
    ? undefined
    : dealSharesOf(quote).find(({ deal }) => deal.type !== 'FIXED_PRICE_DEAL')
  const difference = exchange(share?.euroCents ?? 0)
  return {
    dealPrice: share && price(sumsOf(quote, exchange).total - difference),
    dealPriceDifference: price(difference),
  }
}

export function feesAnswer({ fees }: Quote, { pricing }: Request) {
  return {
    items: fees.map(({ name, type, text, amount, isInPrice }) => ({
      name,
      type,
      text,
      amount: pricing.price(pricing.exchange(amount)),
      includedInPrice: isInPrice,
    })),
  }
}

/** As it stands today, at the rate of the first room. */
export function refundAnswer({ rooms, arrival }: Quote, { world }: Request) {
  const terms = termsOn(world.today, cancellationOf(rooms[0]!.rate, arrival))
  return {
    terms,
    refundType: refundTypeOf(feeOn(world.today, terms)),
    texts: () => cancellationTextsOn(world.today, terms),
  }
}
