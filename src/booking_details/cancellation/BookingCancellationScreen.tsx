import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useOrder } from '#/api/useOrder'
import { type Booking, useBookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { RefundTypeBookingInfo } from '#/display/booking/RefundTypeBookingInfo'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { AlertBlock } from '#/ui/AlertBlock'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Toast } from '#/ui/notices/Toast'
import { TextButton } from '#/ui/TextButton'
import { Colors, Sizes } from '#/ui/theme'
import { BookingCard } from '../BookingCard'
import { BookingPage } from '../BookingPage'
import { refreshBooking } from '../refreshBooking'
import { BookingCancellationDetailsSection } from './BookingCancellationDetailsSection'
import { useCancelBooking } from './CancelBookingQuery'
import { messages } from './messages'

/** Tells what a cancellation costs today, and carries it out. */
export default function BookingCancellationScreen() {
  const localize = useLocalize()
  const client = useApolloClient()
  const { navigate, goBack } = useNavigate()
  const { bookingNumber } = useRouteParams<'BookingCancellation'>()
  // The fee changes with the day: a stored one is never offered, with a connection or without.
  const result = useBookingDetailsGetQuery(bookingNumber, { fetchPolicy: 'no-cache' })
  const cancelBooking = useCancelBooking()
  const { send, isSending } = useOrder()
  const [hasFailed, setHasFailed] = useState(false)

  const cancel = () =>
    send({
      context: 'BookingCancellation',
      run: () => cancelBooking(bookingNumber),
      onDone(_, place) {
        void refreshBooking(client, bookingNumber)
        if (place !== 'inFront') {
          return Toast.showSuccess(
            localize(messages.cancellationSubmitModalTitle),
            localize(messages.cancellationSubmitModalMessage),
          )
        }
        // Going to the list closes all that showed the booking as it was.
        navigate('Bookings')
        navigate('BookingDetails', { bookingNumber, isAfterCancellation: true })
        navigate('BookingCancellationConfirmation')
      },
      onFailure: () => setHasFailed(true),
    })

  return (
    <BookingPage
      title={localize(messages.title)}
      testID="BookingCancellation.container"
      scrollTestID="BookingCancellation.flatList"
    >
      <QueryView result={result}>
        {({
          user: {
            auth: { booking, current },
          },
        }) =>
          booking ? (
            <>
              <PolicyAlert booking={booking} />
              <BookingCard
                booking={booking}
                showBookingNumberOnly={!booking.staticPropertyData.aurelis}
              />
              <BookingCancellationDetailsSection
                booking={booking}
                hasCashbackConnection={current.hasCashbackConnection}
              />
              <View style={styles.buttons}>
                <CustomButton
                  testID="BookingCancellation.cancelButton"
                  text={localize(messages.yesCancelBooking)}
                  showLoadingIndicator={isSending}
                  onPress={cancel}
                />
                <TextButton text={localize(messages.noCancelBooking)} onPress={goBack} />
              </View>
            </>
          ) : (
            <ErrorMessage />
          )
        }
      </QueryView>
      <FailureDialog
        isVisible={hasFailed}
        bookingNumber={bookingNumber}
        close={() => setHasFailed(false)}
      />
    </BookingPage>
  )
}

function PolicyAlert({ booking }: { booking: Booking }) {
  const isAurelis = booking.staticPropertyData.aurelis
  if (!isAurelis && !booking.cheapestCancelPolicy) return null
  const hotelType = booking.refundType === 'FULLY_REFUNDABLE' ? 'success' : 'error'
  const alertType = isAurelis ? 'warning' : hotelType
  return (
    <View style={styles.alert}>
      <AlertBlock
        alertType={alertType}
        content={
          <RefundTypeBookingInfo
            cheapestCancelPolicy={booking.cheapestCancelPolicy}
            isAurelis={isAurelis}
            textColor={textColors[alertType]}
            localTimeInfoTextColor={textColors[alertType]}
            showAurelisFullText
          />
        }
      />
    </View>
  )
}

const textColors = { warning: Colors.textGold, success: Colors.alertSuccessText, error: Colors.red }

function FailureDialog(props: { isVisible: boolean; bookingNumber: string; close: () => void }) {
  const localize = useLocalize()
  const values = {
    email: useLocalConfiguration().emailCustomerCare,
    bookingId: props.bookingNumber,
  }
  return (
    <CustomModal
      isVisible={props.isVisible}
      onRequestClose={props.close}
      title={
        <CustomText
          text={localize(messages.cancellationSubmitModalTitleFailure)}
          fontType="semiBold"
        />
      }
      content={
        <CustomText
          text={localize(messages.cancellationSubmitModalMessageFailure, values)}
          size="small"
          selectable
        />
      }
      buttons={[
        <ModalButton key="close" text={localize(messages.errorModalClose)} onPress={props.close} />,
      ]}
    />
  )
}

const styles = StyleSheet.create({
  alert: { marginBottom: Sizes.gutter },
  buttons: { gap: Sizes.gutter / 2 },
})
