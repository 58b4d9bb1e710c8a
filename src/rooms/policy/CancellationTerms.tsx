import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { parseNbsp } from '#/ui/parseNbsp'
import { Colors, Sizes } from '#/ui/theme'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import { messages } from './messages'

/** What a cancellation of the offer costs from when, and how its times and amounts are meant. */
export function CancellationTerms({ offer }: { offer: PricedZantorOffer }) {
  const localize = useLocalize()
  const { cancelPoliciesText, exchangeRateInEURHint } = offer
  const hints = [localize(messages.cancelPolicyLocalTimeText)]
  if (exchangeRateInEURHint != null)
    hints.push(
      `${localize(messages.cancelPolicyExchangeRateText)} ${parseNbsp(exchangeRateInEURHint)}`,
    )

  return (
    <View style={styles.terms}>
      {cancelPoliciesText.map((text, index) => (
        <CustomText key={index} text={text} size="small" />
      ))}
      <View style={styles.hints}>
        {hints.map((hint) => (
          <CustomText key={hint} text={hint} color={Colors.textGreyLight} size="smaller" />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { gap: Sizes.gutter / 4 },
  hints: {
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter / 2,
    padding: Sizes.gutter * 0.75,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})
