/*
 * Chooses and shows the sentence about cashback for a booking. The choice is a plain function
 * apart from the component, so a parent can learn whether there will be a text before it lays out
 * space for one.
 */
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { useLocalize } from '#/i18n/localization'
import { InfoText } from '#/ui/InfoBox'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  booking: Booking
  hasCashbackConnection: boolean
  /** Speaks as if the booking were cancelled already. */
  showCancelledText?: boolean
}

export function BookingCashbackInfoText(props: Props) {
  const localize = useLocalize()
  const message = getCashbackMessage(props)
  // With no message the component returns undefined and nothing is drawn.
  return message && <InfoText text={localize(message)} color={Colors.greenQn} />
}

export function getCashbackMessage({ booking, hasCashbackConnection, showCancelledText }: Props) {
  const discount = booking.bookingPriceCalculation?.bookingDiscount
  // Either kind of discount makes it a deal: 5 nivolets with a tessarinPrice of 0 is enough. A
  // missing calculation or discount counts as no deal.
  const isDeal = discount && (discount.nivolets > 0 || discount.tessarinPrice.value > 0)
  // Cancellation is tested first, so a cancelled deal still gets a sentence, whereas an active one
  // gets none from the check below.
  if (booking.isCancelled || showCancelledText) {
    return isDeal ? messages.dealsNoCbPj : messages.cashbackCancelledBookingInfoText
  }
  if (isDeal) return undefined
  return hasCashbackConnection ? messages.cashbackAddedInfoText : messages.hintRegisteredNotCashback
}
