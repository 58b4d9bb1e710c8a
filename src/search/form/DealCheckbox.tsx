/*
 * Draws a checkbox row that keeps no state of its own: the caller decides whether it is ticked and
 * hears of presses, and `dealType` only picks between the two labels.
 */
import { type DiscountDealsType } from '#/display/property/deals'
import { useLocalize } from '#/i18n/localization'
import { ChoiceRow } from '#/ui/choices/Choice'
import { messages } from '../messages'

interface Props {
  dealType: DiscountDealsType
  isSelected: boolean
  onPress: () => void
}

/** Limits a search to the deal for which it was opened. */
export function DealCheckbox({ dealType, isSelected, onPress }: Props) {
  const localize = useLocalize()
  const text = localize(dealType === 'PRICE_DEAL' ? messages.showPjDeals : messages.showVjDeals)
  return <ChoiceRow role="checkbox" text={text} isSelected={isSelected} onPress={onPress} />
}
