import { type ReactNode } from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { pressedBySpace, wrongIf } from '#/platform/focus'
import { Checkmark } from './Checkmark'
import { CustomText } from '../CustomText'
import { RadioButton } from './RadioButton'
import { Sizes } from '../theme'

interface Props extends Pick<PressableProps, 'aria-label' | 'disabled' | 'testID'> {
  role: 'checkbox' | 'radio'
  isSelected: boolean
  /** Whether it has to be ticked first. */
  isWrong?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** What one presses to tick something, or to pick one of several. It has no look of its own. */
export function Choice({ isSelected, isWrong = false, style, ...props }: Props) {
  return (
    <Pressable
      {...props}
      {...(!props.disabled && pressedBySpace(props.onPress))}
      {...wrongIf(isWrong)}
      aria-checked={isSelected}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  )
}

interface RowProps extends Omit<Props, 'children' | 'style'> {
  text: string
  /** In place of the mark that goes with the role. */
  mark?: ReactNode
}

/** The usual `Choice`: a mark and a text. */
export function ChoiceRow({ text, mark, ...choice }: RowProps) {
  const { role, isSelected } = choice
  return (
    <Choice {...choice} style={styles.row}>
      {mark ??
        (role === 'radio' ? (
          <RadioButton isSelected={isSelected} />
        ) : (
          <Checkmark theme="dark" isSelected={isSelected} />
        ))}
      <View style={styles.text}>
        <CustomText text={text} size="small" />
      </View>
    </Choice>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter * 0.75 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
})
