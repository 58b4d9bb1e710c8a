import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { mealMessages } from './messages'

interface Props {
  /** A code of the supplier, which has more of them than the search and other words for them. */
  mealType: string
  textSize?: TextSize
  fontType?: FontType
  textColor?: string
}

/** The name of a meal plan; nothing for a code that has none. */
export function MealTypeZantor({ mealType, textSize = 'small', fontType, textColor }: Props) {
  const localize = useLocalize()
  const message = byCode.get(mealType)
  if (!message) return null
  return (
    <CustomText text={localize(message)} size={textSize} fontType={fontType} color={textColor} />
  )
}

const byCode = new Map<string, MessageDescriptor>(Object.entries(mealMessages))
