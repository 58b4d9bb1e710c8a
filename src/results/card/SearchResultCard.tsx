import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { PropertyImagesSlider } from '#/display/pictures/PropertyImagesSlider'
import { HotelStars } from '#/display/property/HotelStars'
import { getLocationText } from '#/display/property/locationText'
import { PartnershipBadge } from '#/display/property/PartnershipBadge'
import { PropertyDealBadge } from '#/display/property/PropertyDealBadge'
import { RatingBadge } from '#/display/property/RatingBadge'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useHasLargeText } from '#/ui/useHasLargeText'
import { useIsTablet } from '#/ui/useIsTablet'
import { type PricedGenericProperty } from '../SearchResultsQuery'
import { CardPrice } from './CardPrice'
import { messages } from './messages'
import { RefundBox } from './RefundBox'
import { type StaySummary } from './staySummary'

type Property = PricedGenericProperty['property']

interface Props {
  result: PricedGenericProperty
  stay: StaySummary
  /** For the map: one small picture, and no place. */
  compactView?: boolean
  onShowInMapPress?: (propertyId: string) => void
}

export function SearchResultCard({ result, stay, compactView = false, onShowInMapPress }: Props) {
  const { push } = useNavigate()
  const isTablet = useIsTablet()
  const { width } = useWindowDimensions()
  const { property, requestId, cheapestRates } = result
  const photos = property.images.items.map(({ src }) => src)
  const hasPhotosBeside = isTablet && !compactView

  const openHotel = () =>
    push('HotelDetails', {
      propertyId: property.id,
      propertyType: property.propertyType,
      requestId,
      customDates: stay.dates,
      customGuests: stay.guests,
    })
  const slider = { onSlidePress: openHotel, alt: property.name }

  return (
    <View testID="SearchResultCard" style={[styles.card, hasPhotosBeside && styles.row]}>
      {!compactView && (
        <View style={isTablet ? styles.photosBeside : styles.photosAbove}>
          <PropertyImagesSlider
            {...slider}
            photos={photos}
            width={isTablet ? 360 : width - 2 * gutter}
            height={isTablet ? 260 : 220}
          />
        </View>
      )}
      {/* All of it opens the hotel. Keyboards and screen readers do that with the name. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={openHotel}
        style={({ pressed }) => [
          styles.details,
          hasPhotosBeside && styles.rest,
          pressed && styles.pressed,
        ]}
      >
        <View style={styles.head}>
          {compactView && (
            <View style={styles.thumbnail}>
              <PropertyImagesSlider
                {...slider}
                photos={photos.slice(0, 1)}
                width={60}
                height={60}
              />
            </View>
          )}
          <View style={[styles.rest, compactView ? styles.compactFacts : styles.facts]}>
            <HotelStars stars={property.stars} />
            <CustomText
              testID="SearchResultCard.name"
              text={property.name}
              onPress={openHotel}
              suppressHighlighting
              fontType="semiBold"
              size={compactView ? 'small' : 'regular'}
              numberOfLines={isTablet || compactView ? 1 : 2}
            />
            {!compactView && <Place property={property} onShowInMapPress={onShowInMapPress} />}
            <Reviews property={property} isSmall={compactView} />
          </View>
        </View>
        <CardPrice result={result} stay={stay} />
        <RefundBox rates={cheapestRates} />
      </Pressable>
      <PropertyDealBadge dealTypes={property.dealTypes} style={styles.saving} />
    </View>
  )
}

function Place({
  property,
  onShowInMapPress,
}: { property: Property } & Pick<Props, 'onShowInMapPress'>) {
  const localize = useLocalize()
  const hasLargeText = useHasLargeText()
  const { id, address, voyaroProperty } = property
  return (
    <View style={[styles.line, hasLargeText && styles.wrapping]}>
      <PartnershipBadge partnership={voyaroProperty?.partnership} />
      <View style={styles.shrinking}>
        <CustomText
          {...quiet}
          numberOfLines={2}
          text={getLocationText(address.city, address.country)}
        />
      </View>
      {onShowInMapPress && address.location && (
        <Pressable
          role="button"
          onPress={() => onShowInMapPress(id)}
          style={({ pressed }) => [
            styles.link,
            !hasLargeText && styles.besidePlace,
            pressed && styles.pressedLink,
          ]}
        >
          <CustomText {...quiet} text={localize(messages.showInMap)} color={Colors.greenyBlue} />
        </Pressable>
      )}
    </View>
  )
}

function Reviews({ property, isSmall }: { property: Property; isSmall: boolean }) {
  const localize = useLocalize()
  const { reviewScore, reviewScoreDescription, reviewsCount } = property
  if (reviewScore === null) return null
  return (
    <View style={[styles.line, styles.reviews]}>
      <RatingBadge rating={reviewScore} size={isSmall ? 'small' : 'regular'} />
      <View style={styles.shrinking}>
        <CustomText {...quiet} numberOfLines={2}>
          {reviewScoreDescription && `${reviewScoreDescription}  `}
          {reviewsCount !== null && (
            <CustomText
              {...quiet}
              numberOfLines={undefined}
              fontType="italic"
              text={localize(messages.reviews, { counter: reviewsCount })}
            />
          )}
        </CustomText>
      </View>
    </View>
  )
}

const quiet = { color: Colors.textGreyLight, size: 'smaller', numberOfLines: 1 } as const
const { gutter, blockBorderRadius: radius } = Sizes

const styles = StyleSheet.create({
  card: { margin: gutter, ...Elements.blockWithShadow },
  row: { flexDirection: 'row' },
  photosAbove: {
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderBottomWidth: 1,
    borderColor: Colors.lightGrey,
    overflow: 'hidden',
  },
  photosBeside: {
    borderTopLeftRadius: radius,
    borderBottomLeftRadius: radius,
    borderRightWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.lightGrey,
    overflow: 'hidden',
  },
  details: { gap: gutter / 2, padding: gutter },
  rest: { flex: 1 },
  pressed: { opacity: 0.8 },
  head: { flexGrow: 1, flexDirection: 'row', gap: gutter * 0.75 },
  thumbnail: { width: 60, height: 60, borderRadius: Sizes.badgeBorderRadius, overflow: 'hidden' },
  facts: { gap: 6 },
  compactFacts: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap', rowGap: gutter / 4, columnGap: gutter / 2 },
  reviews: { gap: gutter / 2 },
  shrinking: { flexShrink: 1 },
  // As high as a finger needs, without making its line higher.
  link: { marginVertical: -12, paddingVertical: 12 },
  besidePlace: { paddingLeft: gutter / 2 },
  pressedLink: { opacity: 0.5 },
  saving: { top: -12, right: gutter },
})
