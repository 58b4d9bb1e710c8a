import { type ReactNode } from 'react'
import { type Animated, StyleSheet, View } from 'react-native'
import { PictureHeader } from '#/ui/frames/PictureHeader'
import { Colors } from '#/ui/theme'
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
  const isTablet = useIsTablet()
  const distance = isOpenedAsClub ? 60 : isTablet ? 480 : 200

  return (
    <View testID={testID} style={styles.page}>
      <PictureHeader
        scrollPosY={scrollPosY}
        barRange={[distance - 20, distance]}
        hasPicture={hasCover}
        shadesStatusBar
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white, overflow: 'hidden' },
})
