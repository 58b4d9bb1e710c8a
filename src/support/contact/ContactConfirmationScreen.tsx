/*
 * Thanks the user, tells what happens next to the request and offers one button, which goes back.
 * It takes no route parameters and sends nothing, so it can be shown after any kind of request.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** Ends a message and a request for a callback alike. */
export default function ContactConfirmationScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentWhite')

  // The space at the bottom grows by the safe area's inset, so the button stays clear of the
  // system's own controls.
  return (
    <ScrollView
      testID="ContactConfirmationScreen.container"
      bounces={false}
      contentContainerStyle={[styles.page, { paddingBottom: bottom + Sizes.gutter }]}
    >
      <View style={styles.texts}>
        <CustomText
          text={localize(messages.thanks)}
          fontType="semiBold"
          size="header"
          role="heading"
          aria-level={1}
        />
        <CustomText text={localize(messages.contactInfo)} size="small" />
      </View>
      <View style={styles.disc}>
        <CustomImage
          source={require('../../../assets/images/online-support.webp')}
          style={styles.picture}
        />
      </View>
      <CustomButton text={localize(messages.back)} onPress={goBack} />
    </ScrollView>
  )
}

/**
 * flexGrow lets the content fill a tall screen, and space-between then puts the texts at the top
 * and the button at the bottom. On a small screen the content scrolls, and the gap still keeps the
 * blocks apart. The disc is round because its radius is half its width: 120 for the picture and 44
 * on either side make 208, and half of that is 104.
 */
const styles = StyleSheet.create({
  page: {
    ...Elements.column,
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Sizes.gutter * 2,
    paddingHorizontal: Sizes.gutter,
  },
  texts: { gap: Sizes.gutter },
  disc: {
    alignSelf: 'center',
    padding: 44,
    borderRadius: 104,
    backgroundColor: Colors.lightGreenyBlue,
  },
  picture: { width: 120, height: 120 },
})
