import { useReactiveVar } from '@apollo/client/react'
import { useState } from 'react'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { getOfferedMethods } from '#/booking_operations/paymentMethods'
import { config } from '#/config'
import { useCheckout } from '#/rooms/form/checkout'
import { areAllPricesKnown, hasError } from '#/rooms/selection/roomsSelections'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { type EPaymentBalance, getBalances } from '../balances/balances'
import { useDeal } from '../deals/useDeal'
import { correctPaymentType, type PaymentType } from '../method/paymentType'
import { canSpendBalances, getInputSources, type Means, type Purchase } from '../purchase'
import { usePriceCalculation } from './usePriceCalculation'

/** What the person has pressed. What of it counts depends on what is offered. */
export interface Choices {
  paymentType: PaymentType
  wantsDeal: boolean
  /** Absent until it is known that a deposit can be paid. */
  payDepositOnly?: boolean
  appliedVoucherCode?: string
  appliedBalances: EPaymentBalance[]
}

const firstChoices: Choices = {
  paymentType: config.ENV === 'test' ? 'INGENICO' : 'STRIPE',
  wantsDeal: true,
  appliedBalances: [],
}

export type Quote = ReturnType<typeof useQuote>

/** The choices on the payment screen and the price that follows from them. */
export function useQuote(purchase: Purchase, means: Means, isPriceDealEnabled: boolean) {
  const form = useReactiveVar(useCheckout().form)
  const { campaignIsActive } = useLocalConfiguration()
  const [choices, setChoices] = useState(firstChoices)
  const choose = (part: Partial<Choices>) => setChoices((former) => ({ ...former, ...part }))

  // Nothing is spent that the person does not see chosen.
  const deal = useDeal(purchase, means, form)
  const isDealChosen =
    choices.wantsDeal && !campaignIsActive && 'isAffordable' in deal && deal.isAffordable
  const balances = getBalances(means.userCashbackStatus)
  const areBalancesOffered = canSpendBalances(purchase, means)
  const appliedBalances = choices.appliedBalances.filter(
    (name) => areBalancesOffered && balances[name].value > 0,
  )
  const amountOf = (name: EPaymentBalance) =>
    appliedBalances.includes(name) ? balances[name] : undefined
  const payDepositOnly = choices.payDepositOnly ?? false

  const sources = {
    ...getInputSources(purchase, form),
    usePriceDeal:
      deal.kind === 'awaited' ? isPriceDealEnabled : deal.kind === 'points' && isDealChosen,
    benefitAmt: deal.kind === 'tessarin' && isDealChosen ? balances.tessarin : undefined,
    qzVoucherCode: choices.appliedVoucherCode,
    evoucherAmt: amountOf('qrbVoucher'),
    evoucherOnBehalfOfMarketerAmt: amountOf('qrbVoucherMarketer'),
    cashbackAmt: amountOf('qrbSaldo'),
    isDeposit: payDepositOnly,
  }
  const getBookingInput = (forPriceCalculation: boolean) =>
    formDataToBookingInput({ ...sources, forPriceCalculation })

  const rooms = purchase.roomsSelections ?? []
  const price = usePriceCalculation(
    areAllPricesKnown(rooms) ? getBookingInput(true) : undefined,
    payDepositOnly,
  )
  const { calculation, conditions } = price.answer ?? {}

  const isLeftToPay = calculation !== undefined && calculation.bookingFinalPrice.value > 0
  const { availablePaymentMethods } = conditions ?? means
  const offeredMethods = isLeftToPay ? getOfferedMethods(availablePaymentMethods) : []
  const isDepositPaymentPossible =
    offeredMethods.length > 0 && conditions?.isDepositPaymentPossible === true
  if (isDepositPaymentPossible && choices.payDepositOnly === undefined) {
    choose({ payDepositOnly: true })
  }
  if (!isDepositPaymentPossible && payDepositOnly) choose({ payDepositOnly: false })

  return {
    calculation,
    /** "current" only while the calculation is that of these very choices. */
    status: deal.kind === 'awaited' ? 'pending' : price.status,
    askAgain: price.askAgain,
    lacksRoomPrice: hasError(rooms),
    choose,
    getBookingInput,
    deal,
    isDealChosen,
    balances,
    areBalancesOffered,
    appliedBalances,
    appliedVoucherCode: choices.appliedVoucherCode,
    offeredMethods,
    paymentType: correctPaymentType(choices.paymentType, offeredMethods),
    isDepositPaymentPossible,
    payDepositOnly,
  }
}
