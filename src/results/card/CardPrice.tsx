import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { BenefitDealSummary } from '#/display/price/BenefitDealSummary'
import { CashbackValueBadge } from '#/display/price/CashbackValueBadge'
import { getPriceDealValueTotal } from '#/display/price/dealSums'
import { Price } from '#/display/price/Price'
import { PriceDealSummary } from '#/display/price/PriceDealSummary'
import { getBenefitDeal, getPriceDeal } from '#/display/property/deals'
import { QuendalBadge } from '#/display/property/QuendalBadge'
import { getRateWithCheapestPrice } from '#/display/property/rates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type PricedGenericProperty } from '../SearchResultsQuery'
import { messages } from './messages'
import { type StaySummary } from './staySummary'

interface Props {
  result: PricedGenericProperty
  stay: StaySummary
}

type Rate = PricedGenericProperty['cheapestRates'][number]

/** The stay at the left, and at the right what its cheapest rate costs. */
export function CardPrice({ result, stay }: Props) {
  const { fontScale } = useWindowDimensions()
  const rate = getRateWithCheapestPrice(result.cheapestRates)
  if (!rate) return <CustomText {...quiet} text={stay.nightsAndGuests} />

  const { dealTypes, voyaroProperty } = result.property
  const hasDeal = (getPriceDeal(dealTypes) ?? getBenefitDeal(dealTypes)) !== undefined
  const price = (hasDeal && rate.dealPricePerStay) || rate.pricePerStay
  const earnsCashback = !hasDeal && rate.pricePerStay.campaignDiscountPercent === 0

  return (
    <View style={styles.columns}>
      <View style={{ flexGrow: 1, flexBasis: 120 * fontScale }}>
        <CustomText {...quiet} text={stay.nightsAndGuests} />
        <CustomText
          {...quiet}
          text={rate.mealType.trim() ? `${stay.rooms} • ${rate.mealType}` : stay.rooms}
        />
        <RefundText rate={rate} />
      </View>
      <View style={styles.price}>
        <Price
          priceDisplay={price.priceDisplay}
          textSize="bigger"
          fontType="semiBold"
          showFromText
          fromTextFontType="semiBold"
        />
        <Reduction rate={rate} result={result} stay={stay} />
        {earnsCashback && (
          // In a browser, a click into the badge's dialog would reach the card and open the hotel.
          <Pressable accessible={false} tabIndex={-1}>
            <CashbackValueBadge price={rate.pricePerStay} size="small" isPressable />
          </Pressable>
        )}
        {earnsCashback && (voyaroProperty?.bonusesCount ?? 0) > 0 && (
          <View style={styles.bonus}>
            <QuendalBadge />
          </View>
        )}
      </View>
    </View>
  )
}

/** The full price, and what comes off it. */
function Reduction({ rate, result, stay }: Props & { rate: Rate }) {
  const { pricePerStay, dealPricePerStay, dealPriceDifferencePerStay } = rate
  const { dealTypes } = result.property
  const priceDeal = getPriceDeal(dealTypes)

  if (priceDeal) {
    const nivolets = getPriceDealValueTotal(priceDeal.dealValue, stay.dates, stay.roomsCount)
    if (nivolets === undefined) return null
    return (
      <PriceDealSummary
        price={pricePerStay}
        nivolets={nivolets}
        isAurelisDeal={priceDeal.client === 'AURELIS'}
      />
    )
  }
  if (getBenefitDeal(dealTypes) && dealPricePerStay) {
    return (
      <BenefitDealSummary price={pricePerStay} separateTessarinPrice={dealPriceDifferencePerStay} />
    )
  }
  if (pricePerStay.campaignDiscountPercent <= 0) return null
  return (
    <Price
      priceDisplay={pricePerStay.priceBeforeDiscountDisplay}
      textSize="smaller"
      textColor={Colors.textGreyDarkCb}
      showFromText
      isCancelled
    />
  )
}

function RefundText({ rate: { refundType, refundTypeUnknown } }: { rate: Rate }) {
  const localize = useLocalize()
  if (refundType === 'PARTIALLY_REFUNDABLE') {
    return (
      <CustomText
        {...quiet}
        text={localize(messages.partiallyRefundable)}
        color={Colors.alertSuccessText}
      />
    )
  }
  if (refundType === 'NONE' && !refundTypeUnknown) {
    return <CustomText {...quiet} text={localize(messages.nonRefundable)} color={Colors.darkGold} />
  }
  return null
}

const quiet = { color: Colors.textGreyLight, size: 'smaller' } as const

const styles = StyleSheet.create({
  // Where the stay would be squeezed, the price takes a line of its own.
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    gap: Sizes.gutter / 2,
  },
  price: { maxWidth: '100%', marginLeft: 'auto', alignItems: 'flex-end' },
  bonus: { marginTop: Sizes.gutter / 2 },
})
