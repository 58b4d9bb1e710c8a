/*
 * Shows an image tinted black on a white disc.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors } from '#/ui/theme'

export function RoundIcon({ source }: { source: ImageRequireSource }) {
  return (
    <View style={styles.circle}>
      <CustomImage source={source} tintColor={Colors.black} style={styles.icon} />
    </View>
  )
}

/**
 * The icon's 16 plus 7 of padding on both sides makes 30, so a radius of 15 gives a full circle.
 */
const styles = StyleSheet.create({
  circle: { padding: 7, borderRadius: 15, backgroundColor: Colors.white },
  icon: { width: 16, height: 16 },
})
