/*
 * Shows the supplier's cancellation texts and notes in a titled section, or nothing at all when
 * there are none. The booking is first reshaped into an offer, and that one object feeds both the
 * emptiness check and the display, so the two judge the same data.
 */
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { useLocalize } from '#/i18n/localization'
import { hasNotes, PropertyPolicy } from '#/rooms/policy/PropertyPolicy'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { messages } from './messages'

interface Props {
  booking: Booking
  /** Of the headings. */
  textColor?: string
}

/** The policies and notes that the supplier has sent with the booking. */
export function BookingPropertyPolicy({ booking, textColor }: Props) {
  const localize = useLocalize()
  // PropertyPolicy reads offers, so the booking's fields are renamed to fit. A room without a
  // roomText gets '' as its name.
  const offer = {
    cancelPoliciesText: booking.cancelPoliciesText,
    exchangeRateInEURHint: booking.exchangeRateInEURHint,
    commonNotes: booking.zantorNotes,
    rooms: booking.rooms.map((room) => ({ name: room.roomText ?? '', notes: room.zantorNotes })),
  }
  // A list such as ['', ''] has no truthy entry and counts as empty, so then the notes alone
  // decide.
  if (!offer.cancelPoliciesText.some(Boolean) && !hasNotes(offer)) return null
  return (
    <BookingDetailsSection title={localize(messages.propertyPolicy)}>
      <SectionContent>
        <PropertyPolicy offer={offer} textColor={textColor} />
      </SectionContent>
    </BookingDetailsSection>
  )
}
