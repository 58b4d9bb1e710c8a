import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { amenitiesIconDecoder } from '#/display/property/amenitiesIconDecoder'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { BlockTitle } from '../BlockTitle'
import { type GenericProperty } from '../GenericPropertyQuery'
import { basicAmenityIcons } from './basicAmenityIcons'
import { messages } from './messages'

interface Props {
  property: Pick<GenericProperty, 'propertyType' | 'amenities'>
  onShowMorePress: () => void
}

export function HotelDetailsAmenitiesBasic({ property, onShowMorePress }: Props) {
  const localize = useLocalize()
  const { basic } = property.amenities
  return (
    <View style={styles.block}>
      <BlockTitle text={localize(messages.hotelServices)} />
      <HorizontalList
        data={basic}
        // A name of two lines that came later would move the page.
        initialNumToRender={basic.length}
        renderItem={({ item }) => <AmenityBasic {...item} />}
      />
      {property.propertyType === 'VOYARO' && (
        <BlockLink text={localize(messages.showMore)} onPress={onShowMorePress} />
      )}
    </View>
  )
}

type BasicAmenity = GenericProperty['amenities']['basic'][number]

function AmenityBasic({
  name,
  iconName,
  iconColor = Colors.greenyBlue,
}: BasicAmenity & { iconColor?: string }) {
  const { fontScale } = useWindowDimensions()
  const icon = basicAmenityIcons.get(amenitiesIconDecoder(iconName) ?? '')
  return (
    <View style={[styles.amenity, { width: 80 * fontScale }]}>
      <View style={styles.icon}>
        {icon !== undefined && (
          <CustomImage source={icon} tintColor={iconColor} style={styles.icon} />
        )}
      </View>
      <CustomText text={name ?? ''} size="badge" align="center" />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter },
  amenity: { alignItems: 'center', gap: Sizes.gutter / 2 },
  icon: { width: 30, height: 30 },
})
