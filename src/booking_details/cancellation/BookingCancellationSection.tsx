import { useState } from 'react'
import { View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { isCalledOff } from '#/bookings/bookingFacts'
import { RefundTypeBookingInfo } from '#/display/booking/RefundTypeBookingInfo'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { PolicyInfoBox } from '#/rooms/policy/PolicyInfoBox'
import { CustomButton } from '#/ui/CustomButton'
import { Colors } from '#/ui/theme'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { messages } from './messages'

export function BookingCancellationSection({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const isConnected = useIsConnected()
  const [isRequestSent, setIsRequestSent] = useState(false)
  if (!isConnected || !booking.isCancellable || booking.isPast || isCalledOff(booking)) return null

  const { bookingNumber } = booking
  const isFlight = booking.bookingType === 'QW_FLIGHT'
  const startCancellation = () =>
    isFlight
      ? navigate('FlightCancellation', {
          bookingNumber,
          onMessageSent: () => setIsRequestSent(true),
        })
      : navigate('BookingCancellation', { bookingNumber })

  return (
    <BookingDetailsSection title={localize(messages.cancellationPolicy)}>
      <SectionContent>
        {!booking.staticPropertyData.aurelis && (!isFlight || !!booking.cheapestCancelPolicy) && (
          <View>
            <RefundTypeBookingInfo
              cheapestCancelPolicy={booking.cheapestCancelPolicy}
              showLocalTimeInfo={false}
            />
            {!isFlight && <PolicyInfoBox exchangeRateInEURHint={booking.exchangeRateInEURHint} />}
          </View>
        )}
        <CustomButton
          testID="BookingCancellationSection.cancelButton"
          text={localize(isRequestSent ? messages.buttonConfirmationText : messages.cancelBooking)}
          backgroundColor={Colors.greenWhite}
          underlayColor={Colors.lightGreenyBlue}
          textColor={Colors.greenyBlue}
          disabled={isRequestSent}
          onPress={startCancellation}
        />
      </SectionContent>
    </BookingDetailsSection>
  )
}
