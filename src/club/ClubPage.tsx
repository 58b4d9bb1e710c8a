import { type ReactNode, type Ref } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { PictureHeader } from '#/ui/frames/PictureHeader'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors } from '#/ui/theme'

interface Props {
  ref?: Ref<ScrollView>
  /** Between these scroll positions the bar behind the back arrow fades in. */
  backdropRange?: [number, number]
  scrollEnabled?: boolean
  backgroundColor?: string
  children: ReactNode
}

/** The frame of the club's pages, which open with a dark picture under a white back arrow. */
export function ClubPage({
  ref,
  backdropRange = [50, 100],
  scrollEnabled = true,
  backgroundColor = Colors.white,
  children,
}: Props) {
  const { scrollPosY, scrollProps } = useScrollPosY(backdropRange[1])
  useStatusBar('LightContentTransparent')

  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <PictureHeader scrollPosY={scrollPosY} barRange={backdropRange} />
      <Animated.ScrollView
        {...scrollProps}
        ref={ref}
        scrollEnabled={scrollEnabled}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </Animated.ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
})
