import { StyleSheet, View } from 'react-native'
import { getRateWithCheapestPrice, isRefundable, type Rate } from '#/display/property/rates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** The good news about cancelling, or the bad news that no room is free. */
export function RefundBox({ rates }: { rates: readonly Rate[] }) {
  const localize = useLocalize()
  switch (getRateWithCheapestPrice(rates)?.refundType) {
    case undefined:
      return (
        <Box isBad text={`${localize(messages.youMissedIt)} ${localize(messages.noMoreRooms)}`} />
      )
    case 'FULLY_REFUNDABLE':
      return <Box text={localize(messages.freeCancellation)} />
    case 'NONE':
      return isRefundable(rates) && <Box text={localize(messages.refundableRatesAvailable)} />
    case 'PARTIALLY_REFUNDABLE':
      return null
  }
}

function Box({ text, isBad = false }: { text: string; isBad?: boolean }) {
  return (
    <View style={[styles.box, isBad && styles.bad]}>
      <CustomText text={text} size="small" color={isBad ? Colors.red : Colors.alertSuccessText} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: Sizes.gutter / 2,
    borderRadius: Sizes.badgeBorderRadius,
    backgroundColor: Colors.lightestGreen,
  },
  bad: { backgroundColor: Colors.lightRed },
})
