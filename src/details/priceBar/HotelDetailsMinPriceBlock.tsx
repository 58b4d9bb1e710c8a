import { CashbackValueBadge } from '#/display/price/CashbackValueBadge'
import { Price } from '#/display/price/Price'
import { type Price as PriceRecord } from '#/display/priceFields'
import { Colors } from '#/ui/theme'
import { useIsNarrow } from '#/ui/useIsNarrow'

/** The lowest price, above what it was before a campaign or else what it earns. */
export function HotelDetailsMinPriceBlock({ price }: { price: PriceRecord }) {
  const isNarrow = useIsNarrow()
  return (
    <>
      <FromPrice price={price} />
      {price.campaignDiscountPercent > 0 ? (
        <Price
          priceDisplay={price.priceBeforeDiscountDisplay}
          textSize="smaller"
          textColor={Colors.textGreyDarkCb}
          showFromText
          isCancelled
        />
      ) : (
        <CashbackValueBadge price={price} size="small" useCbShortText={isNarrow} />
      )}
    </>
  )
}

export function FromPrice({ price }: { price: PriceRecord }) {
  return (
    <Price
      priceDisplay={price.priceDisplay}
      textSize="bigger"
      fontType="semiBold"
      showFromText
      fromTextFontType="semiBold"
    />
  )
}
