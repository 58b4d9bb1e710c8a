import { type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigate } from '#/navigation/useNavigate'
import { NavigationHeader } from '#/ui/frames/NavigationHeader'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'

interface Props {
  /** How far the page is scrolled when a bar begins to fade in behind the arrow. */
  barFrom: number
  /** For a picture that may be too light for the white status bar. */
  shadesStatusBar?: boolean
  children: ReactNode
}

/** A page that opens with a picture from edge to edge, with the way back floating above it. */
export function PicturePage({ barFrom, shadesStatusBar = false, children }: Props) {
  const { goBack } = useNavigate()
  const barUntil = barFrom + 20
  const { scrollPosY, scrollProps } = useScrollPosY(barUntil)
  const { top, bottom } = useSafeAreaInsets()
  useStatusBar('LightContentTransparent')
  const fade = (outputRange: number[]) =>
    scrollPosY.interpolate({
      inputRange: [barFrom, barUntil],
      outputRange,
      extrapolate: 'clamp',
    })

  return (
    <View style={styles.page}>
      <NavigationHeader
        onBackPress={goBack}
        position="Absolute"
        arrowColor="white"
        animated
        keepSameArrowColor
        wrapperSecondaryStyle={[Elements.barOverPicture, { opacity: fade([0, 1]) }]}
      />
      <Animated.ScrollView
        {...scrollProps}
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + Sizes.gutter }}
      >
        {children}
      </Animated.ScrollView>
      {shadesStatusBar && (
        <Animated.View style={[styles.statusBar, { height: top, opacity: fade([1, 0]) }]} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.blackSemiTransparent,
    pointerEvents: 'none',
  },
})
