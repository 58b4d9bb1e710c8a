import { StyleSheet, View } from 'react-native'
import { CustomText, type TextSize } from './CustomText'
import { Colors, Sizes } from './theme'
import { useHasLargeText } from './useHasLargeText'

interface Props {
  /** With or without its colon: "Check-in:". */
  title?: string
  text?: string | null
  textColor?: string
  textSize?: TextSize
  /** One run of text, title and text at the two ends of a row, or one under the other. */
  orientation?: 'column' | 'row' | 'rowAlt'
}

/** A labelled value, where there is one. */
export function TextCell({
  title,
  text,
  textColor = Colors.textGreyDark,
  textSize = 'small',
  orientation = 'column',
}: Props) {
  const hasLargeText = useHasLargeText()
  if (!text) return null

  const value = (
    <CustomText
      text={text}
      color={textColor}
      size={textSize}
      align={orientation === 'row' ? 'right' : undefined}
      selectable
    />
  )

  if (orientation === 'row') {
    return (
      <View style={[styles.cell, styles.row, hasLargeText && styles.wrapping]}>
        {title !== undefined && (
          <View style={styles.title}>
            <CustomText text={title.replace(':', ' ')} size={textSize} />
          </View>
        )}
        <View style={styles.value}>{value}</View>
      </View>
    )
  }

  const heading = title !== undefined && (
    <CustomText text={`${title.replace(':', '')}: `} fontType="semiBold" size={textSize} />
  )
  return (
    <View style={styles.cell}>
      {orientation === 'rowAlt' ? (
        <>
          {heading}
          {value}
        </>
      ) : (
        <CustomText size="small" selectable>
          {heading}
          {value}
        </CustomText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { paddingVertical: Sizes.gutter / 4, paddingHorizontal: Sizes.gutter / 2 },
  row: { flexDirection: 'row', columnGap: Sizes.gutter / 2 },
  // In the rest of the line, a date would break within its year.
  wrapping: { flexWrap: 'wrap' },
  title: { maxWidth: '65%' },
  value: { flexShrink: 1, marginLeft: 'auto' },
})
