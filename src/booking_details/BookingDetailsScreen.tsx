/*
 * Loads one booking and lays out its page as a column of sections, each shown or left out by the
 * kind and state of the booking. `BookingDetailsScreen` reads the route and runs the query; the
 * title is taken from the same result as the content, so both change together. `Sections` then
 * decides between flight, club stay and hotel, and between inquiry and booking, while `Alert` puts
 * a notice on top for a pending or cancelled one. The sections get the booking handed down and do
 * not load it themselves here.
 */
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { type Booking, useBookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { hasVoucher, isCalledOff, isInquiry, isPending } from '#/bookings/bookingFacts'
import { PendingBookingAlert } from '#/bookings/PendingBookingAlert'
import { TransportBookingVoucherBlock } from '#/bookings/TransportBookingVoucherBlock'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { AlertBlock } from '#/ui/AlertBlock'
import { CustomButton } from '#/ui/CustomButton'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { Sizes } from '#/ui/theme'
import { BookingCard } from './BookingCard'
import { SectionContent } from './BookingDetailsSection'
import { BookingPage } from './BookingPage'
import { BookingCancellationSection } from './cancellation/BookingCancellationSection'
import { ContactBlock } from './ContactBlock'
import { BookingDetailsAurelis } from './inquiry/BookingDetailsAurelis'
import { JourneySections } from './journey/JourneySections'
import { messages } from './messages'
import { BookingBonusesSection } from './sections/BookingBonusesSection'
import { BookingMoreInfoSection } from './sections/BookingMoreInfoSection'
import { BookingPropertyPolicy } from './sections/BookingPropertyPolicy'
import {
  BookingGuestDetailsSection,
  BookingOnBehalfDetailsSection,
} from './sections/peopleSections'
import { PropertyContactDetails } from './sections/PropertyContactDetails'
import {
  BookingArrivalTimeSection,
  BookingCommentSection,
  BookingProviderSection,
  BookingTermsSection,
} from './sections/textSections'
import { BookingSummarySection } from './summary/BookingSummarySection'

/**
 * Until the query has data there is no title, and `QueryView` decides what stands in for the
 * content. An answer without a booking shows an error message instead of sections. The booking
 * number serves as key, so state kept inside the sections is dropped when the route changes to
 * another booking.
 */
export default function BookingDetailsScreen() {
  const localize = useLocalize()
  // The cancellation sets `isAfterCancellation` when it leads back here; other ways to this page
  // may leave it out and get no home button.
  const { bookingNumber, isAfterCancellation = false } = useRouteParams<'BookingDetails'>()
  const result = useBookingDetailsGetQuery(bookingNumber)
  const loaded = result.state === 'data' ? result.data.user.auth.booking : null

  return (
    <BookingPage
      title={loaded ? localize(getTitle(loaded)) : undefined}
      testID="BookingDetails.container"
      scrollTestID="BookingDetails.scrollView"
    >
      <QueryView result={result}>
        {({ user: { auth } }) =>
          auth.booking ? (
            <>
              <Sections
                key={bookingNumber}
                booking={auth.booking}
                hasCashbackConnection={auth.current.hasCashbackConnection}
              />
              {isAfterCancellation && <HomeButton />}
            </>
          ) : (
            <ErrorMessage />
          )
        }
      </QueryView>
    </BookingPage>
  )
}

/**
 * The order decides where several facts hold: an inquiry that has been called off keeps the title
 * of an inquiry, and a called-off booking is not titled as pending.
 */
function getTitle(booking: Booking) {
  if (isInquiry(booking)) return messages.yourBookingsDetailsInquiryBooking
  if (isCalledOff(booking)) return messages.yourBookingsDetailsCancelledBooking
  return isPending(booking) ? messages.pendingBookingTitle : messages.yourBookingsDetails
}

interface SectionsProps {
  booking: Booking
  /**
   * Belongs to the person who is logged in, not to the booking, and so comes from another part of
   * the answer.
   */
  hasCashbackConnection: boolean
}

function Sections({ booking, hasCashbackConnection }: SectionsProps) {
  const localize = useLocalize()
  const { bookingNumber, staticPropertyData: property, userDataFinal: userData } = booking
  const isFlight = booking.bookingType === 'QW_FLIGHT'
  // Means only that this is no inquiry. A cancelled or pending booking counts as booked too and
  // keeps its summary and cancellation section.
  const isBooked = !isInquiry(booking)
  // Flights and club stays are both excluded. A property with `aurelis` set is therefore no hotel
  // here, and gets neither the terms nor the policy below, whatever its `propertyType` says.
  const isHotel = !isFlight && !property.aurelis

  return (
    <>
      <Alert booking={booking} />
      {property.aurelis && !isBooked && <BookingDetailsAurelis booking={booking} />}
      <BookingCard booking={booking}>
        {hasVoucher(booking) && (
          <SectionContent>
            <TransportBookingVoucherBlock bookingNumber={bookingNumber} />
          </SectionContent>
        )}
        {!isFlight && <PropertyContactDetails property={property} />}
      </BookingCard>
      {booking.qwFlight && <JourneySections journey={booking.qwFlight} />}
      <ContactBlock bookingNumber={bookingNumber} />
      {isBooked && (
        <>
          <BookingSummarySection booking={booking} hasCashbackConnection={hasCashbackConnection} />
          <BookingCancellationSection booking={booking} />
        </>
      )}
      <BookingBonusesSection bonuses={booking.bonuses} />
      {isBooked && !!booking.userComment && (
        <BookingCommentSection
          title={localize(messages.yourInformationForHotel)}
          text={booking.userComment}
        />
      )}
      {isBooked && !!booking.hotelComment && (
        <BookingCommentSection
          title={localize(messages.informationFromHotel)}
          text={booking.hotelComment}
        />
      )}
      {!isFlight && userData && (
        <>
          <BookingGuestDetailsSection userData={userData} />
          <BookingOnBehalfDetailsSection userData={userData} />
        </>
      )}
      {!isFlight && (
        <BookingArrivalTimeSection arrivalTime={booking.arrivalTime} arrival={booking.arrival} />
      )}
      {isHotel && property.propertyType === 'VOYARO' && (
        <>
          <BookingTermsSection propertyName={property.name} />
          <BookingMoreInfoSection bookingNumber={bookingNumber} />
        </>
      )}
      {isHotel && property.propertyType === 'ZANTOR' && <BookingPropertyPolicy booking={booking} />}
      <BookingProviderSection payableBy={booking.payableBy} />
    </>
  )
}

/**
 * Shows at most one notice. The pending one is considered only while the booking is not cancelled,
 * so the two cannot contradict each other; a booking that is neither yields false, which React
 * renders as nothing.
 */
function Alert({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  if (!booking.isCancelled) {
    return (
      isPending(booking) && (
        <View style={styles.alert}>
          <PendingBookingAlert />
        </View>
      )
    )
  }
  // A cancelled inquiry gets no notice here, and without a date the sentence could not be
  // completed.
  if (isInquiry(booking) || !booking.cancellationDate) return null
  // The day has two digits and the month is written out, as in 05. March 2030 in English.
  const date = dayjs(booking.cancellationDate).format('DD. MMMM YYYY')
  return (
    <View style={styles.alert}>
      <AlertBlock
        alertType="success"
        title={localize(messages.cancellationInfo)}
        text={localize(messages.youCancelledBookingAt, { date })}
      />
    </View>
  )
}

/**
 * Offered after a cancellation, in addition to the header's way back.
 */
function HomeButton() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // The tab of the bookings is back at its list since the cancellation.
  return (
    <CustomButton
      text={localize(messages.goBackToHomeScreen)}
      onPress={() => navigate('Home')}
      fullWidth
    />
  )
}

const styles = StyleSheet.create({
  alert: { marginBottom: Sizes.gutter },
})
