import { type ViewStyle } from 'react-native'
import { Colors, Sizes } from '#/ui/theme'

/** What a leg and the prices stand on. */
export const panel = {
  paddingHorizontal: Sizes.gutter,
  borderWidth: 1,
  borderColor: Colors.darkGoldSemiTransparent,
  borderRadius: Sizes.blockBorderRadius,
  backgroundColor: Colors.blackBarelyTransparent,
} satisfies ViewStyle
