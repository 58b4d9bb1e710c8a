/*
 * Draws the title and subtitle that introduce the recommended properties. The local configuration
 * decides the look: during a campaign the texts are white on black, otherwise grey with no
 * background of their own.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { SectionTitle } from '#/ui/SectionTitle'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from '../messages'

export function IntroTitle() {
  const localize = useLocalize()
  const { campaignIsActive } = useLocalConfiguration()
  // Without a campaign the style is `false`, which React Native ignores. Background and text
  // colours hang on the same flag and must change together, or white text would stand on a light
  // page.
  return (
    <View style={campaignIsActive && styles.campaign}>
      <SectionTitle
        text={localize(messages.title1)}
        textColor={campaignIsActive ? Colors.white : Colors.textGreyDark}
        wrapperStyle={styles.title}
      />
      <View style={styles.subtitle}>
        <CustomText
          text={localize(messages.title2)}
          size="small"
          color={campaignIsActive ? Colors.white : Colors.textGreyDarkCb}
        />
      </View>
    </View>
  )
}

const { gutter } = Sizes

/**
 * The campaign's black is also the first colour of the gradient in `TopProperties`, so the two can
 * join without a seam.
 */
const styles = StyleSheet.create({
  campaign: { backgroundColor: Colors.black },
  title: { marginTop: gutter, marginBottom: 2 },
  subtitle: { marginHorizontal: gutter, marginBottom: gutter / 2 },
})
