import { StyleSheet, View } from 'react-native'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Bone } from '#/ui/pictures/Bone'
import { Colors, Sizes } from '#/ui/theme'
import { sectionStyles } from './sectionStyles'

interface Props {
  isAurelis?: boolean
  /** The height of the club's box. */
  aurelisBlockHeight?: number
}

/** Stands in the place of the rooms, or of the club's booking box, while they are being priced. */
export function HotelDetailsRoomsSelectionLoading({
  isAurelis = false,
  aurelisBlockHeight = 286,
}: Props) {
  if (isAurelis) {
    return (
      <View style={{ height: aurelisBlockHeight }}>
        <LoadingIndicator color={Colors.black} />
      </View>
    )
  }
  return (
    <View testID="HotelDetailsRoomsSelectionLoading" style={sectionStyles.ground}>
      <View style={sectionStyles.cards}>
        {[0, 1].map((card) => (
          <View key={card} style={sectionStyles.card}>
            {[styles.name, styles.rate, styles.price, styles.button].map((bone, index) => (
              <Bone key={index} style={[styles.bone, bone]} />
            ))}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bone: { height: 16, borderRadius: 8 },
  name: { width: 120, marginBottom: Sizes.gutter / 2 },
  rate: { width: 170, marginBottom: 2 * Sizes.gutter },
  price: { width: 140, marginBottom: Sizes.gutter },
  button: { height: 40, borderRadius: 20 },
})
