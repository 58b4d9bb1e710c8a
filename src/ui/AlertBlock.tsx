/*
 * Draws a coloured box with an optional title, text and further element, stacked in that order.
 * The alert type picks the colours and the size picks the padding, independently of each other.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'

interface Props {
  /**
   * Left out when undefined. An empty string still draws its line, as it does for text.
   */
  title?: string
  text?: string
  /** Shown below the texts. */
  content?: ReactElement
  alertType: 'warning' | 'success' | 'error'
  /**
   * Names an entry of styles directly, so a new size needs one there. The text is "small" in a
   * regular box and "smaller" in both others.
   */
  size?: 'regular' | 'small' | 'badge'
}

/** A coloured notice within a screen. */
export function AlertBlock({ title, text, content, alertType, size = 'regular' }: Props) {
  const { backgroundColor, color } = looks[alertType]
  return (
    <View style={[styles.box, styles[size], { backgroundColor }]}>
      {title !== undefined && <CustomText text={title} color={color} fontType="semiBold" />}
      {text !== undefined && (
        <CustomText text={text} color={color} size={size === 'regular' ? 'small' : 'smaller'} />
      )}
      {content}
    </View>
  )
}

/**
 * Has one entry for each alertType; a new type without its pair of colours fails the type check at
 * the lookup.
 */
const looks = {
  warning: { backgroundColor: Colors.lightGold, color: Colors.textGold },
  success: { backgroundColor: Colors.alertSuccessBg, color: Colors.alertSuccessText },
  error: { backgroundColor: Colors.lightRed, color: Colors.red },
}

const styles = StyleSheet.create({
  box: { gap: Sizes.gutter / 4, borderRadius: Sizes.infoBlockBorderRadius },
  regular: { padding: Sizes.gutter },
  small: { padding: (Sizes.gutter * 2) / 3 },
  badge: { paddingVertical: Sizes.gutter / 4, paddingHorizontal: Sizes.gutter },
})
