import { StyleSheet, View } from 'react-native'
import { Bone } from '#/ui/pictures/Bone'
import { Sizes } from '#/ui/theme'
import { PriceBarFrame } from './PriceBarFrame'

/** The price bar while the prices are on their way. */
export function HotelDetailsBottomBlockLoading() {
  return (
    <PriceBarFrame>
      <View testID="HotelDetailsBottomBlockLoading" style={styles.row}>
        <View style={styles.price}>
          <Bone style={[styles.line, styles.short]} />
          <Bone style={styles.line} />
        </View>
        <Bone style={styles.button} />
      </View>
    </PriceBarFrame>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  price: { flex: 1, gap: Sizes.gutter / 2 },
  line: { height: 16, borderRadius: 8 },
  short: { width: 50 },
  button: { flex: 1, height: 40, borderRadius: 20 },
})
