import { StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

/** The small triangle that says: a list opens here. */
export function Chevron() {
  return <View style={styles.triangle} />
}

const styles = StyleSheet.create({
  triangle: {
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopWidth: 4,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
    borderTopColor: Colors.black,
  },
})
