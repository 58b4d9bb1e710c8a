import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { messages } from './messages'

interface Props {
  adultsCount: number
  childrenCount: number
}

/** As in "2 Adults, 1 Child". */
export function SearchFieldTravellers({ adultsCount, childrenCount }: Props) {
  const localize = useLocalize()
  const adults = localize(messages.adultsCount, { adultsCount })
  const children = localize(messages.childrenCount, { childrenCount })
  return (
    <CustomText
      text={childrenCount > 0 ? `${adults}, ${children}` : adults}
      size="small"
      numberOfLines={1}
    />
  )
}
