import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { Colors } from '#/ui/theme'
import type { Price } from '../priceFields'
import { messages } from './messages'

/** What a property gives back of every price. */
export interface CashbackInfo {
  longText: string
  shortText: string
  /** 0.05 is 5 %. */
  cashbackPercentCoefficient: number
  /** Shown times 100. */
  nivoletCoefficient: number
}

/** Whatever the caller has. What stands first here wins. */
export interface CashbackSources {
  /** A price that tells its own cashback and Nivolets. */
  price?: Price | null
  /** The cashback itself, and the Nivolets that come with it. */
  cashbackPrice?: Price | null
  cashbackPointsDisplay?: string | null
  cashbackInfo?: CashbackInfo | null
}

interface Wording {
  /** Writes "PJ" after the Nivolets. */
  showPjText?: boolean
  /** "CB" in place of "Cashback". */
  useCbShortText?: boolean
}

interface Props extends CashbackSources, Wording {
  textSize?: TextSize
  fontType?: FontType
  textColor?: string
}

export function CashbackValue({
  textSize = 'small',
  fontType = 'regular',
  textColor = Colors.textGreyDarkCb,
  showPjText,
  useCbShortText,
  ...sources
}: Props) {
  const text = useCashbackText(sources, { showPjText, useCbShortText })
  return <CustomText text={text} color={textColor} fontType={fontType} size={textSize} />
}

/** "€ 4.50 Cashback + 12 PJ" */
export function useCashbackText(
  sources: CashbackSources,
  { showPjText = true, useCbShortText = false }: Wording = {},
) {
  const localize = useLocalize()
  const amount = getAmount(sources)
  const points = getPoints(sources)
  const label = useCbShortText ? messages.cashbackShort : messages.cashback
  const amountText = amount === undefined ? '' : `${amount} ${localize(label)}`
  const pointsText = points === undefined ? '' : ` + ${points}${showPjText ? ' PJ' : ''}`
  return amountText + pointsText
}

function getAmount({ price, cashbackPrice, cashbackInfo }: CashbackSources) {
  if (price) return price.cashbackPriceDisplay
  if (cashbackPrice) return cashbackPrice.priceDisplay
  if (cashbackInfo) return `${toHundredths(cashbackInfo.cashbackPercentCoefficient * 100)}%`
}

function getPoints({ price, cashbackPointsDisplay, cashbackInfo }: CashbackSources) {
  if (price) return toHundredths(price.nivolets)
  if (cashbackPointsDisplay) return cashbackPointsDisplay
  if (cashbackInfo) return toHundredths(cashbackInfo.nivoletCoefficient * 100)
}

/** A share of a price can come with all the digits that a number holds. */
const toHundredths = (share: number) => Number(share.toFixed(2))
