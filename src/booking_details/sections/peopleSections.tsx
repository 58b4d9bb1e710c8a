/*
 * Two sections built from the same user data: one for the customer who booked, and one for another
 * guest if the booking was made for somebody else. The first is rendered whatever the data holds,
 * while the second disappears if none of its three fields is filled. Both write a dash for certain
 * missing values, so that a row keeps its place.
 */
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { useLocalize } from '#/i18n/localization'
import { TextCell } from '#/ui/TextCell'
import { BookingDetailsSection, SectionCells } from '../BookingDetailsSection'
import { messages } from './messages'

interface Props {
  /**
   * The booking's userDataFinal can be null, and NonNullable leaves that check to the caller.
   * Neither section tests for it again.
   */
  userData: NonNullable<Booking['userDataFinal']>
}

/**
 * Only the country name has a dash to fall back on here; the other values go to TextCell as they
 * are. The country object itself must be present, since its name is read directly.
 */
export function BookingGuestDetailsSection({ userData }: Props) {
  const localize = useLocalize()
  return (
    <BookingDetailsSection title={localize(messages.yourBookingData)}>
      <SectionCells>
        <TextCell
          title={localize(messages.andrede)}
          text={localize(userData.gender === 'FEMALE' ? messages.female : messages.male)}
        />
        <TextCell title={localize(messages.firstName)} text={userData.firstName} />
        <TextCell title={localize(messages.lastName)} text={userData.lastName} />
        <TextCell title={localize(messages.street)} text={userData.street} />
        <TextCell title={localize(messages.zip)} text={userData.zip} />
        <TextCell title={localize(messages.city)} text={userData.city} />
        <TextCell title={localize(messages.country)} text={userData.country.name || '-'} />
        <TextCell title={localize(messages.email)} text={userData.email} />
        <TextCell title={localize(messages.phone)} text={userData.phoneNumber} />
      </SectionCells>
    </BookingDetailsSection>
  )
}

/** The guest, when the customer has booked for somebody else. */
export function BookingOnBehalfDetailsSection({ userData }: Props) {
  const localize = useLocalize()
  const { onBehalfFirstName, onBehalfLastName, onBehalfEmail } = userData
  // One filled field is enough to show the section. With just an e-mail, both name rows read '-'
  // and the e-mail row shows the address; empty strings count as missing.
  if (!onBehalfFirstName && !onBehalfLastName && !onBehalfEmail) return null
  return (
    <BookingDetailsSection title={localize(messages.bookingForSomeoneElse)}>
      <SectionCells>
        <TextCell title={localize(messages.firstName)} text={onBehalfFirstName || '-'} />
        <TextCell title={localize(messages.lastName)} text={onBehalfLastName || '-'} />
        <TextCell title={localize(messages.email)} text={onBehalfEmail || '-'} />
      </SectionCells>
    </BookingDetailsSection>
  )
}
