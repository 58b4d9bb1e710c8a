import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import { PolicyInfoBox } from './PolicyInfoBox'

interface Props {
  offer: Pick<PricedZantorOffer, 'cancelPoliciesText' | 'exchangeRateInEURHint'>
}

/** What a cancellation of the offer costs from when, and how its times and amounts are meant. */
export function CancellationTerms({ offer }: Props) {
  return (
    <View style={styles.terms}>
      {offer.cancelPoliciesText.filter(Boolean).map((text, index) => (
        <CustomText key={index} text={text} size="small" />
      ))}
      <PolicyInfoBox exchangeRateInEURHint={offer.exchangeRateInEURHint} />
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { gap: Sizes.gutter / 4 },
})
