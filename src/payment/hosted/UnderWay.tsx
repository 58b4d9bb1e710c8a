import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { messages } from './messages'

/** Who gave up here could pay twice. */
export function UnderWay({ isInquiry }: { isInquiry: boolean }) {
  const localize = useLocalize()
  const title = isInquiry ? '' : localize(messages.bookingUnderWay)
  const text = localize(messages.keepAppOpen)
  useAnnouncement(`${title} ${text}`)
  return (
    <View style={styles.screen}>
      <View>
        <LoadingIndicator />
      </View>
      <View role="alert" style={styles.texts}>
        {title !== '' && <CustomText text={title} fontType="semiBold" align="center" />}
        <CustomText text={text} color={Colors.textGreyLight} size="small" align="center" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    ...Elements.column,
    flex: 1,
    justifyContent: 'center',
    gap: Sizes.gutter,
    padding: Sizes.gutter * 2,
  },
  texts: { gap: Sizes.gutter / 2 },
})
