import { StyleSheet, View } from 'react-native'
import { CustomImageLoading } from '#/ui/pictures/CustomImageLoading'
import { Sizes } from '#/ui/theme'

/** Stands in the place of a `PropertiesSlider` whose properties are on their way. */
export function PropertySliderLoading({ isLoading }: { isLoading: boolean }) {
  return (
    <View style={styles.row}>
      {Array.from({ length: 6 }, (_, index) => (
        <View key={index} style={styles.card}>
          {[styles.picture, styles.shortLine, styles.longLine].map((bone, line) => (
            <View key={line} style={[styles.bone, bone]}>
              <CustomImageLoading isLoading={isLoading} />
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  card: { marginBottom: gutter },
  bone: { marginLeft: gutter, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
  picture: { width: 252, height: 196, marginTop: gutter / 2 },
  shortLine: { width: 140, height: 20, marginTop: (gutter * 2) / 3 },
  longLine: { width: 220, height: 20, marginTop: gutter / 2 },
})
