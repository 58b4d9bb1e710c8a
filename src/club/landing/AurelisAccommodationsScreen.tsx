/*
 * Builds the club's landing page under an opening intro. The intro hook drives it: its styles fade
 * in the welcome and the scenery and drop the curtain, its flags hold back scrolling, the list of
 * properties and the card's shadow. The link under the welcome and the invitation to the club lead
 * to the block at the bottom, whose own link opens the club's address. The sky's height follows
 * the measured place of the card.
 */
import { useRef, useState } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { config } from '#/config'
import { AurelisAccommodations } from '#/details/club/AurelisAccommodations'
import { ClubLogos } from '#/details/club/ClubLogos'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { leadFocusTo } from '#/platform/focus'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomText } from '#/ui/CustomText'
import { scrollToView } from '#/ui/frames/scrollToView'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'
import { ClubLink } from '../ClubLink'
import { ClubPage } from '../ClubPage'
import { ShadedPicture } from '../ShadedPicture'
import { MembershipAction } from './MembershipAction'
import { messages } from './messages'
import { useIntro } from './useIntro'

/** The club's landing page. Everybody may browse; who may book is decided at each property. */
export default function AurelisAccommodationsScreen() {
  const localize = useLocalize()
  const { top } = useSafeAreaInsets()
  const isTablet = useIsTablet()
  const intro = useIntro()
  const page = useRef<ScrollView>(null)
  // The view behind this ref is marked as not collapsable: Android could otherwise drop a view
  // that just lays out its children, and there would be nothing to measure for the scroll.
  const bottomBlock = useRef<View>(null)
  // Shared by the link under the welcome and the invitation. Both refs are read at the press, when
  // the views exist.
  const scrollToBottomBlock = () => {
    leadFocusTo(bottomBlock.current)
    scrollToView(bottomBlock.current, page.current, -gutter * 6)
  }
  // The jet is part of the sky's picture: it has to stay below a welcome of many lines.
  const [cardTop, setCardTop] = useState(0)
  // A phone with the card at 500 gets max(780, 750) = 780; a longer welcome that pushes the card
  // to 600 gives 850. A tablet with the card at 500 gets max(600, 630) = 630. Before the first
  // layout the card counts as 0 and the minimum applies.
  const skyHeight = isTablet ? Math.max(600, cardTop + 130) : Math.max(780, cardTop + 250)

  // Scrolling opens at the same moment as the curtain leaves the tree, so that no black view is
  // left to cover the page or catch its touches. The list mounts one stage earlier, behind the
  // falling curtain.
  return (
    <ClubPage ref={page} backdropRange={[10, 40]} scrollEnabled={intro.introFinished}>
      <Animated.View style={[styles.background, { height: skyHeight }, intro.sceneryStyle]}>
        <ShadedPicture
          source={require('../../../assets/images/aurelis/flight-bg.webp')}
          shades={['#00000080', '#00000026 55%', '#00000080']}
        />
      </Animated.View>
      <Animated.View style={[styles.block, { marginTop: top + gutter * 3.5 }, intro.sceneryStyle]}>
        <ClubLogos />
      </Animated.View>
      <Animated.View style={[styles.block, styles.welcome, intro.welcomeStyle]}>
        <CustomText
          role="heading"
          aria-level={1}
          text={`${localize(messages.welcome)}\n${localize(messages.offers)}`}
          color={Colors.white}
          fontType="lora"
          size="titleSmaller"
        />
      </Animated.View>
      <View style={[styles.block, { marginBottom: isTablet ? 170 : 190 }]}>
        <ClubLink role="button" text={localize(messages.learnMore)} onPress={scrollToBottomBlock} />
      </View>
      <Animated.View
        onLayout={({ nativeEvent }) => setCardTop(nativeEvent.layout.y)}
        style={[styles.block, intro.sceneryStyle]}
      >
        <View style={[styles.card, intro.introFinished && Elements.blockWithShadow]}>
          <Passage title={messages.topBlockTitle} text={messages.topBlockText} />
          <MembershipAction onLearnMore={scrollToBottomBlock} />
        </View>
      </Animated.View>
      <View style={styles.list}>{intro.listShown && <AurelisAccommodations />}</View>
      <View ref={bottomBlock} collapsable={false} style={[styles.block, styles.bottomBlock]}>
        <Passage title={messages.bottomBlockTitle} text={messages.bottomBlockText} />
        <ClubLink
          text={localize(messages.learnMore)}
          color={Colors.black}
          onPress={() => void openAddress(config.AURELIS_URL)}
        />
      </View>
      <CustomImage
        source={require('../../../assets/images/aurelis/aurelis-tarvik-ocean.webp')}
        resizeMode="cover"
        style={styles.ocean}
      />
      {!intro.introFinished && (
        <Animated.View
          testID="AurelisAccommodationsScreen.curtain"
          style={[styles.curtain, intro.curtainStyle]}
        />
      )}
    </ClubPage>
  )
}

/**
 * Its heading is of level 2, under the welcome's level 1.
 */
function Passage({ title, text }: Record<'title' | 'text', MessageDescriptor>) {
  const localize = useLocalize()
  return (
    <>
      <CustomText
        role="heading"
        aria-level={2}
        text={localize(title)}
        color={Colors.black}
        fontType="lora"
        size="titleSmaller"
      />
      <CustomText text={localize(text)} color={Colors.black} size="small" lineHeight={28} />
    </>
  )
}

const { gutter } = Sizes
const column = { ...Elements.column, maxWidth: 720 }

/**
 * The curtain's zIndex of 1 covers the page while the welcome's 2 lifts it above, so the text
 * slides in on black. The background is absolute and comes first among the children: the rest is
 * drawn over it, and its height moves nothing.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.black },
  block: { ...column, paddingHorizontal: gutter },
  welcome: { zIndex: 2, marginTop: gutter * 3, marginBottom: gutter / 2 },
  card: {
    gap: gutter,
    padding: gutter * 1.5,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.white,
  },
  list: { ...column, marginVertical: gutter * 3 },
  bottomBlock: { gap: gutter / 2, marginBottom: gutter * 2 },
  ocean: { width: '100%', aspectRatio: 16 / 9 },
  curtain: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: Colors.black },
})
