/*
 * Shows a strip in which an airplane between two long lines moves from left to right every two
 * seconds until it is unmounted. One animated value loops from 0 to 1 and becomes the row's shift,
 * while an interval of the same length tells the owner that a run is over. Both start and stop in
 * one effect.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { messages } from '#/ui/messages'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'

const duration = 2000

/** An airplane that flies along a line, again and again. */
export function AurelisFlightInquiryLoadingIndicator({
  onAnimationRunFinished,
}: {
  onAnimationRunFinished?: () => void
}) {
  const localize = useLocalize()
  const width = Math.min(useWindowDimensions().width, Elements.column.maxWidth)
  const [progress] = useState(() => new Animated.Value(0))
  // Reads the newest callback at each tick, so a new function from the owner does not restart the
  // flight.
  const finishRun = useEffectEvent(() => onAnimationRunFinished?.())

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web'
    const flight = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }),
    )
    flight.start()
    const runs = setInterval(() => finishRun(), duration)
    return () => {
      flight.stop()
      clearInterval(runs)
    }
  }, [progress])

  // With a width of 400 the row moves from -1000 to -400. The airplane stands behind a line of 800
  // and its margins, so its left edge goes from two gutters minus 200 to 400 plus two gutters,
  // past the right end.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-2 * width - 200, -width],
  })
  const line = <View style={[styles.line, { width: 2 * width }]} />
  return (
    <View
      accessible
      role="progressbar"
      aria-label={localize(messages.loading)}
      style={styles.strip}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        {line}
        <CustomImage
          source={require('../../../../assets/images/aurelis/airplane.webp')}
          style={styles.airplane}
        />
        {line}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', overflow: 'hidden', paddingVertical: Sizes.gutter * 4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { height: 1, marginHorizontal: Sizes.gutter, backgroundColor: Colors.white },
  airplane: { width: 48, height: 48 },
})
