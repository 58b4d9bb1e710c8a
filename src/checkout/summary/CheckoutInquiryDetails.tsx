import { StyleSheet, View } from 'react-native'
import { PriceDivider, PriceLine } from '#/display/booking/PriceLine'
import { useLocalize } from '#/i18n/localization'
import { emptySelections, type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { useTotalPrice } from '#/rooms/selection/totalPrice'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'
import { type ShownStay, StayLines } from './StayLines'

interface Props extends Pick<ShownStay, 'fromDate' | 'toDate' | 'guests' | 'isAurelis'> {
  roomsSelections?: RoomsSelections
  /** The stay with its price, or else what that price is made of. */
  showAllDetails?: boolean
}

/** What a member of the club is asking for. */
export function CheckoutInquiryDetails({
  roomsSelections = emptySelections,
  showAllDetails = true,
  ...stay
}: Props) {
  const localize = useLocalize()
  const total = useTotalPrice(roomsSelections).priceDisplay
  const [entry] = roomsSelections
  const rate = localize(messages.aurelisRate, { rateName: entry?.key.rateName ?? '' })

  if (showAllDetails) {
    return (
      <View style={styles.lines}>
        <CustomText text={localize(messages.inquiryTitle)} fontType="semiBold" />
        <StayLines {...stay} isInquiry />
        <PriceLine label={localize(messages.inquiryPrice)} amount={`${rate} - ${total}`} />
      </View>
    )
  }
  return (
    <View style={styles.lines}>
      <CustomText text={localize(messages.inquiryText)} size="small" />
      <PriceDivider />
      <CustomText text={localize(messages.inquiryPrice)} fontType="semiBold" />
      {entry?.netPrice && <PriceLine label={rate} amount={entry.netPrice.priceDisplay} />}
      {entry?.fee?.map(({ feeName, amount }, position) => (
        <PriceLine key={position} label={feeName} amount={amount.priceDisplay} />
      ))}
      <PriceDivider />
      <PriceLine label={localize(messages.total)} amount={total} fontType="semiBold" />
    </View>
  )
}

const styles = StyleSheet.create({
  lines: { gap: Sizes.gutter * 0.75 },
})
