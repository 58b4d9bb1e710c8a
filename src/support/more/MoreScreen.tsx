/*
 * Builds the More tab from a fixed header and a scrolling list of company links, legal links,
 * social buttons and version. Scrolling drives the header's shadow through an animated value. Most
 * rows navigate within the app, many of them to StaticContent with the name of the page, while the
 * holding's site and the social networks go through openAddress. The club link alone depends on a
 * query, which runs for logged-in users.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import { QueryView } from '#/api/QueryView'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { appVersion } from '#/platform/device'
import { openAddress } from '#/platform/otherApps/openAddress'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { tabTitlePosY } from '#/ui/frames/frameSizes'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { MenuRow, MenuSection } from '#/ui/MenuRows'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { SocialButtons } from './SocialButtons'

export default function MoreScreen() {
  const localize = useLocalize()
  // The header pads itself by the top inset, so its white background extends behind the status bar
  // while the title stays below it.
  const { top } = useSafeAreaInsets()
  // The two belong together: scrollProps goes onto the scroll view below, and scrollPosY is the
  // position the shadow follows.
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')
  // The shadow fades in between 8 and 16 points of scrolling: at 8 its opacity is 0, at 12 it is
  // 0.5, at 16 it is 1. Clamping keeps it within that range; without it the opacity would go on
  // changing beyond both ends.
  const shadow = scrollPosY.interpolate({
    inputRange: [8, 16],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })

  return (
    <View testID="More.container" style={styles.screen}>
      <View style={[styles.header, { paddingTop: top }]}>
        <Animated.View style={[styles.shadow, { opacity: shadow }]} />
        <View style={styles.title}>
          <CustomText
            text={localize(messages.title)}
            fontType="semiBold"
            size="header"
            role="heading"
            aria-level={1}
          />
        </View>
      </View>
      <Animated.ScrollView {...scrollProps} bounces={false} contentContainerStyle={styles.list}>
        <View style={styles.sections}>
          <CompanyLinks />
          <LegalLinks />
        </View>
        <View style={styles.line} />
        <SocialButtons />
        <CustomText text={localize(messages.rights)} size="smaller" color={Colors.textGreyLight} />
        <CustomText text={`v.${versionText()}`} size="smaller" color={Colors.textGreyLight} />
      </Animated.ScrollView>
    </View>
  )
}

/**
 * Rows that open static pages use the opener; the others have screens or an address of their own.
 * The club link is mounted for logged-in users alone, which keeps its query from running for
 * anonymous people.
 */
function CompanyLinks() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [{ kind }] = useUser()
  // Returns a handler for the given page, so that navigation happens on the press and not while
  // rendering. These pages get the animated header.
  const opener = (contentName: string) => () =>
    navigate('StaticContent', { contentName, useAnimatedHeader: true })
  return (
    <MenuSection title={localize(messages.companies)}>
      <MenuRow
        label={localize(messages.aboutVoyaro)}
        testID="More.aboutVoyaroButton"
        onPress={opener('aboutVoyaro')}
      />
      <MenuRow
        label={localize(messages.aboutCashback)}
        testID="More.aboutCashbackButton"
        onPress={() => navigate('AboutCashback')}
      />
      {kind === 'LoggedIn' && <ClubLink />}
      <MenuRow label={localize(messages.sustainability)} onPress={opener('sustainability')} />
      <MenuRow
        label={localize(messages.faq)}
        testID="More.faqButton"
        onPress={() => navigate('Faq')}
      />
      <MenuRow label={localize(messages.jobs)} onPress={() => navigate('Careers')} />
      <MenuRow
        label={localize(messages.kelmoraHoldings)}
        testID="More.kelmoraHoldingsButton"
        onPress={() => openAddress(config.KELMORA_WEB_URL)}
      />
    </MenuSection>
  )
}

/** The club is presented to every member of the cashback programme, with or without a role in it. */
function ClubLink() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Passing null for loading leaves no placeholder in the menu, so the row simply appears once the
  // user is known. If the user has no cashback connection, the condition yields false and React
  // renders nothing.
  return (
    <QueryView result={useCurrentUserInfoQuery({ showsCachedData: true })} loading={null}>
      {({ user }) =>
        user.auth.current.hasCashbackConnection && (
          <MenuRow
            label={localize(messages.aurelis)}
            testID="More.aboutAurelisButton"
            onPress={() => navigate('Aurelis')}
          />
        )
      }
    </QueryView>
  )
}

/**
 * Gathers the legal texts, all of them static pages. A new one needs a row here and the content
 * name under which its page is found.
 */
function LegalLinks() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Differs from the opener of the company links in the header flag: legal pages open with a plain
  // one.
  const opener = (contentName: string) => () =>
    navigate('StaticContent', { contentName, useAnimatedHeader: false })
  return (
    <MenuSection title={localize(messages.legal)} isDivided>
      <MenuRow label={localize(messages.tos)} testID="More.tosButton" onPress={opener('tos')} />
      <MenuRow label={localize(messages.tou)} testID="More.touButton" onPress={opener('tou')} />
      <MenuRow
        label={localize(messages.cookie)}
        testID="More.cookieButton"
        onPress={opener('dataPrivacy')}
      />
      <MenuRow
        label={localize(messages.disputeSettlement)}
        testID="More.disputeSettlementButton"
        onPress={opener('dispute')}
      />
      <MenuRow
        label={localize(messages.imprint)}
        testID="More.imprintButton"
        onPress={opener('imprint')}
      />
    </MenuSection>
  )
}

/** Testers have to tell builds of one version apart. */
function versionText() {
  // With version 1.0.0 and build 1, prod gives '1.0.0' and beta gives '1.0.0 (1) beta'. The caller
  // puts 'v.' in front.
  return config.ENV === 'prod' ? appVersion : `${appVersion} (${config.BUILD_NUMBER}) ${config.ENV}`
}

/**
 * The header comes before the list in the tree, so it needs the zIndex for its shadow to be drawn
 * over the scrolling content. Within an entry the order counts: paddingTop overrides the general
 * padding at the top edge, and the shared bar style is spread last so that its values win over
 * absoluteFill.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { zIndex: 1 },
  shadow: { ...StyleSheet.absoluteFill, ...Elements.barWithShadow },
  title: { ...Elements.column, padding: Sizes.gutter, paddingTop: tabTitlePosY },
  list: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter * 1.5 },
  sections: { gap: Sizes.gutter * 0.75 },
  line: { height: 1, marginVertical: Sizes.gutter * 0.75, backgroundColor: Colors.lightGrey },
})
