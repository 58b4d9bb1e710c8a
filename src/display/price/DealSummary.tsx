/*
 * Writes a price, what a deal takes, and the icon of the deal's unit as one run of text. Wrappers
 * supply the unit, the deal and the icon; this component decides sign, colours and sizes. The
 * spoken label is put together separately, because the icon and the strike-through are not words.
 */
import type { ReactElement } from 'react'
import type { ImageStyle } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { loweredInText } from '#/ui/pictures/loweredInText'
import { Colors } from '#/ui/theme'
import type { Price as PriceRecord } from '../priceFields'
import { messages } from './messages'
import { Price } from './Price'
import { spokenOnPhones } from './spokenOnPhones'

export interface DealSummaryProps {
  /** Without it nothing is drawn. */
  price?: PriceRecord | null
  showFromText?: boolean
  textSize?: TextSize
  fontType?: FontType
  /** The deal comes off this price, which is struck through. Otherwise it is paid besides. */
  isFullPrice?: boolean
}

/**
 * `deal` is optional: without it, the price and the icon are still drawn, with no sign between
 * them.
 */
interface Props extends DealSummaryProps {
  /** What the deal takes, and its unit. */
  deal?: { text: string; color: string; fontType: FontType }
  /**
   * Used in the spoken label only; on screen `renderIcon` shows the unit.
   */
  unit: string
  renderIcon: (look: { size: 'small' | 'regular'; style: ImageStyle }) => ReactElement
}

/** "€ 300 + 200" and the icon of the unit. */
export function DealSummary({
  price,
  showFromText = true,
  textSize = 'smaller',
  fontType = 'regular',
  isFullPrice = true,
  deal,
  unit,
  renderIcon,
}: Props) {
  const localize = useLocalize()
  // Stands after the hook, which has to run on every render, with a price or without.
  if (!price) return null

  const color = isFullPrice ? Colors.textGreyDarkCb : Colors.textGreyDark
  // A price of € 300 and a deal of 200 read "€ 300 - 200" when the price is the full one, and "€
  // 300 + 200" when both are paid.
  const sign = isFullPrice ? ' - ' : ' + '
  // For the label alone; Price writes its own "from" on screen.
  const from = showFromText ? `${localize(messages.from)} ` : ''
  return (
    <CustomText
      size={textSize}
      accessibilityLabel={spokenOnPhones(
        `${from}${price.priceDisplay}${deal ? sign + deal.text : ''} ${unit}`,
      )}
    >
      <Price
        priceDisplay={price.priceDisplay}
        textSize={textSize}
        fontType={fontType}
        textColor={color}
        showFromText={showFromText}
        fromTextSize={textSize}
        fromTextFontType={fontType}
        isCancelled={isFullPrice}
      />
      {deal && (
        <>
          <CustomText text={sign} size={textSize} fontType={deal.fontType} color={color} />
          <CustomText {...deal} size={textSize} />
        </>
      )}
      {'\u00A0'}
      {renderIcon({
        size: textSize === 'regular' || textSize === 'bigger' ? 'regular' : 'small',
        style: loweredInText,
      })}
    </CustomText>
  )
}
