import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Colors, Sizes } from '../theme'
import { Chevron } from './Chevron'
import { FormFieldLabel } from './FormFieldLabel'

/** How much lower the label of an empty field lies: where its text would be. */
const emptyInputLabelPosY = 9

interface Props {
  label: string
  /** For `labelledBy`. */
  labelId?: string
  showAsterisk: boolean
  isLabelResting?: boolean
  isValid?: boolean
  isDisabled?: boolean
  isFocused?: boolean
  withBorder?: boolean
  /** Draws a box that looks the same in every state. */
  borderColor?: string
  showChevron?: boolean
  /** The text, in the space that `useTextSpace()` gives, and what stands beside it. */
  children: ReactNode
}

/** The box around the text of a field, with the label inside. */
export function FormFieldFrame({
  label,
  labelId,
  showAsterisk,
  isLabelResting = false,
  isValid = true,
  isDisabled = false,
  isFocused = false,
  withBorder = false,
  borderColor,
  showChevron = false,
  children,
}: Props) {
  const hasBox = withBorder || borderColor !== undefined
  return (
    <View
      style={[
        styles.row,
        hasBox && styles.box,
        !borderColor && withBorder && isDisabled && styles.disabled,
        !borderColor && withBorder && !isValid && styles.invalid,
        borderColor !== undefined && { borderColor },
        hasBox && isFocused && Platform.OS === 'web' && styles.focused,
      ]}
    >
      {children}
      {showChevron && (
        <View style={styles.chevron}>
          <Chevron />
        </View>
      )}
      {label !== '' && (
        <FloatingLabel isResting={isLabelResting} hasBox={hasBox} showChevron={showChevron}>
          <FormFieldLabel
            id={labelId}
            label={label}
            showAsterisk={showAsterisk}
            textColor={isValid ? Colors.textGreyDarkCb : Colors.red}
          />
        </FloatingLabel>
      )}
    </View>
  )
}

/** The height of a field's text, with the room above it for the label. Both grow with the user's font size. */
export function useTextSpace(label: string, fontSize: number = Sizes.fontSmall, lines = 1) {
  const { fontScale } = useWindowDimensions()
  const paddingTop = label ? 19 * fontScale : 0
  return { paddingTop, height: paddingTop + 2 * fontSize * lines * fontScale }
}

interface FloatingLabelProps {
  isResting: boolean
  hasBox: boolean
  showChevron: boolean
  children: ReactNode
}

/** Not for screen readers, which read the label as the field's name. */
function FloatingLabel({ isResting, hasBox, showChevron, children }: FloatingLabelProps) {
  const y = isResting ? emptyInputLabelPosY : 0
  const [position] = useState(() => new Animated.Value(y))
  useEffect(() => {
    Animated.timing(position, {
      toValue: y,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start()
  }, [position, y])

  const scale = position.interpolate({
    inputRange: [0, emptyInputLabelPosY],
    outputRange: [1, 1.1],
  })
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.label,
        hasBox && styles.labelInBox,
        showChevron && styles.labelBesideChevron,
        { transform: [{ translateY: position }, { scale }] },
      ]}
    >
      {children}
    </Animated.View>
  )
}

/** For the input: once it holds a text, Android reads its name off the visible label alone. */
export const labelledBy = (labelId?: string) =>
  Platform.OS === 'android' && labelId !== undefined && { accessibilityLabelledBy: labelId }

/** For the input: the box around it shows the focus in its place, and without a box the cursor does. */
export const withoutFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: Sizes.inputBorderRadius },
  disabled: { backgroundColor: '#F9F9F9' },
  invalid: { backgroundColor: Colors.lightestRed, borderColor: Colors.red },
  focused: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: Colors.darkGreen },
  label: {
    position: 'absolute',
    top: 7,
    left: 0,
    right: 0,
    pointerEvents: 'none',
    transformOrigin: 'left center',
  },
  labelInBox: { left: Sizes.gutter, right: Sizes.gutter },
  labelBesideChevron: { right: 2 * Sizes.gutter },
  chevron: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: Sizes.gutter,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
