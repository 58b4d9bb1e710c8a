import { DealBadge } from '#/display/price/DealBadge'
import { NivoletsIcon } from '#/display/price/UnitIcons'
import { type Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { loweredInText } from '#/ui/pictures/loweredInText'
import { Colors } from '#/ui/theme'
import { DealTiles, type NormalPrice } from './DealTiles'
import { messages } from './messages'

interface Props {
  usePriceDeal: boolean
  setUsePriceDeal: (usePriceDeal: boolean) => void
  normal: NormalPrice
  /** The money and the Nivolets that the deal costs. */
  dealPrice: Price
  priceDealValueTotal: number
  priceDealPercent: number
  cashbackTotalPoints: number
  hasEnoughNivolets: boolean
  isAurelisDeal: boolean
  /** Gives nights free in place of a percentage. */
  isFixedPriceDeal: boolean
  disabledByCampaign: boolean
}

/** The choice between the normal price and a lower one that is paid in part with Nivolets. */
export function PriceDealChoiceBlock({
  usePriceDeal: isChosen,
  setUsePriceDeal,
  normal,
  dealPrice,
  priceDealValueTotal,
  priceDealPercent: percentage,
  cashbackTotalPoints,
  hasEnoughNivolets,
  isAurelisDeal,
  isFixedPriceDeal,
  disabledByCampaign,
}: Props) {
  const localize = useLocalize()
  const isBlack = isChosen && isAurelisDeal
  const color = isBlack ? Colors.white : Colors.textGreyDark
  const pointsTheme = isBlack ? 'white' : isAurelisDeal || normal.isAurelis ? 'black' : 'green'
  const [point1, point2] = isFixedPriceDeal
    ? [messages.bookFixedPriceDealPoint1, messages.bookFixedPriceDealPoint2]
    : [messages.bookPriceDealPoint1, messages.bookPriceDealPoint2]

  return (
    <DealTiles
      normal={normal}
      isDealChosen={isChosen}
      onChoose={setUsePriceDeal}
      disabledByCampaign={disabledByCampaign}
      deal={{
        title: localize(isAurelisDeal ? messages.titleAurelisDeal : messages.bookPriceDealTitle),
        points: [localize(point1), localize(point2, { percentage })],
        badge: (
          <DealBadge
            percentage={percentage}
            isAurelisDeal={isAurelisDeal}
            isFixedPriceDeal={isFixedPriceDeal}
          />
        ),
        cost: (
          <CustomText color={color}>
            <CustomText text={dealPrice.priceDisplay} color={color} fontType="semiBold" />
            {' + '}
            <CustomText
              text={`${priceDealValueTotal} `}
              color={pointsTheme === 'green' ? Colors.greenQn : color}
            />
            <NivoletsIcon size="small" theme={pointsTheme} style={loweredInText} />
          </CustomText>
        ),
        balance: (
          <CustomText color={color} size="smaller">
            {`${localize(messages.pjSaldo)} `}
            <CustomText
              text={cashbackTotalPoints.toFixed(2)}
              color={color}
              size="smaller"
              textDecorationLine="underline"
            />
          </CustomText>
        ),
        label: localize(
          isAurelisDeal ? messages.inputLabelAurelisDeal : messages.bookPriceDealChoice,
        ),
        shortage: hasEnoughNivolets ? undefined : localize(messages.bookPriceDealChoiceNotEnoughPJ),
        isAurelisDeal,
      }}
    />
  )
}
