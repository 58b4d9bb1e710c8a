/*
 * Draws a green block with a dimmed picture, an invitation to register and a button that leads to
 * the log-in. It does not look at the session, so whoever renders it decides who sees it. The
 * referer passed along tells the log-in screen which page the person came from.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** Stands in the place of the rooms until the person has logged in. */
export function HotelDetailsAnonymousUser() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <View style={styles.block}>
      <CustomImage
        source={require('../../../assets/images/background/anonymous_user_background.webp')}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.content}>
        <CustomText
          role="heading"
          aria-level={2}
          text={localize(messages.signUp)}
          color={Colors.white}
          fontType="semiBold"
          size="headerBigger"
        />
        <CustomText text={localize(messages.signUpText)} color={Colors.white} size="bigger" />
        <View style={styles.button}>
          <CustomButton
            text={localize(messages.loginOrRegister)}
            onPress={() => navigate('LoginOrRegister', { referer: 'hotelDetailsScreen' })}
          />
        </View>
      </View>
    </View>
  )
}

const { gutter } = Sizes

/**
 * The picture is positioned absolutely, so the content alone sets the height of the block. It
 * comes first among the children and is therefore painted beneath the text. At 0.4 opacity the
 * green shines through, and overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  block: {
    marginHorizontal: gutter,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.darkGreen,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  content: {
    ...Elements.column,
    gap: gutter,
    paddingVertical: gutter * 2,
    paddingHorizontal: gutter * 1.5,
  },
  button: { marginTop: gutter },
})
