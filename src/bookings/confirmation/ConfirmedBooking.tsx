import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { logTransportBookedEvent } from '#/reporting/analytics'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import type { Booking } from '../BookingDetailsGetQuery'
import { hasVoucher, isPending } from '../bookingFacts'
import { InvoiceRequestAction } from '../InvoiceRequestAction'
import { PendingBookingAlert } from '../PendingBookingAlert'
import { TransportBookingVoucherBlock } from '../TransportBookingVoucherBlock'
import { BookingConfirmationDetails } from './BookingConfirmationDetails'
import { CashbackPromotion } from './CashbackPromotion'
import { ConfirmationTitle } from './ConfirmationTitle'
import { messages } from './messages'

interface Props {
  booking: Booking
  hasCashbackConnection: boolean
  /** Booked and paid, but the supplier has not said whether the booking reached it. */
  isZantorUnknownError: boolean
}

export function ConfirmedBooking({ booking, hasCashbackConnection, isZantorUnknownError }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { bookingNumber, staticPropertyData: property } = booking
  const isFlight = booking.bookingType === 'QW_FLIGHT'

  const logTransport = useEffectEvent(() => isFlight && logTransportBookedEvent(booking))
  useEffect(() => void logTransport(), [])

  const openBooking = () => {
    navigate('Bookings')
    navigate('BookingDetails', { bookingNumber })
  }

  return (
    <>
      <Verdict booking={booking} isZantorUnknownError={isZantorUnknownError} />
      <View style={styles.documents}>
        <InvoiceRequestAction
          bookingNumber={bookingNumber}
          invoiceRequestedAt={booking.invoiceRequestedAt}
          isCancelled={booking.isCancelled}
          fullSentence
          isAurelis={property.aurelis}
        />
        {hasVoucher(booking) && (
          <TransportBookingVoucherBlock bookingNumber={bookingNumber} showAsTextWithLinks />
        )}
      </View>
      <CustomButton
        text={localize(messages.goToYourBookings)}
        isAurelis={property.aurelis}
        onPress={openBooking}
      />
      {!hasCashbackConnection && <CashbackPromotion booking={booking} />}
      {booking.price && <BookingConfirmationDetails booking={booking} />}
    </>
  )
}

function Verdict({ booking, isZantorUnknownError }: Omit<Props, 'hasCashbackConnection'>) {
  const localize = useLocalize()
  if (isZantorUnknownError) {
    return (
      <>
        <ConfirmationTitle text={localize(messages.bookingSuccessZantorError)} />
        <CustomText text={localize(messages.modalZantorUnknownError)} size="small" />
      </>
    )
  }
  if (isPending(booking)) {
    return (
      <>
        <ConfirmationTitle text={localize(messages.bookingPendingConfirmation)} />
        <PendingBookingAlert />
      </>
    )
  }
  const email = booking.userDataFinal?.email
  return (
    <>
      <ConfirmationTitle text={localize(messages.bookingSuccess)} />
      {!!email && (
        <CustomText text={localize(messages.emailConfirmation, { email })} size="small" />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  documents: {
    gap: Sizes.gutter,
    padding: Sizes.gutter,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})
