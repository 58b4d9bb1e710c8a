import { type Discount } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { DealBadge } from '#/display/price/DealBadge'
import { TessarinIcon } from '#/display/price/UnitIcons'
import { type Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { loweredInText } from '#/ui/pictures/loweredInText'
import { Colors } from '#/ui/theme'
import { DealTiles, type NormalPrice } from './DealTiles'
import { messages } from './messages'

interface Props {
  isChosen: boolean
  onChoose: (isChosen: boolean) => void
  normal: NormalPrice
  /** The money and the Direvodiz that the deal costs. */
  dealPrice: Price
  dealPriceDifference: Price
  /** Of the price to pay. With the deal in it, it tells the same, and sooner. */
  discount: Discount | null
  balance: Price
  benefitDealPercent: number
  disabledByCampaign: boolean
}

/** The choice between the normal price and paying a part of it with Direvodiz. */
export function TessarinChoiceBlock({
  isChosen,
  onChoose,
  normal,
  dealPrice,
  dealPriceDifference,
  discount,
  balance,
  benefitDealPercent: percentage,
  disabledByCampaign,
}: Props) {
  const localize = useLocalize()
  const isEmpty = balance.value === 0
  const [money, direvodiz] = discount?.tessarinPrice.value
    ? [discount.bookingTotalMinusVjPrice, discount.tessarinPrice]
    : [dealPrice, dealPriceDifference]

  return (
    <DealTiles
      normal={normal}
      isDealChosen={isChosen}
      onChoose={onChoose}
      disabledByCampaign={disabledByCampaign}
      deal={{
        title: localize(messages.bookTessarinTitle),
        points: [
          localize(messages.bookTessarinPoint1),
          localize(messages.bookTessarinPoint2, { percentage }),
        ],
        badge: <DealBadge percentage={percentage} isBenefitDeal />,
        cost: (
          <CustomText>
            <CustomText text={money.priceDisplay} fontType="semiBold" />
            {' + '}
            <CustomText text={`${direvodiz.priceDisplay} `} size="small" />
            <TessarinIcon size="small" theme="black" style={loweredInText} />
          </CustomText>
        ),
        balance: (
          <CustomText size="smaller">
            {`${localize(messages.vjSaldo)} `}
            <CustomText
              text={balance.priceDisplay}
              color={isEmpty ? Colors.textGreyLight : Colors.greenQn}
              size="smaller"
            />
          </CustomText>
        ),
        label: localize(messages.bookTessarinChoice),
        shortage: isEmpty ? localize(messages.bookTessarinChoiceNotEnoughVJ) : undefined,
      }}
    />
  )
}
