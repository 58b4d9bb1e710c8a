import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { gradient } from '#/ui/gradient'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import type { BookingsStatusFilter, BookingsTypeFilter } from './bookingFilters'
import { messages } from './messages'

interface Props {
  isAnonymous: boolean
  statusFilter: BookingsStatusFilter
  /** When the block stands inside the list. */
  typeFilter?: BookingsTypeFilter
}

const titles = {
  open_: messages.titleLoggedInOpen,
  cancelled: messages.titleLoggedInCancelled,
  past: messages.titleLoggedInPast,
}

/** Sketches the cards that are not there yet. */
export function BookingsListEmptyBlock({ isAnonymous, statusFilter, typeFilter }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <View style={[styles.block, !typeFilter && styles.alone]}>
      <View style={styles.content}>
        <CustomText
          text={localize(isAnonymous ? messages.titleAnonymous : titles[statusFilter])}
          fontType="semiBold"
          size="small"
        />
        <CustomText
          text={localize(isAnonymous ? messages.subtitleAnonymous : messages.subtitleLoggedIn)}
          size="small"
        />
        <SketchedCard icon={typeFilter === 'transports' ? transportIcon : hotelIcon} />
        <SketchedCard icon={typeFilter === 'hotels' ? hotelIcon : transportIcon} />
        {(!typeFilter || typeFilter === 'all') && (
          <>
            <SketchedCard />
            <View style={styles.fade} />
          </>
        )}
      </View>
      {isAnonymous && (
        <CustomButton
          text={localize(messages.loginAndRegister)}
          onPress={() => navigate('LoginOrRegister', { referer: 'bookings' })}
        />
      )}
    </View>
  )
}

function SketchedCard({ icon }: { icon?: ImageRequireSource }) {
  return (
    <View style={styles.card}>
      <View style={styles.square}>{icon && <CustomImage source={icon} style={styles.icon} />}</View>
      <View style={styles.bars}>
        {(['90%', '65%', '40%'] as const).map((width) => (
          <View key={width} style={[styles.bar, { width }]} />
        ))}
      </View>
    </View>
  )
}

const hotelIcon: ImageRequireSource = require('../../../assets/images/qz-icon-hotel-white-big.webp')
const transportIcon: ImageRequireSource = require('../../../assets/images/qz-icon-transport-white-big.webp')

const styles = StyleSheet.create({
  block: {
    ...Elements.column,
    justifyContent: 'space-between',
    gap: Sizes.gutter,
    padding: Sizes.gutter,
  },
  alone: { flex: 1, paddingTop: Sizes.gutter * 1.5 },
  content: { flexShrink: 1, overflow: 'hidden' },
  card: { flexDirection: 'row', gap: Sizes.gutter, marginTop: Sizes.gutter * 1.5 },
  square: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.lightGrey,
  },
  icon: { width: 40, height: 40 },
  bars: { flex: 1, justifyContent: 'center', gap: (Sizes.gutter * 3) / 4 },
  bar: { height: 10, borderRadius: 5, backgroundColor: Colors.lightGrey },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 100,
    ...gradient(Colors.whiteTransparent, Colors.white),
  },
})
