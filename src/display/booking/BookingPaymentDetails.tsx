/*
 * Lays out what a booking costs, from rooms, fees and reductions down to the total, cashback, city
 * tax, deposit and notes. The amounts arrive finished from the server or the caller; nothing is
 * added up here, only chosen and left out. A few values worked out before the markup settle which
 * total is shown, which amount carries the asterisk and whether cashback may appear. The lines
 * themselves are drawn by the imported parts.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { Sizes } from '#/ui/theme'
import type { CashbackInfo } from '../price/CashbackValue'
import { CashbackValueBadge } from '../price/CashbackValueBadge'
import { isLeftToPay } from '../price/isLeftToPay'
import { PriceDealSummary } from '../price/PriceDealSummary'
import type { Price } from '../priceFields'
import type { BookingFee, BookingPriceCalculation } from './bookingData'
import { DiscountLines, getReductions, hasNivoletsDeal } from './DiscountLines'
import { FeesDueAtProperty, FeesWithinPrice } from './FeeLines'
import { messages } from './messages'
import { PaymentNotes } from './PaymentNotes'
import { PriceDivider, PriceLine } from './PriceLine'

interface Props {
  /** The server's calculation. Without it only the total and the notes are shown. */
  bookingPriceCalculation?: BookingPriceCalculation | null
  /** A booking of the premium club: no cashback, its own rules of payment. */
  isAurelis: boolean
  /** The Nivolets deal is the club's. */
  isAurelisDeal?: boolean
  /**
   * Without it no cashback is shown, even if a cashback price is known.
   */
  cashbackInfo?: CashbackInfo | null
  /** These two take the place of the calculation's own. */
  cashbackPointsDisplay?: string | null
  cashbackPrice?: Price | null
  /** Shown when there is no calculation. */
  totalPrice: Price
  /**
   * Stands beside the count of rooms and nights, so it appears only with a calculation, fees and
   * both counts.
   */
  priceExcludingFees: Price
  /** The day of arrival. */
  fromDate: Dayjs
  /**
   * Matters for club bookings with something left to pay; others get no such rules.
   */
  showPaymentRulesText?: boolean
  showCashbackInfo?: boolean
  showClearingInEURHint?: boolean
  /** Stands last among the notes. */
  additionalRulesInfoText?: ReactElement
  /**
   * If this or `nightsCount` is null or 0, the line for the rooms and the fees within the price
   * are left out. Fees due at the property are still shown.
   */
  roomsCount?: number | null
  nightsCount?: number | null
  fees?: BookingFee[] | null
  showPaidOnArrivalTax?: boolean
  /**
   * The deposit lines also need a calculation, both prices and a remainder still to be paid.
   */
  showDepositInfo?: boolean
  /**
   * Also tells the club's payment rules that there is a deposit, even where `showDepositInfo` is
   * off.
   */
  depositPrice?: Price | null
  depositPriceCrossedOut?: boolean
  remainingPrice?: Price | null
  remainingPriceCrossedOut?: boolean
}

/** The price breakdown of a booking. */
export function BookingPaymentDetails({
  bookingPriceCalculation: calculation,
  isAurelis,
  isAurelisDeal = false,
  cashbackInfo,
  cashbackPointsDisplay,
  cashbackPrice,
  totalPrice,
  priceExcludingFees,
  fromDate,
  showPaymentRulesText = true,
  showCashbackInfo = true,
  showClearingInEURHint = true,
  additionalRulesInfoText,
  roomsCount,
  nightsCount,
  fees,
  showPaidOnArrivalTax = true,
  showDepositInfo = false,
  depositPrice,
  depositPriceCrossedOut,
  remainingPrice,
  remainingPriceCrossedOut,
}: Props) {
  const localize = useLocalize()
  const discount = calculation?.bookingDiscount
  // Used for the total line and for deciding whether the club's payment rules still matter.
  const finalPrice = calculation?.bookingFinalPrice ?? totalPrice

  // The hint explains one amount, the first that the reader comes to.
  const clearingHint = (showClearingInEURHint && calculation?.clearingInEURHint) || undefined
  const marker = clearingHint ? '*' : ''
  // With reductions to list there is a subtotal above the total, and it takes the asterisk:
  // "Subtotal*", then a bare "Total incl. VAT". Nivolets alone make no subtotal, so there the
  // total is marked.
  const isSubtotalMarked = Boolean(discount && getReductions(discount).length)

  // The number of Nivolets counts here, not their worth: 50 of them with a price of 0 still hide
  // the cashback. A voucher alone does not.
  const isPaidWithPoints = discount && (discount.nivolets > 0 || discount.tessarinPrice.value > 0)
  // Only null or undefined falls back to the calculation. The points further down use `||`, so
  // there an empty string falls back too.
  const earnedCashback = cashbackPrice ?? calculation?.cashbackPrice

  // The condition on the counts ends in null because a bare 0 would be rendered, and React Native
  // does not allow text outside a Text. The total and its cashback share a View, which keeps the
  // gap between lines from parting them.
  return (
    <View style={styles.lines}>
      {calculation && (
        <>
          {fees && roomsCount && nightsCount ? (
            <>
              <PriceLine
                label={localize(messages.roomsAndNights, { roomsCount, nightsCount })}
                amount={priceExcludingFees.priceDisplay}
              />
              <FeesWithinPrice fees={fees} />
            </>
          ) : null}
          {discount && (
            <DiscountLines
              discount={discount}
              totalPrice={calculation.bookingTotalPrice}
              isAurelis={isAurelis || isAurelisDeal}
              marker={marker}
            />
          )}
          <PriceDivider />
        </>
      )}

      <View>
        <PriceLine
          label={localize(messages.total) + (isSubtotalMarked ? '' : marker)}
          amount={
            discount && hasNivoletsDeal(discount) ? (
              <PriceDealSummary
                price={finalPrice}
                nivolets={discount.nivolets}
                showFromText={false}
                isFullPrice={false}
                isAurelisDeal={isAurelis || isAurelisDeal || discount.dealClient === 'AURELIS'}
                fontType="semiBold"
                textSize="small"
              />
            ) : (
              finalPrice.priceDisplay
            )
          }
          fontType="semiBold"
        />
        {showCashbackInfo && !isAurelis && !isPaidWithPoints && cashbackInfo && earnedCashback && (
          <View style={styles.cashback}>
            <CashbackValueBadge
              cashbackInfo={cashbackInfo}
              cashbackPrice={earnedCashback}
              cashbackPointsDisplay={cashbackPointsDisplay || calculation?.cashbackPointsDisplay}
              size="small"
            />
          </View>
        )}
      </View>

      {calculation && fees && showPaidOnArrivalTax && <FeesDueAtProperty fees={fees} />}
      {calculation &&
        showDepositInfo &&
        depositPrice &&
        remainingPrice &&
        isLeftToPay(remainingPrice) && (
          <>
            <PriceLine
              label={localize(messages.deposit)}
              amount={depositPrice.priceDisplay}
              textSize="smaller"
              isCrossedOut={depositPriceCrossedOut}
            />
            <PriceLine
              label={localize(messages.remainingBalance)}
              amount={remainingPrice.priceDisplay}
              textSize="smaller"
              isCrossedOut={remainingPriceCrossedOut}
            />
          </>
        )}

      <PaymentNotes
        clearingHint={clearingHint}
        clubRules={
          isAurelis && showPaymentRulesText && isLeftToPay(finalPrice)
            ? { arrival: fromDate, hasDeposit: Boolean(depositPrice) }
            : undefined
        }
      >
        {additionalRulesInfoText}
      </PaymentNotes>
    </View>
  )
}

/**
 * The gap falls between rendered lines only, so parts left out leave no hole.
 */
const styles = StyleSheet.create({
  lines: { gap: Sizes.gutter / 2 },
  cashback: { alignItems: 'flex-end' },
})
