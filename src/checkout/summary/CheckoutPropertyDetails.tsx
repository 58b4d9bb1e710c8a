import { StyleSheet, View } from 'react-native'
import { HotelStars } from '#/display/property/HotelStars'
import { getLocationText } from '#/display/property/locationText'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'

interface Props {
  property: {
    name: string
    images: { items: { src: string }[] }
    stars: number | null
    address: { city: string | null; country: string | null }
    aurelis: boolean
  }
}

/** The head of both checkout steps. */
export function CheckoutPropertyDetails({ property }: Props) {
  const { name, images, stars, address, aurelis } = property
  const place = getLocationText(address.city, address.country)
  return (
    <CheckoutCard>
      <View style={styles.row}>
        <CustomImage
          source={images.items[0]?.src ?? ''}
          resizeMode="cover"
          placeholderImageType="Hotel"
          style={styles.picture}
        />
        <View style={styles.texts}>
          {!aurelis && <HotelStars stars={stars} wrapperStyle={styles.stars} />}
          <CustomText text={name} fontType="semiBold" size="small" numberOfLines={1} />
          {!!place && (
            <CustomText
              text={place}
              color={Colors.textGreyLight}
              size="smaller"
              numberOfLines={1}
            />
          )}
        </View>
      </View>
    </CheckoutCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  picture: { width: 80, height: 80, borderRadius: Sizes.blockBorderRadius },
  texts: { flex: 1 },
  stars: { marginBottom: Sizes.gutter / 4 },
})
