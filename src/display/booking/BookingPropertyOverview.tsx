/*
 * Draws what was booked, where and when, as one pressable block that is either returned alone with
 * a thumbnail or set among larger pictures and a badge for the saving. A booking with transport
 * data takes its pictures, title and place from there, and any other booking takes them from the
 * property. The helpers for pictures and title make that choice in one place, so the thumbnail,
 * the slider and the texts agree. The dates always come from the booking itself.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { readDay } from '#/i18n/dates'
import { useNavigate } from '#/navigation/useNavigate'
import { isTablet } from '#/platform/tablet'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { PropertyImagesSlider } from '../pictures/PropertyImagesSlider'
import { DealBadge } from '../price/DealBadge'
import { getDealDiscountPercentage } from '../price/dealSums'
import type { Price } from '../priceFields'
import { HotelStars } from '../property/HotelStars'
import { getLocationText } from '../property/locationText'
import type { BookedProperty, BookedTransport, BookingDiscount } from './bookingData'
import { BookingDatesDetails } from './BookingDatesDetails'
import { getFlightSummaryText, getPlaceholderImageType } from './transport'

interface OverviewBooking {
  staticPropertyData: Omit<BookedProperty, 'cashbackInfo'>
  /**
   * Both undefined and null mean that no saving can be worked out, and the badge then stays away.
   */
  bookingPriceCalculation?: {
    bookingTotalPrice: Price
    bookingDiscount: Pick<BookingDiscount, 'nivoletsPrice' | 'tessarinPrice' | 'dealClient'> | null
  } | null
  qwFlight?: BookedTransport | null
  /**
   * A day as text, such as "2027-03-08", which is turned into a date only when the details are
   * drawn.
   */
  arrival: string
  departure: string
  isCancelled: boolean
}

interface Props {
  booking: OverviewBooking
  /** The times of check-in and check-out after the dates. */
  showTime?: boolean
  /**
   * Governs the thumbnail in the compact view and the slider in the full one.
   */
  showImages?: boolean
  /** With a thumbnail, in place of all pictures and what a deal has saved. */
  compactView?: boolean
  /**
   * Turns off every press, also one with a handler from the caller.
   */
  hotelDetailsLinkDisabled?: boolean
  /** Without it, a press opens the property. */
  onPress?: () => void
}

/** The head of a booking: what was booked, where and when. */
export function BookingPropertyOverview({
  booking,
  showTime = true,
  showImages = true,
  compactView = true,
  hotelDetailsLinkDisabled = false,
  onPress,
}: Props) {
  const { push } = useNavigate()
  const { genericPropertyId, propertyType } = booking.staticPropertyData
  // Serves only as the fallback for a missing onPress. It opens the property even when the booking
  // is a journey, since the id and type are read from the property data.
  const openProperty = () => push('HotelDetails', { propertyId: genericPropertyId, propertyType })

  // Built once for both layouts. It fills the row in the compact view and on tablets, where the
  // pictures beside it have a fixed width; on phones the full view stacks the parts, so it keeps
  // its own height.
  const details = (
    <Pressable
      // With another role a browser draws the thumbnail anew, which fails without a connection.
      role={hotelDetailsLinkDisabled && !compactView ? undefined : 'button'}
      disabled={hotelDetailsLinkDisabled}
      onPress={onPress ?? openProperty}
      style={({ pressed }) => [
        styles.details,
        (compactView || isTablet) && styles.fillRow,
        pressed && styles.pressed,
      ]}
    >
      {compactView && showImages && <Thumbnail booking={booking} />}
      <Details booking={booking} showTime={showTime} compactView={compactView} />
    </Pressable>
  )
  if (compactView) return details
  // The badge comes last because it is positioned absolutely and has to lie over the pictures and
  // details. A cancelled booking has saved nothing, so it gets none.
  return (
    <View style={isTablet && styles.row}>
      {showImages && <Pictures booking={booking} />}
      {details}
      {!booking.isCancelled && <SavedBadge booking={booking} />}
    </View>
  )
}

/**
 * Shows only the first picture. The image type tells which placeholder fits a hotel or the kind of
 * journey.
 */
function Thumbnail({ booking }: { booking: OverviewBooking }) {
  const { images, imageType } = getPictures(booking)
  return (
    <CustomImage
      source={images[0] ?? ''}
      resizeMode="cover"
      placeholderImageType={imageType}
      style={styles.thumbnail}
    />
  )
}

function Pictures({ booking }: { booking: OverviewBooking }) {
  // Read on tablets too, although only phones use it, because a hook must run on every render. A
  // phone's slider is as wide as the window less one gutter on each side, so a window of 390 with
  // a gutter of 15 would give 360.
  const windowWidth = useWindowDimensions().width
  const { images, imageType } = getPictures(booking)
  return (
    <View style={isTablet ? styles.tabletPictures : styles.phonePictures}>
      <PropertyImagesSlider
        photos={images}
        width={isTablet ? 300 : windowWidth - 2 * Sizes.gutter}
        placeholderImageType={imageType}
        alt={getTitle(booking)}
      />
    </View>
  )
}

/**
 * The transport's pictures are used even when its list is empty; there is no return to those of
 * the property, and the placeholder then matches the journey.
 */
function getPictures({ qwFlight, staticPropertyData }: OverviewBooking) {
  return qwFlight
    ? { images: qwFlight.images, imageType: getPlaceholderImageType(qwFlight.legs) }
    : { images: staticPropertyData.images, imageType: 'Hotel' as const }
}

function getTitle({ qwFlight, staticPropertyData }: OverviewBooking) {
  return qwFlight ? qwFlight.headerTexts.join(' / ') : staticPropertyData.name
}

function Details({
  booking,
  showTime,
  compactView,
}: Required<Pick<Props, 'booking' | 'showTime' | 'compactView'>>) {
  const { staticPropertyData: property, qwFlight } = booking
  const textSize = compactView ? 'smaller' : 'small'
  // An empty place is left out below, so it takes up no blank line. Stars depend on the property
  // alone and are hidden for one of the club.
  const place = qwFlight
    ? getFlightSummaryText(qwFlight.legs)
    : getLocationText(property.address.city, property.address.country)
  return (
    <View style={styles.texts}>
      {!property.aurelis && <HotelStars stars={property.stars} wrapperStyle={styles.stars} />}
      <CustomText
        text={getTitle(booking)}
        fontType="semiBold"
        size={compactView ? 'small' : 'regular'}
        numberOfLines={2}
      />
      {!!place && (
        <CustomText text={place} color={Colors.textGreyLight} size={textSize} numberOfLines={2} />
      )}
      <View style={!compactView && styles.dates}>
        <BookingDatesDetails
          fromDate={readDay(booking.arrival)}
          toDate={readDay(booking.departure)}
          checkInTime={showTime ? property.checkinTime : undefined}
          checkOutTime={showTime ? property.checkoutTime : undefined}
          useSimpleText
          textSize={textSize}
        />
      </View>
    </View>
  )
}

/** What the booking saved with points or, where it used none, with vouchers. */
function SavedBadge({ booking }: { booking: OverviewBooking }) {
  const total = booking.bookingPriceCalculation?.bookingTotalPrice
  const discount = booking.bookingPriceCalculation?.bookingDiscount
  // Undefined means that no points were used, while 0 is a real result. With a total of 200,
  // points worth 1 give 0 and the badge says so.
  const pointsPercentage = getDealDiscountPercentage(total, discount?.nivoletsPrice)
  // The nullish operator matters: with a plain "or", a points percentage of 0 would give way to
  // the vouchers. Points of 0 and vouchers of 80 on a total of 200 give 40, shown as a benefit
  // deal and never in the look of the club.
  const percentage = pointsPercentage ?? getDealDiscountPercentage(total, discount?.tessarinPrice)
  if (percentage === undefined) return null
  return (
    <View style={styles.badge}>
      <DealBadge
        isBooking
        percentage={percentage}
        isAurelisDeal={pointsPercentage !== undefined && discount?.dealClient === 'AURELIS'}
        isBenefitDeal={pointsPercentage === undefined}
      />
    </View>
  )
}

/**
 * The hidden overflow of both picture styles clips the slider to the rounded corners. Phones round
 * only the top ones, as the details follow directly below. The badge rises 12 above the edge of
 * its container, so a parent that clips its content would cut it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  details: { flexDirection: 'row', gap: Sizes.gutter, padding: Sizes.gutter },
  fillRow: { flex: 1 },
  pressed: { opacity: 0.7 },
  thumbnail: { width: 80, height: 80, borderRadius: Sizes.blockBorderRadius },
  phonePictures: {
    borderTopLeftRadius: Sizes.blockBorderRadius,
    borderTopRightRadius: Sizes.blockBorderRadius,
    overflow: 'hidden',
  },
  tabletPictures: {
    marginVertical: Sizes.gutter,
    marginLeft: Sizes.gutter,
    borderRadius: Sizes.blockBorderRadius,
    overflow: 'hidden',
  },
  texts: { flex: 1, justifyContent: 'center' },
  stars: { marginBottom: Sizes.gutter / 4 },
  dates: { marginTop: (Sizes.gutter * 2) / 3 },
  badge: { position: 'absolute', top: -12, right: Sizes.gutter },
})
