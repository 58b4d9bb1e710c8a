import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CustomImageLoading } from './CustomImageLoading'

/** A pulsing shape in the place of something that is on its way. */
export function Bone({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.bone, style]}>
      <CustomImageLoading isLoading />
    </View>
  )
}

const styles = StyleSheet.create({
  bone: { overflow: 'hidden' },
})
