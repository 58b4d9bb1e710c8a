import {
  type BookingPriceCalculation,
  type Discount,
} from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { isLeftToPay } from '#/display/price/isLeftToPay'
import { type PaymentType } from '../method/paymentType'

/** "KELMORA_PSP" is the e-payment, which spends points and balances. */
export type PaymentWay = 'KELMORA_PSP' | PaymentType

/** The checkouts that one press makes, in their order. */
export type PaymentPlan = readonly [PaymentWay] | readonly ['KELMORA_PSP', PaymentType]

interface Situation {
  calculation: Pick<BookingPriceCalculation, 'bookingFinalPrice' | 'bookingDiscount'>
  paymentType: PaymentType
  isAurelis: boolean
  kelmoraPspAvailable: boolean
  otherMethodAvailable: boolean
}

/** How the booking is paid. Nothing when no offered way can pay it. */
export function planPayment({
  calculation,
  paymentType,
  isAurelis,
  kelmoraPspAvailable,
  otherMethodAvailable,
}: Situation): PaymentPlan | undefined {
  const isPriceCovered = !isLeftToPay(calculation.bookingFinalPrice)
  const hasDiscount = spendsBalances(calculation.bookingDiscount)

  if (isPriceCovered) return kelmoraPspAvailable ? ['KELMORA_PSP'] : undefined
  if (isAurelis && paymentType === 'DIRECT_PAYMENT') {
    return hasDiscount && kelmoraPspAvailable ? ['KELMORA_PSP', paymentType] : [paymentType]
  }
  if (!otherMethodAvailable) return undefined
  // Only the club takes bank transfers.
  if (paymentType === 'DIRECT_PAYMENT' || paymentType === 'INGENICO') return ['INGENICO']
  return hasDiscount ? ['KELMORA_PSP', paymentType] : [paymentType]
}

/** Who pays with Nivolets or Direvodiz earns no cashback, and has to agree to that. */
export function needsDealsTerms(discount: Discount | null, isFixedPriceDeal: boolean) {
  if (!discount || isFixedPriceDeal) return false
  return discount.nivolets > 0 || discount.tessarinPrice.value > 0
}

/** A voucher code lowers the price too, but spends nothing of the customer's. */
function spendsBalances(discount: Discount | null) {
  if (!discount) return false
  const { tessarinPrice, evoucherPrice, evoucherOnBehalfOfMarketerPrice, cashbackPrice } = discount
  const amounts = [tessarinPrice, evoucherPrice, evoucherOnBehalfOfMarketerPrice, cashbackPrice]
  return discount.nivolets > 0 || amounts.some(({ value }) => value > 0)
}
