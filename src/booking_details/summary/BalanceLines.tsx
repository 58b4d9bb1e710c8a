/*
 * Renders up to two price lines, the deposit and the outstanding balance, for a booking whose
 * price is split. It depends on the rest price: once nothing is left beyond the deposit, neither
 * line appears.
 */
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { PriceLine } from '#/display/booking/PriceLine'
import { defaultPrice } from '#/display/price/defaultPrice'
import { isLeftToPay } from '#/display/price/isLeftToPay'
import { useLocalize } from '#/i18n/localization'
import { messages } from './messages'
import { getAmountToPay } from './paymentState'

/** The deposit and what is still owed, for a booking that is paid in two parts. */
export function BalanceLines({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const { isDepositPaid, isFullyPaid, depositPercent: percentage, depositPrice } = booking
  if (!isLeftToPay(booking.depositRestPrice)) return null

  // A deposit line needs an amount above zero and a sign that the deposit applies: it is either
  // paid already or has a day by which it is due.
  const hasDeposit = depositPrice.value > 0 && (isDepositPaid || !!booking.depositPaymentDueDate)
  // A percentage of null or 0 falls back to the plain label, which does not say whether the
  // deposit is paid.
  const depositLabel = percentage
    ? localize(isDepositPaid ? messages.depositPercentagePaid : messages.depositPercentage, {
        percentage,
      })
    : localize(messages.deposit)
  // Until the deposit is paid the whole price is outstanding, afterwards only the rest. With a
  // price of 1000 and a deposit of 300, this is 1000 first and 700 later. A fully paid booking, or
  // one without a known price, shows defaultPrice instead.
  const owed = isDepositPaid ? booking.depositRestPrice : getAmountToPay(booking)
  return (
    <>
      {hasDeposit && !isFullyPaid && (
        <PriceLine label={depositLabel} amount={depositPrice.priceDisplay} />
      )}
      <PriceLine
        label={localize(messages.outstandingBalance)}
        amount={(owed && !isFullyPaid ? owed : defaultPrice).priceDisplay}
        fontType="semiBold"
      />
    </>
  )
}
