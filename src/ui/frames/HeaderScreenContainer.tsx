import { type ReactNode } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '../CustomText'
import { Colors, Elements, Sizes } from '../theme'
import {
  backButtonWidth,
  defaultCustomContentOutputPosY,
  defaultTitleOutputPosY,
} from './frameSizes'
import { HeaderBar } from './HeaderBar'

interface Props {
  title?: string
  /** How far the content is scrolled: `useScrollPosY`. */
  scrollPosY: Animated.Value
  headerRight?: ReactNode
  /** Fills the header between the back arrow and `headerRight`. */
  headerContent?: ReactNode
  /** Called in place of going back. */
  onBackPress?: () => void
  /** Shows the header's border also while nothing is scrolled. */
  bottomBorderVisible?: boolean
  testID?: string
  children: ReactNode
}

/** The frame of most screens. Its big title moves up into the header while the content scrolls. */
export function HeaderScreenContainer({
  title,
  scrollPosY,
  headerRight,
  headerContent,
  onBackPress,
  bottomBorderVisible = false,
  testID,
  children,
}: Props) {
  const { goBack } = useNavigate()
  const insets = useSafeAreaInsets()
  const isStatusBarLow = insets.top <= 24
  const contentReach = headerContent ? defaultCustomContentOutputPosY : defaultTitleOutputPosY

  return (
    <View
      testID={testID}
      style={[
        styles.page,
        { paddingTop: insets.top + (headerContent && isStatusBarLow ? Sizes.gutter / 2 : 0) },
      ]}
    >
      <HeaderBar onBackPress={onBackPress ?? goBack} headerRight={headerRight}>
        {headerContent && <AboveColumn>{headerContent}</AboveColumn>}
      </HeaderBar>
      <View style={styles.titleRow}>
        <Animated.View style={[styles.title, moveIntoHeader(scrollPosY, title)]}>
          <CustomText
            text={title ?? ' '}
            fontType="semiBold"
            size="header"
            {...(title
              ? { role: 'heading', 'aria-level': 1 }
              : { 'aria-hidden': true, allowFontScaling: false })}
          />
        </Animated.View>
      </View>
      <View style={[styles.content, { marginTop: -contentReach }]}>
        <Animated.View
          testID="HeaderScreenContainer.border"
          style={[
            styles.border,
            { opacity: bottomBorderVisible ? 1 : fadeIn(scrollPosY, title !== undefined) },
          ]}
        />
        {children}
      </View>
    </View>
  )
}

/** In a wide window, the header's content is no wider than the column of the page. */
function AboveColumn({ children }: { children: ReactNode }) {
  const margin = Math.max(0, (useWindowDimensions().width - Elements.wideColumn.maxWidth) / 2)
  const marginStart = Math.max(0, margin + Sizes.gutter - backButtonWidth)
  return <View style={{ marginStart, marginEnd: margin }}>{children}</View>
}

function moveIntoHeader(scrollPosY: Animated.Value, title = ' ') {
  const change = (from: number, to: number) =>
    scrollPosY.interpolate({
      inputRange: [1, defaultTitleOutputPosY],
      outputRange: [from, to],
      extrapolate: 'clamp',
    })
  const scale = change(1, 0.8)
  // A title shrinks towards its middle: the longer it is, the less it has to make way for the arrow.
  const length = Math.max(...title.split('\n').map((line) => line.length))
  const translateX = change(0, Math.max(0, 30 - length))
  return {
    transform: [{ translateX }, { translateY: change(0, -defaultTitleOutputPosY) }, { scale }],
  }
}

function fadeIn(scrollPosY: Animated.Value, hasTitle: boolean) {
  return scrollPosY.interpolate({
    // While the title is on its way, the border would cross it.
    inputRange: [hasTitle ? defaultTitleOutputPosY - 10 : 1, defaultTitleOutputPosY],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  titleRow: { ...Elements.column, zIndex: 1, pointerEvents: 'none' },
  title: { alignSelf: 'flex-start', marginHorizontal: Sizes.gutter },
  content: { flex: 1, overflow: 'hidden' },
  border: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 4,
    zIndex: 1,
    ...Elements.barWithShadow,
    pointerEvents: 'none',
  },
})
