import { View } from 'react-native'
import { type BookingPriceCalculation } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { ErrorBlock } from '#/checkout/ErrorBlock'
import { getBenefitDeal, getFixedPriceDeal, getPriceDeal } from '#/display/property/deals'
import { useLocalize } from '#/i18n/localization'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { TextButton } from '#/ui/TextButton'
import { type Balances } from '../balances/balances'
import { FailedAnswer } from '../price/AwaitedAnswer'
import { messages as priceMessages } from '../price/messages'
import { type Purchase } from '../purchase'
import { messages } from './messages'
import { PriceDealChoiceBlock } from './PriceDealChoiceBlock'
import { TessarinChoiceBlock } from './TessarinChoiceBlock'
import { type Deal } from './useDeal'

interface Props {
  deal: Deal
  isChosen: boolean
  onChoose: (isChosen: boolean) => void
  purchase: Purchase
  calculation: BookingPriceCalculation
  balances: Balances
}

/** The block of the deal that is offered, if any. */
export function DealChoice({ deal, isChosen, onChoose, purchase, calculation, balances }: Props) {
  const localize = useLocalize()
  const { campaignIsActive } = useLocalConfiguration()
  const { dealTypes, cashbackInfo, aurelis } = purchase.property
  const offer = purchase.zantorOfferSelection?.offer
  // A calculation with the deal earns nothing: the tile then tells the property's rates.
  const earning = offer ?? (calculation.bookingDiscount?.nivolets ? undefined : calculation)
  const { cashbackPrice, cashbackPointsDisplay } = earning ?? {}
  // Not a sum of our own: the tile names the very total that would be charged.
  const price = offer?.price ?? calculation.bookingTotalPrice
  const normal = { price, cashbackInfo, cashbackPrice, cashbackPointsDisplay, isAurelis: aurelis }

  switch (deal.kind) {
    case 'none':
      return null
    case 'unknown':
      if (deal.status !== 'failed') return <LoadingIndicator />
      if (!isChosen) {
        return <FailedAnswer message={priceMessages.dealFailed} askAgain={deal.askAgain} />
      }
      // The whole price waits for it, and another try is offered below.
      return (
        <View>
          <ErrorBlock text={localize(priceMessages.dealFailed)} />
          <TextButton
            text={localize(messages.bookNormalPriceChoice)}
            onPress={() => onChoose(false)}
          />
        </View>
      )
    case 'points':
      return (
        <PriceDealChoiceBlock
          usePriceDeal={isChosen}
          setUsePriceDeal={onChoose}
          normal={normal}
          dealPrice={deal.dealPrice}
          // An updated offer does not tell what its deal costs in Nivolets; the calculation does.
          priceDealValueTotal={calculation.bookingDiscount?.nivolets || deal.nivolets}
          priceDealPercent={getPriceDeal(dealTypes)?.dealPercent ?? 0}
          cashbackTotalPoints={balances.nivolets}
          hasEnoughNivolets={deal.isAffordable}
          isAurelisDeal={getPriceDeal(dealTypes)?.client === 'AURELIS'}
          isFixedPriceDeal={getFixedPriceDeal(dealTypes) !== undefined}
          disabledByCampaign={campaignIsActive}
        />
      )
    case 'tessarin':
      return (
        <TessarinChoiceBlock
          isChosen={isChosen}
          onChoose={onChoose}
          normal={normal}
          dealPrice={deal.dealPrice}
          dealPriceDifference={deal.dealPriceDifference}
          discount={calculation.bookingDiscount}
          balance={balances.tessarin}
          benefitDealPercent={getBenefitDeal(dealTypes)?.dealPercent ?? 0}
          disabledByCampaign={campaignIsActive}
        />
      )
  }
}
