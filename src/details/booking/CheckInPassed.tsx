/*
 * Pairs a short message with a button that hands control back to the caller. It compares no dates
 * itself, so the caller decides both when it appears and what choosing new dates does.
 */
import { messages } from '#/checkout/messages'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { PriceRow } from '../priceBar/PriceBarFrame'

/** Stands in place of prices once their stay can no longer begin. */
export function CheckInPassed(props: { isAurelis: boolean; chooseNewDates: () => void }) {
  const localize = useLocalize()
  return (
    <PriceRow
      button={
        <CustomButton
          text={localize(messages.chooseNewDates)}
          size="medium"
          isAurelis={props.isAurelis}
          onPress={props.chooseNewDates}
        />
      }
    >
      <CustomText text={localize(messages.checkInPassed)} size="small" />
    </PriceRow>
  )
}
