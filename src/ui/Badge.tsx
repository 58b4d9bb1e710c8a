/*
 * Draws a short text in a bordered, rounded frame that grows with its content up to the width of
 * its parent. Colours that are not given fall back to dark green on white.
 */
import { StyleSheet, View } from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'

interface Props {
  text?: string
  textColor?: string
  backgroundColor?: string
  borderColor?: string
  /**
   * Sets two things together: the least height, 23 or 18, and the matching text size, "badge" or
   * "badgeSmall".
   */
  size?: 'regular' | 'small'
}

export function Badge({
  text = '',
  textColor = Colors.darkGreen,
  backgroundColor = Colors.white,
  borderColor = Colors.darkGreen,
  size = 'regular',
}: Props) {
  return (
    <View style={[styles.frame, styles[size], { backgroundColor, borderColor }]}>
      <CustomText
        text={text}
        color={textColor}
        fontType="semiBold"
        size={size === 'small' ? 'badgeSmall' : 'badge'}
        align="center"
      />
    </View>
  )
}

/**
 * The keys regular and small must match the size values, which are looked up here by name.
 */
const styles = StyleSheet.create({
  frame: {
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 1,
    paddingHorizontal: Sizes.gutter / 2,
    borderWidth: 1,
    borderRadius: Sizes.badgeBorderRadius,
  },
  // The least heights: enlarged texts need more.
  regular: { minHeight: 23 },
  small: { minHeight: 18 },
})
