import { makeVar, type ReactiveVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { useSyncExternalStore } from 'react'
import { useRouteParams } from '#/navigation/useRouteParams'
import type { ZantorOfferSelection } from '../selection/zantorOfferSelection'
import {
  type CheckoutForm,
  type CheckoutFormFields,
  checkoutFormSetters,
  initialCheckoutFormFields,
} from './checkoutFormFields'
import { firstPaymentChoices, type PaymentChoices } from './paymentChoices'
import { type PriceOnView } from './priceOnView'

/**
 * Begins when rooms or an offer are chosen, and is handed on from each of its steps to the next. Two that
 * lie above one another share nothing.
 */
export interface Checkout {
  form: CheckoutForm
  /** The form as the profile has filled it. */
  filledForm: CheckoutForm
  /** The supplier's offer as it stands now. Each step sees it change. */
  offer: ReactiveVar<ZantorOfferSelection | undefined>
  choices: ReactiveVar<PaymentChoices>
  /** Absent until the payment opens. No choice: the next checkout of the hotel does not get it back. */
  priceOnView: ReactiveVar<PriceOnView | undefined>
  /** One of its payments has become a booking. That may be learnt long after its screens have closed. */
  isBooked: ReactiveVar<boolean>
}

export function beginCheckout(offer?: ZantorOfferSelection): Checkout {
  return {
    form: makeVar(initialCheckoutFormFields),
    filledForm: makeVar(initialCheckoutFormFields),
    offer: makeVar(offer),
    choices: makeVar(firstPaymentChoices),
    priceOnView: makeVar<PriceOnView | undefined>(undefined),
    isBooked: makeVar(false),
  }
}

/** The checkout of the step that shows the component. */
export const useCheckout = () => useRouteParams<'CheckoutDetails'>().checkout

export const useCheckoutFormSetters = () => checkoutFormSetters(useCheckout().form)

/** All fields and setters. Whoever uses it is drawn again at every typed letter. */
export const useCheckoutFormFields = () => ({
  ...useReactiveVar(useCheckout().form),
  ...useCheckoutFormSetters(),
})

/** Draws again only when the picked value changes. Pick what the record holds, not a new object. */
export function useCheckoutFormValue<Value>(pick: (fields: CheckoutFormFields) => Value): Value {
  const { form } = useCheckout()
  const subscribe = (onChange: () => void) => {
    // A reactive variable tells each listener of one change only.
    let stop = form.onNextChange(function listen() {
      stop = form.onNextChange(listen)
      onChange()
    })
    return () => stop()
  }
  return useSyncExternalStore(subscribe, () => pick(form()))
}
