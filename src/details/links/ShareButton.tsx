import { useNavigation } from '@react-navigation/native'
import { Pressable, StyleSheet } from 'react-native'
import { valueToEnum } from '#/i18n/languages'
import { useLocalize } from '#/i18n/localization'
import { shareMessage } from '#/platform/otherApps/shareSheet'
import { logEvent } from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { toRoomInputs } from '#/search/roomGuests'
import { type Stay } from '#/search/stay'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { Toast } from '#/ui/notices/Toast'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { useDeepLinkCreate } from './DeepLinkCreateQuery'
import { messages } from './messages'

/** Lets a logged-in user pass the hotel on, with the dates and guests on view. */
export function ShareButton({ hotelId, stay: { dates, guests } }: { hotelId: string; stay: Stay }) {
  const localize = useLocalize()
  const [user] = useUser()
  const navigation = useNavigation()
  const [createLink, creation] = useDeepLinkCreate()
  if (user.kind === 'Anonymous') return null

  const share = async () => {
    logEvent('share_button_clicked')
    const answer = await createLink({
      input: {
        hotelId,
        checkInDate: dates.checkIn,
        checkOutDate: dates.checkOut,
        rooms: toRoomInputs(guests),
        locale: valueToEnum(user.language),
      },
    })
    if (!answer) throw new Error('Empty response')
    // The sheet must not open over whatever the person has gone on to.
    if (!navigation.isFocused()) return
    const way = await shareMessage(answer.deepLinkCreateHotelDetail.url)
    if (way === 'copied')
      Toast.showSuccess(localize(messages.shareHotel), localize(messages.linkCopied))
  }

  return (
    <Pressable
      role="button"
      hitSlop={6}
      disabled={creation.state === 'loading'}
      onPress={() =>
        share().catch((error: Error) => reportError(error.message, 'HotelDetailsScreen - share'))
      }
      style={({ pressed }) => [
        styles.pill,
        (pressed || creation.state === 'loading') && styles.pressed,
      ]}
    >
      <CustomImage source={require('../../../assets/images/share.webp')} style={styles.icon} />
      <CustomText text={localize(messages.shareHotel)} size="small" />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter / 2,
    marginLeft: 'auto',
    paddingVertical: 6,
    paddingHorizontal: Sizes.gutter * 0.75,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.grey,
  },
  pressed: { opacity: 0.7 },
  icon: { width: 16, height: 16 },
})
