import { useApolloClient } from '@apollo/client/react'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useKeptTrue } from '#/api/keptTrue'
import { QueryView } from '#/api/QueryView'
import { useAppQuery } from '#/api/useAppQuery'
import { useOrder } from '#/api/useOrder'
import { type Booking, BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { RefundTypeBookingInfo } from '#/display/booking/RefundTypeBookingInfo'
import { isSameAmount } from '#/display/price/isSameAmount'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { whenInFront } from '#/navigation/whenInFront'
import { onceRead } from '#/platform/appState'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { AlertBlock } from '#/ui/AlertBlock'
import { followToday } from '#/ui/calendar/today'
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
import {
  fetchBeforeOrder,
  fetchBooking,
  refreshBooking,
  spreadCancellation,
} from '../refreshBooking'
import { areSameTerms } from '../sameTerms'
import { messages as feeMessages } from '../summary/messages'
import { BookingCancellationDetailsSection } from './BookingCancellationDetailsSection'
import { useCancelBooking } from './CancelBookingQuery'
import { messages } from './messages'

/** Terms that differ from those on view are shown first. */
interface Outcome {
  newTerms?: Booking
}

const termsOf = (booking: Booking) => [
  booking.isCancellable,
  booking.refundType,
  booking.cancellationFee.value,
  booking.refund.value,
  // Where none were spent, the page shows none.
  booking.bookingPriceCalculation?.bookingDiscount?.nivolets ? booking.refundPJDeal : 0,
]

/** Tells what a cancellation costs today, and carries it out. */
export default function BookingCancellationScreen() {
  const localize = useLocalize()
  const client = useApolloClient()
  const navigation = useNavigation()
  const { navigate, goBack } = useNavigate()
  const { bookingNumber } = useRouteParams<'BookingCancellation'>()
  const variables = { bookingNumber }
  // The fee changes with the day: a stored one is never offered, with a connection or without.
  const result = useKeptTrue(
    useAppQuery(BookingDetailsGetQuery, { variables, fetchPolicy: 'no-cache' }),
    followToday,
  )
  // But once it is cancelled it stays so, also when an earlier page of this booking has sent the order.
  const stored = useAppQuery(BookingDetailsGetQuery, { variables, fetchPolicy: 'cache-only' })
  const isKnownAsCancelled = stored.state === 'data' && stored.data.user.auth.booking?.isCancelled
  const cancelBooking = useCancelBooking()
  const { send, isSending } = useOrder(`Booking ${bookingNumber}`)
  const [hasFailed, setHasFailed] = useState(false)

  /** The terms that the person has been shown or told. */
  const known = useRef<Booking>(undefined)
  /** New ones, until there was time to read them. */
  const unread = useRef<Booking>(undefined)
  /** Nobody may agree to terms that have taken the place of others unnoticed, as after a night. */
  const tellOfNew = (present: Booking, former: Booking) => {
    const { value, priceDisplay } = present.cancellationFee
    const fee = `${localize(feeMessages.cancellationFees)}: ${priceDisplay}`
    const isNewFee = !isSameAmount(value, former.cancellationFee.value)
    const tell = () => Toast.showError(localize(messages.hasChanged), isNewFee ? fee : '')
    unread.current = present
    // Who is on another page has to know that nothing was cancelled, and may never come back to this one.
    if (!navigation.isFocused()) tell()
    whenInFront(navigation, () => {
      tell()
      onceRead(() => {
        if (unread.current === present) unread.current = undefined
      })
    })
  }

  const answer = result.state === 'data' ? result.data : undefined
  const takeIn = useEffectEvent(() => {
    const booking = answer?.user.auth.booking
    if (!answer || !booking) return
    if (booking.isCancelled) return spreadCancellation(client, bookingNumber, answer)
    const former = known.current
    if (former && areSameTerms(termsOf(former), termsOf(booking))) return
    known.current = booking
    if (former) tellOfNew(booking, former)
  })
  useEffect(() => takeIn(), [answer])

  /** Only on the terms that are on view. */
  const cancel = (shown: Booking) => {
    // The finger was on its way when they came. The button stays as it is, and keeps the focus.
    if (unread.current) return
    void send<Outcome>({
      context: 'BookingCancellation',
      async run() {
        const present = await fetchBeforeOrder(client, bookingNumber)
        // One that was cancelled elsewhere ends like any other: the backend says so.
        if (!present.isCancelled && !areSameTerms(termsOf(present), termsOf(shown))) {
          // They are told once they are on view.
          known.current = present
          const onView = (await result.refetch())?.user.auth.booking
          if (!onView) known.current = shown
          return { newTerms: onView ?? present }
        }
        await cancelBooking(bookingNumber)
        return {}
      },
      lookUp: async () =>
        (await fetchBooking(client, bookingNumber))?.isCancelled ? {} : undefined,
      onDone({ newTerms }, place) {
        if (newTerms) return tellOfNew(newTerms, shown)
        void refreshBooking(client, bookingNumber, { isCalledOff: true })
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
  }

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
        }) => {
          if (!booking) return <ErrorMessage />
          const card = (
            <BookingCard
              booking={booking}
              showBookingNumberOnly={!booking.staticPropertyData.aurelis}
            />
          )
          if (booking.isCancelled || isKnownAsCancelled) {
            return (
              <>
                <View style={styles.alert}>
                  <AlertBlock alertType="success" text={localize(messages.isCancelled)} />
                </View>
                {card}
              </>
            )
          }
          return (
            <>
              <PolicyAlert booking={booking} />
              {card}
              <BookingCancellationDetailsSection
                booking={booking}
                hasCashbackConnection={current.hasCashbackConnection}
              />
              {booking.isCancellable ? (
                <View style={styles.buttons}>
                  <CustomButton
                    testID="BookingCancellation.cancelButton"
                    text={localize(messages.yesCancelBooking)}
                    showLoadingIndicator={isSending}
                    onPress={() => cancel(booking)}
                  />
                  <TextButton text={localize(messages.noCancelBooking)} onPress={goBack} />
                </View>
              ) : (
                <FailureText bookingNumber={bookingNumber} />
              )}
            </>
          )
        }}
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
      content={<FailureText bookingNumber={props.bookingNumber} />}
      buttons={[
        <ModalButton key="close" text={localize(messages.errorModalClose)} onPress={props.close} />,
      ]}
    />
  )
}

function FailureText({ bookingNumber }: { bookingNumber: string }) {
  const localize = useLocalize()
  const text = localize(messages.cancellationSubmitModalMessageFailure, {
    email: useLocalConfiguration().emailCustomerCare,
    bookingId: bookingNumber,
  })
  return <CustomText text={text} size="small" selectable />
}

const styles = StyleSheet.create({
  alert: { marginBottom: Sizes.gutter },
  buttons: { gap: Sizes.gutter / 2 },
})
