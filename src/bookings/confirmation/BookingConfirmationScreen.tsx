import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logEvent } from '#/reporting/analytics'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { StatusBarBackdrop } from '#/ui/frames/StatusBarBackdrop'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsOnView } from '#/ui/useIsOnView'
import { useBookingDetailsGetQuery } from '../BookingDetailsGetQuery'
import { ConfirmationTitle } from './ConfirmationTitle'
import { ConfirmedBooking } from './ConfirmedBooking'
import { messages } from './messages'

/** Tells how a purchase has ended. There is no way back into the payment. */
export default function BookingConfirmationScreen() {
  const { top } = useSafeAreaInsets()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')
  useBackPress()
  useEffect(() => logEvent('booked'), [])

  return (
    <View testID="BookingConfirmationScreen.container" style={styles.page}>
      <Animated.ScrollView
        {...scrollProps}
        bounces={false}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 2 * Sizes.gutter }]}
      >
        <Outcome />
      </Animated.ScrollView>
      <StatusBarBackdrop scrollPosY={scrollPosY} />
    </View>
  )
}

function Outcome() {
  const {
    bookingNumber,
    isZantorUnknownError = false,
    isTimeoutError,
    isFlightImportError,
  } = useRouteParams<'BookingConfirmation'>()
  if (isTimeoutError) {
    return <WithoutBooking title={messages.timeoutModalTitle} text={messages.timeoutModalText} />
  }
  if (isFlightImportError) {
    return (
      <WithoutBooking title={messages.flightImportErrorTitle} text={messages.flightImportError} />
    )
  }
  if (!bookingNumber) return null
  return <WithBooking bookingNumber={bookingNumber} isZantorUnknownError={isZantorUnknownError} />
}

function WithBooking(props: { bookingNumber: string; isZantorUnknownError: boolean }) {
  const { bookingNumber, isZantorUnknownError } = props
  const { onTold, onClose } = useRouteParams<'BookingConfirmation'>()
  const result = useBookingDetailsGetQuery(bookingNumber)
  const isLoading = result.state === 'loading'
  const isTold = useIsOnView() && !isLoading
  const tell = useEffectEvent(() => onTold?.())
  useEffect(() => {
    if (isTold) tell()
  }, [isTold])
  const close = useEffectEvent(() => onClose?.())
  useEffect(() => () => close(), [])
  const { booking, current } = result.state === 'data' ? result.data.user.auth : {}

  if (booking && current) {
    return (
      <ConfirmedBooking
        booking={booking}
        hasCashbackConnection={current.hasCashbackConnection}
        isZantorUnknownError={isZantorUnknownError}
      />
    )
  }
  if (isLoading) return <QueryView result={result}>{() => null}</QueryView>

  // Who has paid must learn that it went through, also when the booking cannot be loaded now.
  return (
    <WithoutBooking
      title={
        isZantorUnknownError ? messages.bookingSuccessZantorError : messages.flightImportErrorTitle
      }
      text={isZantorUnknownError ? messages.modalZantorUnknownError : messages.flightImportError}
    >
      <QueryView result={result}>{() => null}</QueryView>
    </WithoutBooking>
  )
}

interface WithoutBookingProps {
  title: MessageDescriptor
  text: MessageDescriptor
  children?: ReactNode
}

function WithoutBooking({ title, text, children }: WithoutBookingProps) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <>
      <ConfirmationTitle text={localize(title)} />
      <CustomText text={localize(text)} size="small" />
      <View style={styles.rest}>{children}</View>
      <CustomButton text={localize(messages.goToBookings)} onPress={() => navigate('Bookings')} />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: {
    ...Elements.column,
    maxWidth: 760,
    flexGrow: 1,
    gap: Sizes.gutter,
    padding: Sizes.gutter,
  },
  rest: { flexGrow: 1 },
})
