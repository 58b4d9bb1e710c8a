import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { amenitiesIconDecoder } from '#/display/property/amenitiesIconDecoder'
import { CustomText } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { amenityIcons } from './amenityIcons'

interface Props {
  name: string | null
  iconName?: string | null
  fontType?: FontType
  iconColor?: string
  customStyle?: StyleProp<ViewStyle>
}

/** A line of text, after its icon if there is one of that name. */
export function Amenity({
  name,
  iconName,
  fontType,
  iconColor = Colors.lightGreen,
  customStyle,
}: Props) {
  const icon = amenityIcons.get(amenitiesIconDecoder(iconName) ?? '')
  return (
    <View style={[styles.row, customStyle]}>
      {icon !== undefined && (
        <CustomImage source={icon} tintColor={iconColor} style={styles.icon} />
      )}
      <View style={styles.text}>
        <CustomText text={name ?? ''} size="small" fontType={fontType} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.gutter / 2 },
  icon: { width: 20, height: 20 },
  text: { flex: 1 },
})
