import { type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PictureHeader } from '#/ui/frames/PictureHeader'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'

interface Props {
  /** How far the page is scrolled when a bar begins to fade in behind the arrow. */
  barFrom: number
  /** For a picture that may be too light for the white status bar. */
  shadesStatusBar?: boolean
  children: ReactNode
}

/** A page that opens with a picture from edge to edge, with the way back floating above it. */
export function PicturePage({ barFrom, shadesStatusBar = false, children }: Props) {
  const barUntil = barFrom + 20
  const { scrollPosY, scrollProps } = useScrollPosY(barUntil)
  const { bottom } = useSafeAreaInsets()
  useStatusBar('LightContentTransparent')

  return (
    <View style={styles.page}>
      <PictureHeader
        scrollPosY={scrollPosY}
        barRange={[barFrom, barUntil]}
        shadesStatusBar={shadesStatusBar}
      />
      <Animated.ScrollView
        {...scrollProps}
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + Sizes.gutter }}
      >
        {children}
      </Animated.ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
})
