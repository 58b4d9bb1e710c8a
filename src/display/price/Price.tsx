/*
 * Writes a formatted price, with the word "from" before it on request. Both parts share the colour
 * and the strike-through, while size and font can differ.
 */
import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  /** The price as the server formatted it. */
  priceDisplay: string
  textSize?: TextSize
  fontType?: FontType
  textColor?: string
  showFromText?: boolean
  fromTextSize?: TextSize
  fromTextFontType?: FontType
  isCancelled?: boolean
}

export function Price({
  priceDisplay,
  textSize = 'regular',
  fontType = 'medium',
  textColor = Colors.textGreyDark,
  showFromText = false,
  fromTextSize = 'smaller',
  fromTextFontType = 'medium',
  isCancelled = false,
}: Props) {
  // Goes to both parts, so that a cancelled price is struck through together with its "from".
  const textDecorationLine = isCancelled ? 'lineThrough' : 'none'
  const price = (
    <CustomText
      text={priceDisplay}
      size={textSize}
      fontType={fontType}
      color={textColor}
      textDecorationLine={textDecorationLine}
    />
  )
  // With "from", an outer text holds both parts, so that they flow as one line and not as two
  // blocks.
  if (!showFromText) return price
  return (
    <CustomText size={textSize}>
      <FromText
        size={fromTextSize}
        fontType={fromTextFontType}
        color={textColor}
        textDecorationLine={textDecorationLine}
      />
      {price}
    </CustomText>
  )
}

function FromText(
  look: Pick<
    React.ComponentProps<typeof CustomText>,
    'size' | 'fontType' | 'color' | 'textDecorationLine'
  >,
) {
  // The space belongs to this part and takes its size and its strike-through.
  return <CustomText {...look} text={`${useLocalize()(messages.from)} `} />
}
