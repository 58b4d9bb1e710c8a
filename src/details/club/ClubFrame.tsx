import { type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigate } from '#/navigation/useNavigate'
import { NavigationHeader } from '#/ui/frames/NavigationHeader'
import { Colors, Elements } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'

interface Props {
  scrollPosY: Animated.Value
  isOpenedAsClub?: boolean
  /** Until then the page is white, and a white arrow needs the dark header behind it. */
  hasCover: boolean
  testID: string
  children: ReactNode
}

/** The header lies over the cover without a bar of its own, and darkens as the page scrolls. */
export function ClubFrame({ scrollPosY, isOpenedAsClub, hasCover, testID, children }: Props) {
  const { goBack } = useNavigate()
  const { top } = useSafeAreaInsets()
  const isTablet = useIsTablet()
  const distance = isOpenedAsClub ? 60 : isTablet ? 480 : 200
  const fade = (from: number, to: number) =>
    hasCover
      ? scrollPosY.interpolate({
          inputRange: [distance - 20, distance],
          outputRange: [from, to],
          extrapolate: 'clamp',
        })
      : to

  return (
    <View testID={testID} style={styles.page}>
      <NavigationHeader
        onBackPress={goBack}
        position="Absolute"
        arrowColor="white"
        animated
        keepSameArrowColor
        wrapperSecondaryStyle={[Elements.barOverPicture, { opacity: fade(0, 1) }]}
      />
      {children}
      <Animated.View style={[styles.strip, { height: top, opacity: fade(1, 0) }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.blackSemiTransparent,
    pointerEvents: 'none',
  },
})
