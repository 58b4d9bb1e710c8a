import { type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type CashbackSources } from '#/display/price/CashbackValue'
import { CashbackValueBadge } from '#/display/price/CashbackValueBadge'
import { type Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { RadioButton } from '#/ui/choices/RadioButton'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'
import { messages } from './messages'

/** What both kinds of deal are told of the normal price. */
export interface NormalPrice extends Omit<CashbackSources, 'price'> {
  price: Price
  /** A property of the club gives no cashback. */
  isAurelis?: boolean
}

interface Deal {
  title: string
  points: [string, string]
  badge: ReactElement
  /** What it costs, and what the person has to pay it with. */
  cost: ReactNode
  balance: ReactNode
  label: string
  /** Stands in place of the radio button while the balance is too low. */
  shortage?: string
  isAurelisDeal?: boolean
}

interface Props {
  deal: Deal
  normal: NormalPrice
  isDealChosen: boolean
  onChoose: (isDealChosen: boolean) => void
  disabledByCampaign: boolean
}

/** A deal and the normal price, of which one is chosen. */
export function DealTiles({ deal, normal, isDealChosen, onChoose, disabledByCampaign }: Props) {
  const localize = useLocalize()
  const isTablet = useIsTablet()
  const { price, isAurelis, ...cashback } = normal
  const campaignPoints = [messages.dealsNotAvailable1, messages.dealsNotAvailable2]
  const normalPoints = isAurelis
    ? [messages.bookNormalPricePoint2, messages.bookNormalPricePoint2Aurelis]
    : [messages.bookNormalPricePoint1, messages.bookNormalPricePoint2]

  return (
    <View role="radiogroup" style={[styles.tiles, isTablet && styles.sideBySide]}>
      <Tile
        title={deal.title}
        points={disabledByCampaign ? campaignPoints.map((point) => localize(point)) : deal.points}
        badge={deal.badge}
        label={deal.label}
        obstacle={disabledByCampaign ? localize(messages.dealDisabled) : deal.shortage}
        isSelected={isDealChosen}
        onPress={() => onChoose(true)}
        borderColor={Colors.black}
        dotColor={deal.isAurelisDeal || isAurelis ? Colors.darkGreyCb : Colors.greenQn}
        isBlack={isDealChosen && deal.isAurelisDeal}
      >
        {deal.cost}
        {deal.balance}
      </Tile>
      <Tile
        title={localize(messages.bookNormalPriceTitle)}
        // The club's second one is blank unless a language has something to say there.
        points={normalPoints.map((point) => localize(point)).filter((text) => text.trim())}
        label={localize(messages.bookNormalPriceChoice)}
        isSelected={!isDealChosen}
        onPress={() => onChoose(false)}
        borderColor={isAurelis ? Colors.black : Colors.greenyBlue}
        dotColor={isAurelis ? Colors.darkGreyCb : Colors.greenQn}
      >
        <CustomText text={price.priceDisplay} fontType="semiBold" />
        {!isAurelis && cashback.cashbackInfo && (
          <CustomText color={Colors.textGreyLight} size="smaller">
            {`${localize(messages.cbReceivePrefix)} `}
            <CashbackValueBadge {...cashback} size="small" />
          </CustomText>
        )}
      </Tile>
    </View>
  )
}

interface TileProps {
  title: string
  points: string[]
  badge?: ReactElement
  label: string
  /** Why it cannot be chosen. */
  obstacle?: string
  isSelected: boolean
  onPress: () => void
  borderColor: string
  dotColor: string
  isBlack?: boolean
  /** The row of prices. */
  children: ReactNode
}

function Tile({ title, points, badge, label, obstacle, isSelected, isBlack, ...tile }: TileProps) {
  const color = isBlack ? Colors.white : Colors.textGreyDark
  return (
    <Choice
      role="radio"
      isSelected={isSelected}
      disabled={obstacle !== undefined}
      onPress={tile.onPress}
      style={[
        styles.tile,
        useIsTablet() && styles.half,
        isSelected && { borderColor: tile.borderColor },
        isBlack && styles.black,
      ]}
    >
      <View style={styles.texts}>
        <CustomText text={title} color={color} fontType="semiBold" />
        {points.map((point) => (
          <CustomText key={point} text={point} color={color} size="small" />
        ))}
      </View>
      <View style={[styles.prices, isBlack && styles.whiteLine]}>{tile.children}</View>
      <View style={styles.choice}>
        {obstacle === undefined && (
          <RadioButton isSelected={isSelected} selectedColor={tile.dotColor} />
        )}
        <View style={styles.label}>
          <CustomText text={obstacle ?? label} color={color} size="small" />
        </View>
      </View>
      {badge && <View style={styles.badge}>{badge}</View>}
    </Choice>
  )
}

const badgeOverhang = 12

const styles = StyleSheet.create({
  tiles: { gap: Sizes.gutter, marginTop: badgeOverhang / 2 },
  sideBySide: { flexDirection: 'row' },
  tile: {
    ...Elements.blockWithShadow,
    gap: Sizes.gutter * 0.75,
    padding: Sizes.gutter - 2,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  half: { flex: 1 },
  black: { backgroundColor: Colors.black },
  texts: { flexGrow: 1, gap: 2 },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Sizes.gutter / 2,
    paddingBottom: Sizes.gutter * 0.75,
    borderBottomWidth: 1,
    borderColor: Colors.lightGrey,
  },
  whiteLine: { borderColor: Colors.white },
  choice: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter * 0.75 },
  label: { flex: 1 },
  badge: { position: 'absolute', top: -badgeOverhang - 2, right: Sizes.gutter * 0.75 },
})
