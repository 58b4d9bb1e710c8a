import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import { useOrder } from '#/api/useOrder'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { isInquiry } from '#/bookings/bookingFacts'
import { messages as confirmationMessages } from '#/bookings/confirmation/messages'
import { messages as bookingMessages } from '#/bookings/messages'
import { refreshCache } from '#/bookings/refreshCache'
import { PriceLine } from '#/display/booking/PriceLine'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { CustomModal } from '#/ui/notices/CustomModal'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Toast } from '#/ui/notices/Toast'
import { TextButton } from '#/ui/TextButton'
import { Sizes } from '#/ui/theme'
import { useCancelBooking } from '../cancellation/CancelBookingQuery'
import { fetchBeforeOrder, fetchBooking, refreshBooking } from '../refreshBooking'
import { areSameTerms } from '../sameTerms'
import { messages as summaryMessages } from '../summary/messages'
import { useFinishInquiry } from './FinishInquiryQuery'
import { datesOf, getDeposit, getInquiryThread } from './inquiryThread'
import { messages } from './messages'

type Action = keyof typeof questions

/** Withdrawing an inquiry, and accepting or rejecting the offer that answers it. */
export function InquiryActions({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const isConnected = useIsConnected()
  const { carryOut, isSending } = useInquiryOrder(booking.bookingNumber)
  const [asked, setAsked] = useState<Action>()
  // As it was when the dialog opened: behind it a newer one can come.
  const [shown, setShown] = useState(booking)
  const ask = (action: Action) => {
    setShown(booking)
    setAsked(action)
  }
  const status = booking.anfrageStatus
  if (status !== 'WAITING_FOR_HOTEL' && status !== 'WAITING_FOR_USER') return null

  const buttons =
    status === 'WAITING_FOR_HOTEL' ? (
      <CustomButton
        text={localize(messages.cancelRequest)}
        disabled={!isConnected}
        onPress={() => ask('withdraw')}
      />
    ) : (
      <>
        <CustomButton
          text={localize(messages.acceptOffer)}
          disabled={!isConnected}
          onPress={() => ask('accept')}
        />
        <TextButton
          text={localize(messages.rejectOffer)}
          disabled={!isConnected}
          onPress={() => ask('reject')}
        />
      </>
    )

  return (
    <View style={styles.actions}>
      {isSending ? <LoadingIndicator /> : buttons}
      {(['withdraw', 'accept', 'reject'] as const).map((action) => {
        const { title, text, no, yes } = questions[action]
        const confirm = () => {
          setAsked(undefined)
          void carryOut(action, shown)
        }
        return (
          <CustomModal
            key={action}
            isVisible={asked === action}
            onRequestClose={() => setAsked(undefined)}
            title={<CustomText text={localize(title)} fontType="semiBold" />}
            content={
              <View style={styles.question}>
                <CustomText text={localize(text)} size="small" />
                {action === 'accept' && <Terms booking={shown} />}
              </View>
            }
            buttons={[
              <ModalButton key="no" text={localize(no)} onPress={() => setAsked(undefined)} />,
              <ModalButton key="yes" text={localize(yes)} onPress={confirm} />,
            ]}
          />
        )
      })}
    </View>
  )
}

/** The offer above can have changed while the person was on the way down to the button. */
function Terms({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const deposit = getDeposit(booking)
  return (
    <View>
      <CustomText text={datesOf(booking)} size="small" />
      {booking.price && (
        <PriceLine
          label={localize(messages.total)}
          amount={booking.price.priceDisplay}
          fontType="semiBold"
        />
      )}
      {deposit && (
        <PriceLine
          label={localize(summaryMessages.depositPercentage, { percentage: deposit.percentage })}
          amount={deposit.price.priceDisplay}
        />
      )}
      {feesOf(booking, false).map(({ feeName, amount }, index) => (
        <PriceLine key={index} label={feeName} amount={amount.priceDisplay} />
      ))}
    </View>
  )
}

/** Nothing is sent about an offer that has changed. */
type Outcome = { isDone: boolean; isFetched: boolean } | { changedOffer: Booking }

/** What the person decides on. The texts around it can differ each time. */
const termsOf = (booking: Booking) => [
  booking.anfrageStatus,
  booking.isCancelled,
  datesOf(booking),
  booking.hotelComment || undefined,
  booking.price?.value,
  getDeposit(booking)?.price.value ?? 0,
  ...[feesOf(booking, true), feesOf(booking, false)].map((fees) =>
    fees.reduce((sum, { amount }) => sum + amount.value, 0),
  ),
]

const feesOf = ({ fees }: Booking, isInPrice: boolean) =>
  fees.items.filter(({ includedInPrice }) => includedInPrice === isInPrice)

function useInquiryOrder(bookingNumber: string) {
  const client = useApolloClient()
  const formatter = useIntl()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const cancelBooking = useCancelBooking()
  const finishInquiry = useFinishInquiry()
  const { send, isSending } = useOrder(`Booking ${bookingNumber}`, { leavesPageFree: true })

  // An offer that was rejected stays among the upcoming bookings.
  const refresh = (action: Action) =>
    refreshBooking(client, bookingNumber, { isCalledOff: action === 'withdraw' })

  const describe = (booking: Booking) => {
    if (hasEnded(booking)) return localize(cancellation.title)
    if (!isInquiry(booking)) return localize(acceptance.title)
    const propertyName = booking.staticPropertyData.name
    const offer = localize(getInquiryThread(booking).title, { propertyName })
    return booking.price ? `${offer}: ${booking.price.priceDisplay}` : offer
  }

  /** Only on the offer that the person has seen. */
  const carryOut = (action: Action, shown: Booking) =>
    send<Outcome>({
      context: `BookingDetailsAurelis - ${action === 'withdraw' ? 'cancelInquiry' : 'finishInquiry'}`,
      async run() {
        const present = await fetchBeforeOrder(client, bookingNumber)
        if (!areSameTerms(termsOf(present), termsOf(shown))) return { changedOffer: present }
        const isDone = await (action === 'withdraw'
          ? cancelBooking(bookingNumber)
          : finishInquiry(bookingNumber, action === 'accept'))
        // Also after a refusal: then the inquiry no longer stands as it is shown.
        return { isDone, isFetched: await refresh(action) }
      },
      async lookUp() {
        const booking = await fetchBooking(client, bookingNumber)
        if (!booking || !standsAfter[action](booking)) return undefined
        return { isDone: true, isFetched: await refresh(action) }
      },
      onDone(outcome, place) {
        if ('changedOffer' in outcome) {
          refreshCache(client)
          return Toast.showError(localize(messages.offerChanged), describe(outcome.changedOffer))
        }
        const { isDone, isFetched } = outcome
        if (!isDone) return showDefaultErrorToastMessage(formatter)
        if (!isFetched || place !== 'inFront') {
          const { title, text } = action === 'accept' ? acceptance : cancellation
          Toast.showSuccess(localize(title), localize(text))
        }
        if (place !== 'inFront') return
        navigate('Bookings')
        navigate('BookingDetails', { bookingNumber })
      },
    })
  return { carryOut, isSending }
}

const hasEnded = (booking: Booking) => getInquiryThread(booking).isCrossedOut

/** Whether a booking stands as ordered. */
const standsAfter = {
  withdraw: hasEnded,
  accept: (booking: Booking) => booking.anfrageStatus === 'CONFIRMED' && !booking.isCancelled,
  reject: hasEnded,
}

// The outcome, for who does not get to see it in the booking's details.
const acceptance = {
  title: confirmationMessages.flightImportErrorTitle,
  text: confirmationMessages.bookingSuccess,
}
const cancellation = {
  title: bookingMessages.cancelledInquiry,
  text: messages.automaticMessageRejectedByUser,
}

const questions = {
  withdraw: {
    title: messages.cancelInquiryModalTitle,
    text: messages.cancelInquiryModalText,
    no: messages.cancelInquiryModalNoButton,
    yes: messages.cancelInquiryModalYesButton,
  },
  accept: {
    title: messages.confirmOfferModalTitle,
    text: messages.confirmOfferModalText,
    no: messages.confirmOfferModalBackButton,
    yes: messages.confirmOfferModalConfirmButton,
  },
  reject: {
    title: messages.rejectOfferModalTitle,
    text: messages.rejectOfferModalText,
    no: messages.rejectOfferModalNoButton,
    yes: messages.rejectOfferModalYesButton,
  },
}

const styles = StyleSheet.create({
  actions: { gap: Sizes.gutter / 2, marginBottom: 2 * Sizes.gutter },
  question: { gap: Sizes.gutter },
})
