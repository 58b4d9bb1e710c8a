import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigate } from '#/navigation/useNavigate'
import { Colors } from '../theme'
import { NavigationHeader } from './NavigationHeader'

interface Props {
  scrollPosY: Animated.Value
  /** Between these scroll positions the bar fades in, so that the arrow can be read above texts. */
  barRange: readonly [number, number]
  /** While there is no picture yet, the white arrow needs its bar. */
  hasPicture?: boolean
  /** For a picture that may be too light for the white status bar. */
  shadesStatusBar?: boolean
}

/** The white way back above a page that opens with a picture. */
export function PictureHeader({
  scrollPosY,
  barRange,
  hasPicture = true,
  shadesStatusBar = false,
}: Props) {
  const { goBack } = useNavigate()
  const { top } = useSafeAreaInsets()
  const fade = (from: number, to: number) =>
    hasPicture
      ? scrollPosY.interpolate({
          inputRange: [...barRange],
          outputRange: [from, to],
          extrapolate: 'clamp',
        })
      : to

  return (
    <>
      <NavigationHeader
        onBackPress={goBack}
        position="Absolute"
        arrowColor="white"
        animated
        keepSameArrowColor
        wrapperSecondaryStyle={[styles.bar, { opacity: fade(0, 1) }]}
      />
      {shadesStatusBar && (
        <Animated.View style={[styles.statusBar, { height: top, opacity: fade(1, 0) }]} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.blackBarelyTransparent, boxShadow: 'none' },
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: Colors.blackSemiTransparent,
    pointerEvents: 'none',
  },
})
