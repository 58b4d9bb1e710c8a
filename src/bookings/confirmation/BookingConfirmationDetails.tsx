import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { BookingDatesDetails } from '#/display/booking/BookingDatesDetails'
import { BookingPaymentDetails } from '#/display/booking/BookingPaymentDetails'
import { BookingRoomDetailsBlock } from '#/display/booking/BookingRoomDetailsBlock'
import { PriceDivider } from '#/display/booking/PriceLine'
import { getFlightSummaryText, getPlaceholderImageType } from '#/display/booking/transport'
import { PropertyImagesSlider } from '#/display/pictures/PropertyImagesSlider'
import { HotelStars } from '#/display/property/HotelStars'
import { getLocationText } from '#/display/property/locationText'
import { readDay } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import type { Booking } from '../BookingDetailsGetQuery'
import { getNights, hasOnlyDepositPaid } from '../bookingFacts'
import { ClubStayLines } from '../ClubStayLines'
import { getPaymentDetails } from '../paymentDetails'
import { messages } from './messages'

/** From this width of the window on, the pictures stand beside the texts. */
const tabletWidth = 700

/** The card that sums up what was booked and what it costs. */
export function BookingConfirmationDetails({ booking }: { booking: Booking }) {
  const { width } = useWindowDimensions()
  const isWide = width >= tabletWidth
  const { staticPropertyData: property, qwFlight } = booking
  const name = qwFlight ? qwFlight.headerTexts.join(' / ') : property.name
  const place = qwFlight
    ? getFlightSummaryText(qwFlight.legs)
    : getLocationText(property.address.city, property.address.country)

  return (
    <View style={[styles.card, isWide && styles.row]}>
      <View style={isWide ? styles.picturesBeside : styles.picturesAbove}>
        <PropertyImagesSlider
          photos={qwFlight?.images ?? property.images}
          width={isWide ? 300 : width - 2 * Sizes.gutter}
          placeholderImageType={qwFlight ? getPlaceholderImageType(qwFlight.legs) : 'Hotel'}
          alt={name}
        />
      </View>
      <View style={[styles.texts, isWide && styles.fillRow]}>
        <View>
          {!property.aurelis && <HotelStars stars={property.stars} wrapperStyle={styles.stars} />}
          <CustomText text={name} fontType="semiBold" numberOfLines={2} />
          {!!place && (
            <CustomText text={place} color={Colors.textGreyLight} size="small" numberOfLines={2} />
          )}
        </View>
        <BookingDatesDetails
          fromDate={readDay(booking.arrival)}
          toDate={readDay(booking.departure)}
          checkInTime={property.checkinTime}
          checkOutTime={property.checkoutTime}
          useSimpleText
        />
        {property.aurelis ? (
          <ClubStayLines booking={booking} />
        ) : (
          booking.bookingType !== 'QW_FLIGHT' && <RoomDetails rooms={booking.rooms} />
        )}
        <BookingPaymentDetails
          {...getPaymentDetails(booking)}
          // Who has paid a deposit is told what was charged, and what is still to come.
          showDepositInfo={hasOnlyDepositPaid(booking)}
          depositPrice={booking.depositPrice}
          remainingPrice={booking.depositRestPrice}
          roomsCount={booking.roomsCount}
          nightsCount={getNights(booking)}
          fees={property.aurelis ? undefined : booking.fees.items}
        />
      </View>
    </View>
  )
}

function RoomDetails({ rooms }: Pick<Booking, 'rooms'>) {
  const localize = useLocalize()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View>
      <PriceDivider />
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
      >
        <CustomText text={localize(messages.roomDetails)} fontType="semiBold" size="small" />
        <CustomImage
          source={require('../../../assets/images/qz-icon-arrow.webp')}
          style={[styles.arrow, isOpen && styles.turned]}
        />
      </Pressable>
      {isOpen &&
        rooms.map((room, index) => (
          <BookingRoomDetailsBlock key={index} room={room} showPrice={false} compactView />
        ))}
      <PriceDivider />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { ...Elements.blockWithShadow, marginVertical: Sizes.gutter / 2 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  picturesAbove: {
    borderTopLeftRadius: Sizes.blockBorderRadius,
    borderTopRightRadius: Sizes.blockBorderRadius,
    overflow: 'hidden',
  },
  picturesBeside: {
    marginVertical: Sizes.gutter,
    marginLeft: Sizes.gutter,
    borderRadius: Sizes.blockBorderRadius,
    overflow: 'hidden',
  },
  texts: { gap: (Sizes.gutter * 3) / 4, padding: Sizes.gutter },
  fillRow: { flex: 1 },
  stars: { marginBottom: Sizes.gutter / 4 },
  toggle: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pressed: { opacity: 0.5 },
  arrow: { width: 16, height: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
})
