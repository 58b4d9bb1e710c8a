/*
 * Draws two cards side by side, one opening the hotel search and the other the transport search. A
 * negative top margin pulls their row up over whatever the parent has drawn just before it, and
 * the flag chooses how far. Both cards come from one local component that owns the look and the
 * pressed state, while the navigation is handed to it as a callback.
 */
import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** The two ways in. They follow a banner and lie on its lower edge, or wholly inside it. */
export function EntryButtons({ isInsideBanner }: { isInsideBanner: boolean }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <View style={[styles.row, isInsideBanner ? styles.inside : styles.onEdge]}>
      <EntryButton
        label={localize(messages.hotelsButton)}
        icon={require('../../../assets/images/home/hotel.webp')}
        testID="SearchWithBanner.hotelSearchButton"
        onPress={() => navigate('HotelSearch')}
      />
      <EntryButton
        label={localize(messages.transportsButton)}
        icon={require('../../../assets/images/home/transport.webp')}
        testID="SearchWithBanner.transportSearchButton"
        onPress={() => navigate('TransportSearch')}
      />
    </View>
  )
}

interface Props {
  label: string
  icon: ImageRequireSource
  testID: string
  onPress: () => void
}

/**
 * The height is fixed, so the label is held to one line: of the 80 points, 4 go to the padding, 35
 * to the square and 4 to the gap, which leaves 37 for the text.
 */
function EntryButton({ label, icon, testID, onPress }: Props) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.square}>
        <CustomImage source={icon} style={styles.icon} />
      </View>
      <CustomText text={label} fontType="medium" size="small" numberOfLines={1} />
    </Pressable>
  )
}

const { gutter } = Sizes

/**
 * The margins depend on the card height of 80. With -40 half of a card lies above the edge and
 * half below. With -120 a card ends 40 above the edge, and the 40 below it bring the next content
 * back to the edge: -120 + 80 + 40 = 0. Change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: gutter, gap: gutter },
  onEdge: { marginTop: -40, paddingBottom: gutter },
  // The margin below keeps what follows from moving up into the banner as well.
  inside: { marginTop: -120, marginBottom: 40 },
  card: {
    ...Elements.blockWithShadow,
    flex: 1,
    maxWidth: 200,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 4,
    gap: 4,
  },
  pressed: { backgroundColor: Colors.lightGreenyBlue },
  square: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.greenyBlue,
  },
  icon: { width: 22, height: 22 },
})
