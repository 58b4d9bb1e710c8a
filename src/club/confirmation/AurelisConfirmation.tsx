/*
 * Lays out the closing page that the booking, inquiry and flight confirmations share: logos, a
 * heading, a separator, a text and one white button over a repeated pattern. It holds no state and
 * navigates nowhere itself; the calling screen passes texts that are already localized and decides
 * in onButtonPress where the button leads.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ClubLogos } from '#/details/club/ClubLogos'
import { useBackPress } from '#/navigation/useBackPress'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { WhiteButton } from '../WhiteButton'

interface Props {
  title: string
  subtitle: string
  buttonText: string
  onButtonPress: () => void
}

/** The button is the only way out: what lies below has been sent. */
export function AurelisConfirmation({ title, subtitle, buttonText, onButtonPress }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  useStatusBar('LightContentTransparent')
  // Called without a handler, it takes Android's back press and the route stays as it is, which
  // the confirmations test checks by replaying the press on the listeners.
  useBackPress()

  // The pattern comes before the scroll view, so it is painted beneath it and stays put while the
  // text scrolls.
  return (
    <View style={styles.screen}>
      <Image
        source={require('../../../assets/images/aurelis/background-pattern.webp')}
        resizeMode="repeat"
        alt=""
        style={styles.pattern}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.column,
          { paddingTop: top + gutter * 2, paddingBottom: bottom + gutter * 2 },
        ]}
      >
        <ClubLogos />
        <View style={styles.message}>
          <CustomText
            role="heading"
            aria-level={1}
            text={title}
            color={Colors.white}
            fontType="lora"
            size="titleBigger"
            align="center"
          />
          <CustomImage
            source={require('../../../assets/images/aurelis/separator.webp')}
            style={styles.separator}
          />
          <CustomText
            text={subtitle}
            color={Colors.white}
            size="small"
            lineHeight={24}
            align="center"
          />
        </View>
        <WhiteButton text={buttonText} onPress={onButtonPress} />
      </ScrollView>
    </View>
  )
}

const { gutter } = Sizes

/**
 * With flexGrow the column fills at least the screen, and space-between then pushes the button to
 * the foot; a longer text makes the column grow and scroll instead.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
  column: {
    ...Elements.column,
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: gutter * 2,
    paddingHorizontal: gutter * 1.5,
  },
  message: { gap: gutter * 1.5 },
  separator: { alignSelf: 'center', width: 160, height: 12 },
})
