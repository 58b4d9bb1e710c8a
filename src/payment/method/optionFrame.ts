import { type ViewStyle } from 'react-native'
import { Colors, Sizes } from '#/ui/theme'

/** The frame of a deposit tile and of a method's button. */
export function optionFrame(isSelected: boolean, isAurelis: boolean): ViewStyle {
  const selectedColor = isAurelis ? Colors.darkGrey : Colors.greenyBlue
  return {
    borderWidth: 2,
    borderRadius: Sizes.inputBorderRadius,
    borderColor: isSelected ? selectedColor : Colors.lightGrey,
  }
}
