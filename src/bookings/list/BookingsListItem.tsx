import { Pressable, StyleSheet, View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import { BookingPriceSummary } from '#/display/booking/BookingPriceSummary'
import { BookingPropertyOverview } from '#/display/booking/BookingPropertyOverview'
import { PriceDivider } from '#/display/booking/PriceLine'
import { RefundTypeBookingInfo } from '#/display/booking/RefundTypeBookingInfo'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { TextButton } from '#/ui/TextButton'
import { Elements, Sizes } from '#/ui/theme'
import { isCalledOff } from '../bookingFacts'
import { BookingStatusBadge } from '../BookingStatusBadge'
import type { ListedBooking } from '../GetUserBookingsQuery'
import { getBadgeOfBooking } from './badgeOfBooking'
import { messages } from './messages'

interface Props {
  booking: ListedBooking
  hasCashbackConnection: boolean
}

export function BookingsListItem({ booking, hasCashbackConnection }: Props) {
  const localize = useLocalize()
  const { navigate, push } = useNavigate()
  const isConnected = useIsConnected()
  const { bookingNumber, bookingType, staticPropertyData: property } = booking
  const isFlight = bookingType === 'QW_FLIGHT'
  const badgeType = getBadgeOfBooking(booking)

  const openDetails = () => navigate('BookingDetails', { bookingNumber })
  const openProperty = () =>
    push('HotelDetails', {
      propertyId: property.genericPropertyId,
      propertyType: property.propertyType,
    })

  return (
    <View style={Elements.blockWithShadow}>
      <View style={styles.overview}>
        <BookingPropertyOverview
          booking={booking}
          showTime={false}
          hotelDetailsLinkDisabled={!isConnected}
          onPress={isFlight ? openDetails : openProperty}
        />
      </View>
      <PriceDivider />
      <Pressable
        testID="BookingsListItem.viewDetailsButton"
        role="button"
        accessibilityHint={property.name}
        onPress={openDetails}
        style={({ pressed }) => [styles.details, pressed && styles.pressed]}
      >
        <View style={styles.lines}>
          {badgeType && <BookingStatusBadge badgeType={badgeType} simplified />}
          <StatusLines booking={booking} hasCashbackConnection={hasCashbackConnection} />
        </View>
        <CustomImage
          source={require('../../../assets/images/qz-icon-arrow.webp')}
          style={styles.chevron}
        />
      </Pressable>
      {/* Beside the button and not in it: a screen reader reaches no button within another. */}
      {!isFlight && (booking.isPast || booking.isCancelled) && (
        <View style={styles.action}>
          <TextButton
            text={localize(bookingType === 'ANFRAGE' ? messages.newInquiry : messages.bookAgain)}
            align="flex-start"
            disabled={!isConnected}
            onPress={openProperty}
          />
        </View>
      )}
    </View>
  )
}

function StatusLines({ booking, hasCashbackConnection }: Props) {
  const localize = useLocalize()
  switch (booking.anfrageStatus) {
    case 'WAITING_FOR_HOTEL':
      return <CustomText text={localize(messages.enquiryWaitingForHotelResponse)} size="badge" />
    case 'WAITING_FOR_USER':
      return <CustomText text={localize(messages.enquiryWaitingForUserResponse)} size="badge" />
    case 'USER_CANCELED':
    case 'HOTEL_CANCELLED':
      return null
  }
  if (isCalledOff(booking)) return null
  return (
    <>
      <BookingPriceSummary booking={booking} hasCashbackConnection={hasCashbackConnection} />
      {!booking.isPast && (
        <RefundTypeBookingInfo
          cheapestCancelPolicy={booking.cheapestCancelPolicy}
          isAurelis={booking.staticPropertyData.aurelis}
          textSize="smaller"
          showLocalTimeInfo={booking.bookingType !== 'QW_FLIGHT'}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  overview: { flexDirection: 'row' },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter,
    paddingVertical: (Sizes.gutter * 3) / 4,
    paddingHorizontal: Sizes.gutter,
  },
  pressed: { opacity: 0.7 },
  lines: { flex: 1, gap: 2 },
  chevron: { width: 16, height: 16, transform: [{ rotate: '-90deg' }] },
  action: {
    alignSelf: 'flex-start',
    marginTop: -Sizes.gutter,
    marginBottom: Sizes.gutter / 4,
    marginHorizontal: Sizes.gutter,
  },
})
