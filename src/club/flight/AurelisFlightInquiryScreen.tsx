/*
 * Shows the page on which a private flight is planned: a sky picture with the club's logos and
 * heading, the form over it, and the help steps below. The airports are queried first, and the
 * form is drawn once PanelQueryView has the countries to give it. The page's scroll ref is created
 * here and passed both to ClubPage and down to the form, so that code deep in the form can reach
 * what scrolls around it.
 */
import { useRef } from 'react'
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ClubLogos } from '#/details/club/ClubLogos'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { ClubPage } from '../ClubPage'
import { ShadedPicture } from '../ShadedPicture'
import { useAurelisFlightInputDataQuery } from './AurelisFlightInputDataQuery'
import { HelpBlock } from './HelpBlock'
import { AurelisFlightInquiry } from './legs/AurelisFlightInquiry'
import { messages } from './messages'
import { PanelQueryView } from './PanelQueryView'
import { useFirstAnswer } from './useFirstAnswer'

export default function AurelisFlightInquiryScreen() {
  const localize = useLocalize()
  const { top } = useSafeAreaInsets()
  const page = useRef<ScrollView>(null)
  const inputData = useFirstAnswer(useAurelisFlightInputDataQuery())
  // In a wide window the picture is drawn larger, and its jet needs more room above the form.
  const growth = Math.max(0, useWindowDimensions().width - 500) / 5

  // At a width of 800 the growth is (800 - 500) / 5 = 60. With a top inset of 40 the sky is then
  // 480 + 60 + 80 = 620 high and the title at least 270; up to a width of 500 the growth is 0.
  // Both must use the same growth, or the form would slide over the jet.
  return (
    <ClubPage ref={page}>
      <View style={[styles.hero, { paddingTop: top + gutter * 3.5 }]}>
        <View style={[styles.sky, { height: 480 + growth + top * 2 }]}>
          <ShadedPicture
            source={require('../../../assets/images/aurelis/flight-bg.webp')}
            shades={['#00000080', '#00000026 50%', '#000000CC 72%', Colors.black]}
          />
        </View>
        <View style={styles.column}>
          <ClubLogos />
          <View style={[styles.title, { minHeight: 210 + growth }]}>
            <CustomText
              role="heading"
              aria-level={1}
              text={localize(messages.formHeader)}
              color={Colors.white}
              fontType="lora"
              size="headerBigger"
              align="center"
            />
          </View>
          <View style={styles.form}>
            <PanelQueryView result={inputData} loading={<LoadingIndicator color={Colors.white} />}>
              {({ aurelisFlightInputData: { countries } }) => (
                <AurelisFlightInquiry countries={countries} pageRef={page} />
              )}
            </PanelQueryView>
          </View>
        </View>
      </View>
      <HelpBlock />
    </ClubPage>
  )
}

const { gutter } = Sizes

/**
 * The sky is positioned absolutely and adds nothing to the hero's height, so the hero clips it if
 * the content is shorter. The form's minimum height holds its room while the airports load, which
 * keeps the help block from jumping.
 */
const styles = StyleSheet.create({
  hero: { overflow: 'hidden', paddingBottom: gutter * 2, backgroundColor: Colors.black },
  // Its height is its own, so that the jet stays in place while the form grows.
  sky: { position: 'absolute', top: 0, left: 0, right: 0 },
  column: { ...Elements.column, paddingHorizontal: gutter },
  title: { marginTop: gutter * 2 },
  form: { minHeight: 470 },
})
