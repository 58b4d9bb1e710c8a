/*
 * Fills in DealSummary for a price paid partly with Direvodiz, and hands the other props through
 * untouched.
 */
import { Colors } from '#/ui/theme'
import type { Price } from '../priceFields'
import { DealSummary, type DealSummaryProps } from './DealSummary'
import { TessarinIcon } from './UnitIcons'

interface Props extends DealSummaryProps {
  /** What the Direvodiz are worth. */
  separateTessarinPrice?: Price | null
}

/** A price of which a part is paid with Direvodiz. */
export function BenefitDealSummary({ separateTessarinPrice, ...price }: Props) {
  // Without a voucher price `deal` stays undefined, so DealSummary leaves out both sign and
  // amount. The amount follows the price's `fontType`, so the two look alike.
  return (
    <DealSummary
      {...price}
      deal={
        separateTessarinPrice
          ? {
              text: separateTessarinPrice.priceDisplay,
              color: Colors.textGreyDark,
              fontType: price.fontType ?? 'regular',
            }
          : undefined
      }
      unit="Direvodiz"
      renderIcon={(look) => <TessarinIcon {...look} theme="black" />}
    />
  )
}
