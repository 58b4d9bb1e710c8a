import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { DealBadge } from '../price/DealBadge'
import { type DealType, getBenefitDeal, getPriceDeal } from './deals'

interface Props {
  dealTypes?: readonly DealType[] | null
  /** Where it lies over the card or the photos. */
  style: StyleProp<ViewStyle>
}

/** What one can save. A price deal hides the benefit deal, even if it has no percentage to show. */
export function PropertyDealBadge({ dealTypes, style }: Props) {
  const deal = getPriceDeal(dealTypes) ?? getBenefitDeal(dealTypes)
  if (deal?.dealPercent == null) return null
  const isBenefitDeal = deal.type_ === 'BENEFIT_DEAL'
  return (
    <View style={[styles.over, style]}>
      <DealBadge
        percentage={deal.dealPercent}
        isBenefitDeal={isBenefitDeal}
        isAurelisDeal={!isBenefitDeal && deal.client === 'AURELIS'}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  over: { position: 'absolute', pointerEvents: 'none' },
})
