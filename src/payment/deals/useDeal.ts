import { useApolloClient } from '@apollo/client/react'
import { type LatestAnswer, useLatestAnswer } from '#/api/useLatestAnswer'
import { fetchFinalPrice } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { type Price } from '#/display/priceFields'
import { getBenefitDeal, getFixedPriceDeal, getPriceDeal } from '#/display/property/deals'
import { type CheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { areAllPricesKnown } from '#/rooms/selection/roomsSelections'
import { getBalances } from '../balances/balances'
import { getInputSources, type Means, type Purchase } from '../purchase'
import { reportContext } from '../reportContext'

/** The one deal that a purchase is offered with. */
export type Deal =
  | { kind: 'points'; dealPrice: Price; nivolets: number; isAffordable: boolean }
  | { kind: 'tessarin'; dealPrice: Price; dealPriceDifference: Price; isAffordable: boolean }
  /** Its price is awaited, or could not be had. */
  | ({ kind: 'unknown' } & LatestAnswer<never>)
  | { kind: 'none' }

/**
 * An offer of the supplier states its deal, with Direvodiz for a balance that is high enough. Own rooms and
 * lower balances take a calculation of their own.
 */
export function useDeal(purchase: Purchase, means: Means, form: CheckoutFormFields): Deal {
  const client = useApolloClient()
  const { property, roomsSelections, zantorOfferSelection } = purchase
  const { dealTypes } = property
  const { kelmoraPspAvailable, userCashbackStatus } = means
  const balances = getBalances(userCashbackStatus)
  const showPriceDealChoice =
    kelmoraPspAvailable && Boolean(getPriceDeal(dealTypes) ?? getFixedPriceDeal(dealTypes))
  const showTessarinChoice =
    kelmoraPspAvailable && !showPriceDealChoice && getBenefitDeal(dealTypes) !== undefined

  const hasTessarin = balances.tessarin.value > 0
  const tessarinNeeded = zantorOfferSelection?.offer.dealPriceDifference.value ?? 0
  const isTessarinShort =
    showTessarinChoice && hasTessarin && balances.tessarin.value < tessarinNeeded
  const spent =
    showPriceDealChoice && roomsSelections
      ? { usePriceDeal: true }
      : isTessarinShort && { benefitAmt: balances.tessarin }
  const { answer, status, askAgain } = useLatestAnswer(
    spent && areAllPricesKnown(roomsSelections ?? [])
      ? formDataToBookingInput({
          ...getInputSources(purchase, form),
          ...spent,
          forPriceCalculation: true,
        })
      : undefined,
    (input) => fetchFinalPrice(client, input),
    reportContext,
  )

  const pointsDeal = (dealPrice: Price, nivolets = 0): Deal => {
    const isAffordable = userCashbackStatus.isCashbackUser && balances.nivolets >= nivolets
    return { kind: 'points', dealPrice, nivolets, isAffordable }
  }

  if (showPriceDealChoice && roomsSelections) {
    if (!answer) return { kind: 'unknown', status, askAgain }
    const { bookingFinalPrice, bookingTotalPrice, bookingDiscount } = answer
    // Of a single night, none is free.
    if (bookingFinalPrice.value >= bookingTotalPrice.value) return { kind: 'none' }
    return pointsDeal(bookingFinalPrice, bookingDiscount?.nivolets)
  }
  if (!zantorOfferSelection?.offer.dealPrice) return { kind: 'none' }
  const { dealPrice, dealPriceDifference } = zantorOfferSelection.offer
  if (showPriceDealChoice) return pointsDeal(dealPrice, zantorOfferSelection.priceDealValueTotal)
  if (!showTessarinChoice) return { kind: 'none' }
  const discount = isTessarinShort && status !== 'failed' ? answer?.bookingDiscount : undefined
  return {
    kind: 'tessarin',
    dealPrice: discount?.bookingTotalMinusVjPrice ?? dealPrice,
    dealPriceDifference: discount?.tessarinPrice ?? dealPriceDifference,
    isAffordable: hasTessarin,
  }
}
