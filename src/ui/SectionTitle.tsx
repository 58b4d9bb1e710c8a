/*
 * Puts a second-level heading in a row with an optional badge after it. The row brings its own
 * margins, so sections can follow each other without more spacing.
 */
import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'

interface Props {
  text?: string
  badge?: ReactElement
  wrapperStyle?: StyleProp<ViewStyle>
  textWrapperStyle?: StyleProp<ViewStyle>
  textColor?: string
}

export function SectionTitle({
  text = '',
  badge,
  wrapperStyle,
  textWrapperStyle,
  textColor = Colors.textGreyDark,
}: Props) {
  // The caller's styles stand after the own ones and override them, such as the margins.
  return (
    <View style={[styles.row, wrapperStyle]}>
      <View style={[styles.text, textWrapperStyle]}>
        <CustomText
          role="heading"
          aria-level={2}
          text={text}
          color={textColor}
          fontType="semiBold"
          size="header"
          lineHeight={22}
        />
      </View>
      {badge}
    </View>
  )
}

/**
 * A title as wide as the row wraps within it, and the badge then moves to the next line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Sizes.gutter / 2,
    marginTop: Sizes.gutter * 2,
    marginHorizontal: Sizes.gutter,
    marginBottom: Sizes.gutter / 2,
  },
  text: { maxWidth: '100%' },
})
