import { type ReactNode } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { Colors, Sizes } from '#/ui/theme'
import { useHasLargeText } from '#/ui/useHasLargeText'
import { FieldText } from './FieldText'

interface FieldBoxProps {
  /** Its part of a row. */
  size?: Pick<ViewStyle, 'flexGrow' | 'flexBasis'>
  children: ReactNode
}

/** The frame around one value of a search, or around two side by side. Large text puts them below one another. */
export function FieldBox({ size, children }: FieldBoxProps) {
  return <View style={[styles.box, size]}>{children}</View>
}

interface LabelledProps {
  label: MessageDescriptor
  onPress: () => void
  isSecondHalf?: boolean
  testID?: string
  children: ReactNode
}

/** Label and value are one button, which a screen reader reads in one go. */
export function Labelled({ label, onPress, isSecondHalf, testID, children }: LabelledProps) {
  const localize = useLocalize()
  const hasLargeText = useHasLargeText()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.labelled,
        hasLargeText && styles.wholeLine,
        isSecondHalf && (hasLargeText ? styles.secondLine : styles.secondHalf),
        pressed && styles.pressed,
      ]}
    >
      <FieldText text={localize(label)} color={Colors.textGreyLightCb} size="smaller" />
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Sizes.inputBorderRadius,
  },
  labelled: { flex: 1, gap: 2, paddingVertical: 10, paddingHorizontal: Sizes.gutter },
  wholeLine: { flexBasis: '100%' },
  secondLine: { borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  secondHalf: { borderLeftWidth: 1, borderLeftColor: Colors.lightGrey },
  pressed: { opacity: 0.5 },
})
