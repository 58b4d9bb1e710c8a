/*
 * Puts together the cost summary of a booking, with one layout for properties of the club and
 * another for the rest. Both draw on the same helpers for payment details and payment text, and
 * both show refund lines once the booking is cancelled and balance lines before that. Payment and
 * cashback sentences are worked out ahead of the markup, because whether they exist decides which
 * boxes are drawn.
 */
import { View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { getNights, hasOnlyDepositPaid } from '#/bookings/bookingFacts'
import { ClubStayLines } from '#/bookings/ClubStayLines'
import { InvoiceRequestAction } from '#/bookings/InvoiceRequestAction'
import { getDepositDetails, getPaymentDetails } from '#/bookings/paymentDetails'
import { config } from '#/config'
import { BookingPaymentDetails } from '#/display/booking/BookingPaymentDetails'
import { BookingRoomDetailsBlock } from '#/display/booking/BookingRoomDetailsBlock'
import { PriceDivider } from '#/display/booking/PriceLine'
import { useLocalize } from '#/i18n/localization'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { InfoBox, InfoText } from '#/ui/InfoBox'
import { parseNbsp } from '#/ui/parseNbsp'
import { Colors } from '#/ui/theme'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { BalanceLines } from './BalanceLines'
import { BankTransferTexts } from './BankTransferTexts'
import { BookingCashbackInfoText, getCashbackMessage } from './BookingCashbackInfoText'
import { messages } from './messages'
import { getAmountToTransfer, getPaymentText } from './paymentState'
import { RefundLines } from './RefundLines'

interface Props {
  booking: Booking
  hasCashbackConnection: boolean
}

/** What the booking costs, what is paid of it and what is still owed. */
export function BookingSummarySection({ booking, hasCashbackConnection }: Props) {
  // The aurelis flag of the property selects the layout. The club layout is not given
  // hasCashbackConnection and shows no cashback text.
  const localize = useLocalize()
  return (
    <BookingDetailsSection title={localize(messages.summary)}>
      <SectionContent>
        {booking.staticPropertyData.aurelis ? (
          <ClubSummary booking={booking} />
        ) : (
          <OrdinarySummary booking={booking} hasCashbackConnection={hasCashbackConnection} />
        )}
      </SectionContent>
    </BookingDetailsSection>
  )
}

function ClubSummary({ booking }: { booking: Booking }) {
  const paymentText = usePaymentText(booking)
  // Text and amount can occur without each other. A cancelled booking has a text and no amount;
  // one with its deposit paid but no day for the rest has an amount and no text. The box below
  // therefore opens for either.
  const amountToTransfer = getAmountToTransfer(booking)
  // The deposit details are spread after the payment details, so they win wherever both set the
  // same prop.
  return (
    <>
      <ClubStayLines booking={booking} />
      <BookingPaymentDetails
        {...getPaymentDetails(booking)}
        {...getDepositDetails(booking)}
        showDepositInfo={booking.isCancelled}
      />
      {booking.isCancelled ? <RefundLines booking={booking} /> : <BalanceLines booking={booking} />}
      {(paymentText || amountToTransfer) && (
        <InfoBox>
          {paymentText}
          {amountToTransfer && (
            <BankTransferTexts amount={amountToTransfer} bookingNumber={booking.bookingNumber} />
          )}
        </InfoBox>
      )}
    </>
  )
}

function OrdinarySummary({ booking, hasCashbackConnection }: Props) {
  const localize = useLocalize()
  const { isCancelled, rooms, refundClearingInEURString: refundClearing } = booking
  const paymentText = usePaymentText(booking)
  // The message is asked for first, because an element is truthy even if it renders nothing.
  // Testing the element alone would leave an empty space for an active deal booking.
  const cashbackMessage = getCashbackMessage({ booking, hasCashbackConnection })
  const cashbackText = cashbackMessage && (
    <BookingCashbackInfoText booking={booking} hasCashbackConnection={hasCashbackConnection} />
  )
  // Stays undefined if both texts are missing, so BookingPaymentDetails can tell that there are no
  // notes. A fragment would count as present even when empty.
  const notes = (paymentText || cashbackText) && (
    <>
      {paymentText}
      {cashbackText}
    </>
  )

  // The texts appear in one place only: as notes of the payment details while the booking stands,
  // and in the InfoBox after a cancellation. In that box the cashback sentence also needs a
  // cashback connection. Balance lines are drawn only when just the deposit has been paid, unlike
  // in the club layout, which leaves that decision to BalanceLines. Rooms are keyed by their
  // index, which suits a list that is not reordered while shown.
  return (
    <>
      {rooms.length > 0 && (
        <View>
          {rooms.map((room, index) => (
            <BookingRoomDetailsBlock key={index} room={room} />
          ))}
          <PriceDivider />
        </View>
      )}
      <BookingPaymentDetails
        {...getPaymentDetails(booking)}
        {...getDepositDetails(booking)}
        showDepositInfo={isCancelled && hasOnlyDepositPaid(booking)}
        roomsCount={booking.roomsCount}
        nightsCount={getNights(booking)}
        fees={booking.fees.items}
        showCashbackInfo={!isCancelled || hasCashbackConnection}
        showClearingInEURHint={!isCancelled}
        additionalRulesInfoText={isCancelled ? undefined : notes}
      />
      {isCancelled ? (
        <>
          <PriceDivider />
          <RefundLines booking={booking} />
          <InfoBox>
            {!!refundClearing && <InfoText text={parseNbsp(refundClearing)} />}
            {paymentText}
            {hasCashbackConnection && cashbackText}
          </InfoBox>
        </>
      ) : (
        <>
          {hasOnlyDepositPaid(booking) && <BalanceLines booking={booking} />}
          {!hasCashbackConnection && (
            <CustomButton
              text={localize(messages.joinKelmora)}
              backgroundColor={Colors.greenQn}
              underlayColor={Colors.greenQn}
              onPress={() => openAddress(config.REBATICA_WEB_URL)}
            />
          )}
          <InvoiceRequestAction
            bookingNumber={booking.bookingNumber}
            invoiceRequestedAt={booking.invoiceRequestedAt}
            isCancelled={false}
          />
        </>
      )}
    </>
  )
}

/**
 * Calls a hook itself, so both summaries must run it unconditionally and before any return.
 */
function usePaymentText(booking: Booking) {
  const localize = useLocalize()
  const text = getPaymentText(booking)
  // Returns an element or undefined rather than a component, which lets the callers test whether
  // there is a sentence at all.
  return text && <InfoText text={localize(text.message, text.values)} />
}
