/*
 * Lists what a booking costs and what comes back when it is cancelled, for the person to read
 * before deciding. Club stays and other bookings differ in their first lines, then share the
 * payment details and the refund lines. Notes about clearing, free cancellation and cashback
 * follow in one box.
 */
import { View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { getNights, hasOnlyDepositPaid } from '#/bookings/bookingFacts'
import { ClubStayLines } from '#/bookings/ClubStayLines'
import { getDepositDetails, getPaymentDetails } from '#/bookings/paymentDetails'
import { BookingPaymentDetails } from '#/display/booking/BookingPaymentDetails'
import { BookingRoomDetailsBlock } from '#/display/booking/BookingRoomDetailsBlock'
import { useLocalize } from '#/i18n/localization'
import { InfoBox, InfoText } from '#/ui/InfoBox'
import { parseNbsp } from '#/ui/parseNbsp'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { BookingCashbackInfoText } from '../summary/BookingCashbackInfoText'
import { RefundLines } from '../summary/RefundLines'
import { messages } from './messages'

interface Props {
  booking: Booking
  hasCashbackConnection: boolean
}

export function BookingCancellationDetailsSection({ booking, hasCashbackConnection }: Props) {
  const localize = useLocalize()
  const isAurelis = booking.staticPropertyData.aurelis
  const refundClearing = booking.refundClearingInEURString
  // Both conditions are needed. A stay can have a fee of 0 and still be non-refundable, for
  // instance where vouchers paid for it and are lost; the fee alone would call that free.
  const isFree = booking.cancellationFee.value === 0 && booking.refundType === 'FULLY_REFUNDABLE'
  // A club stay gets no such note, even if the person has a cashback connection.
  const losesCashback = !isAurelis && hasCashbackConnection
  // The box is rendered only if at least one of its three notes is, since it would otherwise stand
  // there empty. The deposit details are spread after the payment details and win where both set
  // the same property.
  return (
    <BookingDetailsSection title={localize(messages.priceDetails)}>
      <SectionContent>
        {isAurelis ? (
          <ClubStayLines booking={booking} />
        ) : (
          <View>
            {booking.rooms.map((room, index) => (
              <BookingRoomDetailsBlock key={index} room={room} showGuests={false} />
            ))}
          </View>
        )}
        <BookingPaymentDetails
          {...getPaymentDetails(booking)}
          {...getDepositDetails(booking)}
          showDepositInfo={isAurelis || hasOnlyDepositPaid(booking)}
          showClearingInEURHint={false}
          showPaidOnArrivalTax={false}
          showCashbackInfo={hasCashbackConnection}
          roomsCount={isAurelis ? 0 : booking.roomsCount}
          nightsCount={getNights(booking)}
          fees={booking.fees.items}
        />
        <RefundLines booking={booking} />
        {(!!refundClearing || isFree || losesCashback) && (
          <InfoBox>
            {!!refundClearing && <InfoText text={parseNbsp(refundClearing)} />}
            {isFree && <InfoText text={localize(messages.feesInformation)} />}
            {losesCashback && (
              <BookingCashbackInfoText booking={booking} hasCashbackConnection showCancelledText />
            )}
          </InfoBox>
        )}
      </SectionContent>
    </BookingDetailsSection>
  )
}
