import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import { QueryView } from '#/api/QueryView'
import { config } from '#/config'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { appVersion } from '#/platform/device'
import { openAddress } from '#/platform/otherApps/openAddress'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { SocialButtons } from './SocialButtons'

export default function MoreScreen() {
  const localize = useLocalize()
  const { top } = useSafeAreaInsets()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')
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
        <CompanyLinks />
        <View style={styles.line} />
        <LegalLinks />
        <View style={styles.line} />
        <SocialButtons />
        <CustomText text={localize(messages.rights)} size="smaller" color={Colors.textGreyLight} />
        <CustomText text={`v.${versionText()}`} size="smaller" color={Colors.textGreyLight} />
      </Animated.ScrollView>
    </View>
  )
}

function CompanyLinks() {
  const { navigate } = useNavigate()
  const [{ kind }] = useUser()
  const opener = (contentName: string) => () =>
    navigate('StaticContent', { contentName, useAnimatedHeader: true })
  return (
    <>
      <Heading text={messages.companies} />
      <Link
        text={messages.aboutVoyaro}
        testID="More.aboutVoyaroButton"
        onPress={opener('aboutVoyaro')}
      />
      <Link
        text={messages.aboutCashback}
        testID="More.aboutCashbackButton"
        onPress={() => navigate('AboutCashback')}
      />
      {kind === 'LoggedIn' && <ClubLink />}
      <Link text={messages.sustainability} onPress={opener('sustainability')} />
      <Link text={messages.faq} testID="More.faqButton" onPress={() => navigate('Faq')} />
      <Link text={messages.jobs} onPress={() => navigate('Careers')} />
      <Link
        text={messages.kelmoraHoldings}
        testID="More.kelmoraHoldingsButton"
        onPress={() => openAddress(config.KELMORA_WEB_URL)}
      />
    </>
  )
}

/** The club is presented to every member of the cashback programme, with or without a role in it. */
function ClubLink() {
  const { navigate } = useNavigate()
  return (
    <QueryView result={useCurrentUserInfoQuery()} loading={null}>
      {({ user }) =>
        user.auth.current.hasCashbackConnection && (
          <Link
            text={messages.aurelis}
            testID="More.aboutAurelisButton"
            onPress={() => navigate('Aurelis')}
          />
        )
      }
    </QueryView>
  )
}

function LegalLinks() {
  const { navigate } = useNavigate()
  const opener = (contentName: string) => () =>
    navigate('StaticContent', { contentName, useAnimatedHeader: false })
  return (
    <>
      <Heading text={messages.legal} />
      <Link text={messages.tos} testID="More.tosButton" onPress={opener('tos')} />
      <Link text={messages.tou} testID="More.touButton" onPress={opener('tou')} />
      <Link text={messages.cookie} testID="More.cookieButton" onPress={opener('dataPrivacy')} />
      <Link
        text={messages.disputeSettlement}
        testID="More.disputeSettlementButton"
        onPress={opener('dispute')}
      />
      <Link text={messages.imprint} testID="More.imprintButton" onPress={opener('imprint')} />
    </>
  )
}

function Heading({ text }: { text: MessageDescriptor }) {
  const localize = useLocalize()
  return (
    <View style={styles.heading}>
      <CustomText
        text={localize(text)}
        fontType="semiBold"
        size="small"
        role="heading"
        aria-level={2}
      />
    </View>
  )
}

interface LinkProps {
  text: MessageDescriptor
  onPress: () => void
  testID?: string
}

function Link({ text, ...props }: LinkProps) {
  const localize = useLocalize()
  return (
    <Pressable
      {...props}
      role="button"
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <CustomText text={localize(text)} size="small" />
    </Pressable>
  )
}

/** Testers have to tell builds of one version apart. */
function versionText() {
  return config.ENV === 'prod' ? appVersion : `${appVersion} (${config.BUILD_NUMBER}) ${config.ENV}`
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { zIndex: 1 },
  shadow: { ...StyleSheet.absoluteFill, ...Elements.barWithShadow },
  title: { ...Elements.column, padding: Sizes.gutter },
  list: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter * 1.5 },
  heading: { paddingVertical: Sizes.gutter / 2 },
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  line: { height: 1, marginVertical: Sizes.gutter * 0.75, backgroundColor: Colors.lightGrey },
})
