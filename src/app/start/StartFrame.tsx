import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnimationView } from '#/ui/pictures/AnimationView'
import { Colors } from '#/ui/theme'

/** The logo on the brand colour: the first thing that is seen, with room for a word below it. */
export function StartFrame({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.container} testID="InitialScreen.container">
      <View style={styles.upperArea}>
        <AnimationView
          source={require('../../../assets/animations/logo.json')}
          colorFilters={[{ keypath: '*', color: Colors.white }]}
          style={styles.logo}
        />
      </View>
      {children && <View style={styles.lowerArea}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.greenyBlue },
  upperArea: { flex: 7, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 175, height: 175, marginTop: -19 },
  // On a low screen the logo gives way: the last button has to stay in reach.
  lowerArea: { flex: 4, minHeight: 244 },
})
