import { useReactiveVar } from '@apollo/client/react'
import { useLayoutEffect, useRef } from 'react'
import { useIsScreenInFront } from '#/navigation/useIsScreenInFront'
import { useIsAppInFront } from '#/platform/appState'
import { useCheckout, useCheckoutFormValue } from '#/rooms/form/checkout'
import { type Completion } from '../complete/completion'
import { hasRisen, type PriceOnView } from './priceOnView'
import { type Quote } from './useQuote'

interface Surroundings {
  quote: Quote
  /** Nothing else is awaited: the price stays until something changes it. */
  isSettled: boolean
  completion: Completion
  /** Has the person told before the next press. */
  onRise: () => void
}

/** Watches over what a person has seen of the price, as an absence can change it out of sight. */
export function useRiseOfPrice({ quote, isSettled, completion, onRise }: Surroundings) {
  const choices = useReactiveVar(useCheckout().choices)
  const billingCountry = useCheckoutFormValue((fields) => fields.billingCountry)
  const isScreenInFront = useIsScreenInFront()
  const isAppInFront = useIsAppInFront()
  const shown = useRef<PriceOnView>(undefined)

  const { calculation, status, payDepositOnly, isDepositPaymentPossible, voucherCode } = quote
  const now = calculation &&
    status === 'current' && {
      total: calculation.bookingTotalPrice.value,
      due: (payDepositOnly && isDepositPaymentPossible
        ? calculation.depositPrice
        : calculation.bookingFinalPrice
      ).value,
      // Neither the method nor a code that is only typed has a part in the price.
      choices: JSON.stringify([
        { ...choices, method: undefined, voucherCode: voucherCode.isApplied && voucherCode.text },
        billingCountry,
      ]),
    }

  // With the drawing of each answer: a lost deposit or code is then dropped from the choices, which would
  // explain the higher amount.
  useLayoutEffect(() => {
    switch (completion.kind) {
      case 'idle': {
        if (!now) return
        const isRise = shown.current !== undefined && hasRisen(shown.current, now)
        if (isRise) onRise()
        if (isRise || (isSettled && isScreenInFront && isAppInFront)) shown.current = now
        return
      }
      // These dialogs lead to the price. Some of them also say that it has changed.
      case 'priceRisen':
        if (now) shown.current = now
        return
      case 'offerUpdated':
        shown.current = now || undefined
        return
      case 'paymentRejected':
      case 'priceCovered':
        if (shown.current) shown.current = { ...shown.current, due: undefined }
    }
  })
}
