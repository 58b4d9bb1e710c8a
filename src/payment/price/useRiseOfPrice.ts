import { useReactiveVar } from '@apollo/client/react'
import { useLayoutEffect } from 'react'
import { useIsScreenInFront } from '#/navigation/useIsScreenInFront'
import { useIsAppInFront } from '#/platform/appState'
import { useCheckout, useCheckoutFormValue } from '#/rooms/form/checkout'
import { hasRisen } from '#/rooms/form/priceOnView'
import { getChosenAmount } from '#/rooms/selection/chosenRooms'
import { areAllPricesKnown } from '#/rooms/selection/roomsSelections'
import { type Completion } from '../complete/completion'
import { type Purchase } from '../purchase'
import { type Quote } from './useQuote'

interface Surroundings {
  purchase: Purchase
  quote: Quote
  /** Nothing else is awaited: the price stays until something changes it. */
  isSettled: boolean
  completion: Completion
  /** Has the person told before the next press. */
  onRise: () => void
}

/** Watches over what a person has seen of the price: an absence or another step can change it out of sight. */
export function useRiseOfPrice({ purchase, quote, isSettled, completion, onRise }: Surroundings) {
  const { priceOnView, choices: chosen } = useCheckout()
  const choices = useReactiveVar(chosen)
  const clubGuests = useCheckoutFormValue((fields) => fields.aurelisGuestsNumber)
  const isScreenInFront = useIsScreenInFront()
  const isAppInFront = useIsAppInFront()
  const rooms = areAllPricesKnown(purchase.roomsSelections ?? [])
    ? getChosenAmount(purchase).value
    : undefined

  const { calculation, status, payDepositOnly, isDepositPaymentPossible, voucherCode } = quote
  const isDeposit = payDepositOnly && isDepositPaymentPossible
  const now = calculation &&
    status === 'current' && {
      rooms,
      total: calculation.bookingTotalPrice.value,
      due: (isDeposit ? calculation.depositPrice : calculation.bookingFinalPrice).value,
      isDeposit,
      // Neither the method nor a code that is only typed has a part in the price.
      choices: JSON.stringify({
        ...choices,
        method: undefined,
        voucherCode: voucherCode.isApplied && voucherCode.text,
      }),
      clubGuests,
    }

  // With the drawing of each answer: a lost deposit or code is then dropped from the choices, which would
  // explain the higher amount.
  useLayoutEffect(() => {
    // The steps before have shown the rooms' price, before any answer can renew it here.
    const shown = priceOnView() ?? { rooms }
    if (!priceOnView()) priceOnView(shown)
    switch (completion.kind) {
      case 'idle': {
        if (!now) return
        const isRise = hasRisen(shown, now)
        if (isRise) onRise()
        if (isRise || (isSettled && isScreenInFront && isAppInFront)) priceOnView(now)
        return
      }
      // These dialogs lead to the price. Some of them also say that it has changed.
      case 'priceRisen':
        if (now) priceOnView(now)
        return
      case 'offerUpdated':
        priceOnView(now || {})
        return
      case 'paymentRejected':
      case 'priceCovered':
        priceOnView({ ...shown, due: undefined })
    }
  })
}
