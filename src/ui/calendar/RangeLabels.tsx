import { Fragment } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '../CustomText'
import { Colors, Sizes } from '../theme'
import { useIsNarrow } from '../useIsNarrow'
import { type CalendarTheme, calendarThemes } from './calendarThemes'
import { largestFontScale } from './monthSizes'

interface RangeEnd {
  /** Stands in the place of a date that is not chosen. */
  name: string
  /** As it is to be read. */
  date?: string
  hasFocus: boolean
  onPress: () => void
}

interface Props {
  ends: RangeEnd[]
  theme?: CalendarTheme
}

/** The ends of a range, above its calendar. A tap on one says that the next day is meant for it. */
export function RangeLabels({ ends, theme = 'light' }: Props) {
  const { background, line, text } = calendarThemes[theme]
  const isNarrow = useIsNarrow()
  // One size for names and dates, so that a choice moves nothing.
  const hasLongName = ends.some(({ name }) => name.length > 10)
  const size = !hasLongName ? 'header' : isNarrow ? 'small' : 'regular'
  return (
    <View style={[styles.row, { backgroundColor: background, borderColor: line }]}>
      {ends.map((end, index) => (
        <Fragment key={end.name}>
          {index > 0 && (
            <CustomText
              aria-hidden
              // A phone may drop a plain space at the end.
              text={'\u00A0·\u00A0'}
              size={size}
              maxFontSizeMultiplier={largestFontScale}
              fontType="semiBold"
              color={text}
            />
          )}
          <EndLabel {...end} size={size} color={text} />
        </Fragment>
      ))}
    </View>
  )
}

interface LabelProps extends RangeEnd {
  size: 'small' | 'regular' | 'header'
  color: string
}

function EndLabel({ name, date, hasFocus, onPress, size, color }: LabelProps) {
  return (
    <Pressable
      role="button"
      aria-label={date ? `${name}: ${date}` : name}
      aria-pressed={hasFocus}
      accessibilityState={{ selected: hasFocus }}
      onPress={onPress}
      style={({ pressed }) => [styles.label, pressed && styles.pressed]}
    >
      <CustomText
        text={date || name}
        size={size}
        numberOfLines={1}
        maxFontSizeMultiplier={largestFontScale}
        fontType={hasFocus ? 'bold' : 'semiBold'}
        color={date ? color : Colors.textGreyLight}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    paddingBottom: Sizes.gutter / 2,
    borderBottomWidth: 1,
  },
  // A second line would move the days away from under the finger when it goes.
  label: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
