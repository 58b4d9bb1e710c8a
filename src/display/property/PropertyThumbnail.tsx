import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { CashbackValueBadge } from '../price/CashbackValueBadge'
import { Price } from '../price/Price'
import type { Price as PriceRecord } from '../priceFields'
import type { DealType } from './deals'
import { HotelStars } from './HotelStars'
import { PropertyDealBadge } from './PropertyDealBadge'
import { RatingBadge } from './RatingBadge'

export interface ThumbnailProperty {
  id: string
  name: string
  images: { items: readonly { src: string }[] }
  address: { city?: string | null; country?: string | null }
  stars?: number | null
  reviewScore?: number | null
  reviewScoreDescription?: string | null
  dealTypes?: readonly DealType[] | null
}

interface Props<Property> {
  property: Property
  navigateToHotelDetails: (property: Property, event: GestureResponderEvent) => void
  price: PriceRecord
  testID?: string
  hideCashbackInfo?: boolean
  hidePrice?: boolean
}

/** A property as a card in a row of cards. */
export function PropertyThumbnail<Property extends ThumbnailProperty>({
  property,
  navigateToHotelDetails,
  price,
  testID,
  hideCashbackInfo = false,
  hidePrice = false,
}: Props<Property>) {
  const { name, images, address, stars, reviewScore, reviewScoreDescription } = property
  const isDiscounted = price.campaignDiscountPercent > 0
  return (
    <View style={styles.cell}>
      <View style={styles.card}>
        <Pressable
          role="button"
          testID={testID}
          onPress={(event) => navigateToHotelDetails(property, event)}
          style={({ pressed }) => [styles.property, pressed && styles.pressed]}
        >
          <CustomImage
            source={images.items[0]?.src ?? ''}
            resizeMode="cover"
            style={styles.picture}
          />
          <View style={styles.facts}>
            <CustomText text={name} fontType="medium" size="small" numberOfLines={1} />
            <View style={styles.row}>
              <View style={styles.location}>
                <CustomText
                  text={[address.city, address.country].filter(Boolean).join(', ')}
                  color={Colors.textGreyLight}
                  size="smaller"
                  numberOfLines={1}
                />
              </View>
              <HotelStars stars={stars} />
            </View>
            {!hidePrice && (
              <View style={[styles.price, isDiscounted && styles.discountedPrice]}>
                {isDiscounted && (
                  <Price
                    priceDisplay={price.priceBeforeDiscountDisplay}
                    textSize="smaller"
                    textColor={Colors.textGreyDarkCb}
                    showFromText
                    isCancelled
                  />
                )}
                <Price
                  priceDisplay={price.priceDisplay}
                  textSize="small"
                  textColor={Colors.greenyBlue}
                  showFromText
                  fromTextSize="small"
                />
              </View>
            )}
            {reviewScore != null && (
              <View style={styles.row}>
                <RatingBadge rating={reviewScore} size="small" />
                {reviewScoreDescription != null && (
                  <CustomText
                    text={reviewScoreDescription}
                    color={Colors.textGreyLight}
                    size="smaller"
                    numberOfLines={1}
                  />
                )}
              </View>
            )}
          </View>
        </Pressable>
        {!hideCashbackInfo && (
          <CashbackValueBadge price={price} size="small" isPressable style={styles.cashback} />
        )}
      </View>
      <PropertyDealBadge dealTypes={property.dealTypes} style={styles.deal} />
    </View>
  )
}

const cardWidth = 252
const inset = Sizes.gutter / 2

/** How wide a card is in its row, with the space around it. */
export const thumbnailCellWidth = cardWidth + 2 * inset

const styles = StyleSheet.create({
  cell: { width: thumbnailCellWidth, padding: inset },
  card: { ...Elements.blockWithShadow, flexGrow: 1 },
  property: { flexGrow: 1 },
  pressed: { opacity: 0.8 },
  picture: {
    width: cardWidth,
    height: 196,
    borderTopLeftRadius: Sizes.blockBorderRadius,
    borderTopRightRadius: Sizes.blockBorderRadius,
  },
  facts: { padding: inset, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  location: { flexShrink: 1 },
  price: { minHeight: 24, justifyContent: 'center' },
  discountedPrice: { minHeight: 50 },
  cashback: {
    paddingHorizontal: inset,
    paddingVertical: 6,
    backgroundColor: Colors.lightestGrey,
    borderBottomLeftRadius: Sizes.blockBorderRadius,
    borderBottomRightRadius: Sizes.blockBorderRadius,
  },
  deal: { top: -4, right: 24 },
})
