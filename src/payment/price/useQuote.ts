import { useReactiveVar } from '@apollo/client/react'
import { useLayoutEffect } from 'react'
import { combine } from '#/api/useLatestAnswer'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { getOfferedMethods } from '#/booking_operations/paymentMethods'
import { isLeftToPay } from '#/display/price/isLeftToPay'
import { useCheckout } from '#/rooms/form/checkout'
import { type EPaymentBalance, type PaymentChoices } from '#/rooms/form/paymentChoices'
import { areAllPricesKnown, hasError } from '#/rooms/selection/roomsSelections'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { getBalances } from '../balances/balances'
import { useDeal } from '../deals/useDeal'
import { correctPaymentType, firstPaymentType } from '../method/paymentType'
import { canSpendBalances, getInputSources, type Means, type Purchase } from '../purchase'
import { usePriceCalculation } from './usePriceCalculation'

export type Quote = ReturnType<typeof useQuote>

/** What of the checkout's choices counts, and the price that follows from them. */
export function useQuote(purchase: Purchase, means: Means, isPriceDealEnabled: boolean) {
  const checkout = useCheckout()
  const form = useReactiveVar(checkout.form)
  const choices = useReactiveVar(checkout.choices)
  const choose = (part: Partial<PaymentChoices>) =>
    void checkout.choices({ ...checkout.choices(), ...part })
  const { campaignIsActive } = useLocalConfiguration()

  // Nothing is spent that the person does not see chosen.
  const deal = useDeal(purchase, means, form)
  const isDealChosen =
    !campaignIsActive &&
    (deal.kind === 'unknown'
      ? (choices.wantsDeal ?? isPriceDealEnabled)
      : deal.kind !== 'none' && deal.isAffordable && choices.wantsDeal !== false)
  const isDealFailed = deal.kind === 'unknown' && deal.status === 'failed'
  const balances = getBalances(means.userCashbackStatus)
  const areBalancesOffered = canSpendBalances(purchase, means)
  const appliedBalances = choices.appliedBalances.filter(
    (name) => areBalancesOffered && balances[name].value > 0,
  )
  const amountOf = (name: EPaymentBalance) =>
    appliedBalances.includes(name) ? balances[name] : undefined
  const { payDepositOnly = false, voucherCode } = choices
  // Its field has gone meanwhile.
  const isCodeApplied = voucherCode.isApplied && !campaignIsActive
  const isReduced = (isDealChosen && !isDealFailed) || isCodeApplied || appliedBalances.length > 0

  const sources = {
    ...getInputSources(purchase, form),
    usePriceDeal: deal.kind !== 'tessarin' && isDealChosen && !isDealFailed,
    benefitAmt: deal.kind === 'tessarin' && isDealChosen ? balances.tessarin : undefined,
    qzVoucherCode: isCodeApplied ? voucherCode.text : undefined,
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

  const { availablePaymentMethods } = conditions ?? means
  const offeredMethods =
    calculation && isLeftToPay(calculation.bookingFinalPrice)
      ? getOfferedMethods(availablePaymentMethods)
      : []
  const isDepositPaymentPossible =
    offeredMethods.length > 0 && conditions?.isDepositPaymentPossible === true

  // In place of a deal whose price has failed, the normal price is shown, but only paid if it is wanted.
  const isDealNeeded = deal.kind === 'unknown' && (isDealChosen || !isDealFailed)
  const { status } = combine(isDealNeeded ? [deal, price] : [price])

  // What is chosen at first is kept like what was pressed. Only an answer drops a deposit: neither a slow
  // nor a lost one turns it into the full price. All before the drawing, as the next press may pay.
  useLayoutEffect(() => {
    if (deal.kind !== 'unknown' && isDealChosen && !choices.wantsDeal) choose({ wantsDeal: true })
    if (price.status !== 'current') return
    if (isDepositPaymentPossible && choices.payDepositOnly === undefined) {
      choose({ payDepositOnly: true })
    }
    // Not absent again: a deposit that no method pays would be chosen anew for ever.
    // And only once all can be paid: until then it would pass for the person's own choice.
    if (!isDepositPaymentPossible && payDepositOnly && status === 'current') {
      choose({ payDepositOnly: false })
    }
  })

  return {
    calculation,
    /** "current" only while the calculation is that of these very choices. */
    status,
    askAgain: () => {
      if (isDealFailed) deal.askAgain()
      price.askAgain()
    },
    lacksRoomPrice: hasError(rooms),
    choose,
    /** Something chosen lowers the price, which might be had without it. */
    isReduced,
    chooseNormalPrice: () =>
      choose({
        wantsDeal: false,
        voucherCode: { ...voucherCode, isApplied: false },
        appliedBalances: [],
      }),
    getBookingInput,
    deal,
    isDealChosen,
    balances,
    areBalancesOffered,
    appliedBalances,
    voucherCode,
    offeredMethods,
    paymentType: correctPaymentType(choices.method ?? firstPaymentType, offeredMethods),
    isDepositPaymentPossible,
    payDepositOnly,
  }
}
