/*
 * Draws a small badge with an icon and a line about what a deal saves. The flags choose two things
 * apart from each other: the kind of booking or price picks the message, the kind of deal picks
 * the icon. Flags may be set together, so the order of the tests matters.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { AurelisIcon, NivoletsIcon, TessarinIcon } from './UnitIcons'

interface Props {
  percentage: number
  /** Says what a booking has saved, in place of what one could save. */
  isBooking?: boolean
  /** Paid in part with Direvodiz. */
  isBenefitDeal?: boolean
  /** A deal of the premium club. */
  isAurelisDeal?: boolean
  /** Gives nights free. */
  isFixedPriceDeal?: boolean
}

export function DealBadge({
  percentage,
  isBooking = false,
  isBenefitDeal = false,
  isAurelisDeal = false,
  isFixedPriceDeal = false,
}: Props) {
  const localize = useLocalize()
  // `isBooking` wins: a booked fixed-price deal reads as saved, not as free nights.
  const message = isBooking
    ? messages.saved
    : isFixedPriceDeal
      ? messages.nightsFree
      : messages.saveUpTo
  // `isAurelisDeal` comes first, so a deal with both flags shows the crown. With neither, the
  // Nivolets icon is drawn.
  const Icon = isAurelisDeal ? AurelisIcon : isBenefitDeal ? TessarinIcon : NivoletsIcon
  return (
    <View style={[styles.badge, isAurelisDeal && styles.aurelis]}>
      <Icon theme="white" />
      <CustomText
        text={localize(message, { percentage })}
        color={Colors.white}
        size="smaller"
        numberOfLines={1}
      />
    </View>
  )
}

/**
 * The border normally has the background's colour. It is there all the same, so that the white one
 * of `aurelis` does not change the badge's size.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 24,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: Sizes.badgeBorderRadius,
    borderColor: Colors.darkGreyCb,
    backgroundColor: Colors.darkGreyCb,
  },
  aurelis: { borderColor: Colors.white, backgroundColor: Colors.black },
})
