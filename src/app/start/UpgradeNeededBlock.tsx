import { StyleSheet, View } from 'react-native'
import { Colors } from '#/ui/theme'
import { UpgradePrompt } from './UpgradePrompt'

/** Takes the place of the whole app once the server has refused this version of it. */
export function UpgradeNeededBlock() {
  return (
    <View style={styles.container}>
      <UpgradePrompt />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.greenyBlue },
})
