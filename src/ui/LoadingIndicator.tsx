/*
 * Shows the loading animation in one colour and presents it to a screen reader as a single
 * progress bar with a translated name.
 */
import { StyleSheet, View } from 'react-native'
import loadingAnimation from '../../assets/animations/loading.json'
import { useLocalize } from '#/i18n/localization'
import { AnimationView } from './pictures/AnimationView'
import { messages } from './messages'
import { Colors } from './theme'

export function LoadingIndicator({ color = Colors.greenyBlue }: { color?: string }) {
  const localize = useLocalize()
  return (
    <View accessible role="progressbar" aria-label={localize(messages.loading)} style={styles.box}>
      <AnimationView
        source={loadingAnimation}
        colorFilters={[{ keypath: '*', color }]}
        style={styles.animation}
      />
    </View>
  )
}

/**
 * `flexGrow` takes the free height of a column, so the animation stands in its middle; without
 * free height the box stays 64 high.
 */
const styles = StyleSheet.create({
  box: {
    width: 64,
    minHeight: 64,
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  animation: { width: 64, height: 64 },
})
