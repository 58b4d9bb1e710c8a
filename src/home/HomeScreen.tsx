import { useFocusEffect } from '@react-navigation/native'
import { useRef } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { useIsBehindGate } from '#/navigation/behindGate'
import { useScrollToTopOnTabPress } from '#/navigation/useScrollToTopOnTabPress'
import { logEvent } from '#/reporting/analytics'
import { useUser } from '#/session/userSession'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { SectionTitle } from '#/ui/SectionTitle'
import { useStatusBar } from '#/ui/statusBar'
import { HomeAccommodationTypesSlider } from './accommodationTypes/HomeAccommodationTypesSlider'
import { HomeSearch } from './banner/HomeSearch'
import { ClubBlock } from './club/ClubBlock'
import { DealsBlock } from './deals/DealsBlock'
import { HomeTopDestinationsSlider } from './destinations/HomeTopDestinationsSlider'
import { messages } from './messages'
import { IntroTitle } from './properties/IntroTitle'
import { TopProperties } from './properties/TopProperties'
import { StatusBarBackdrop } from '#/ui/frames/StatusBarBackdrop'

export default function HomeScreen() {
  const [{ language, currency }] = useUser()
  useStatusBar('LightContentTransparent')
  useFocusEffect(useIsBehindGate() ? waitForGate : logOpened)
  // The answers are in the session's language and currency: with others, all blocks ask anew.
  return <Blocks key={`home_${language}_${currency}`} />
}

function logOpened() {
  logEvent('home_opened')
}

function waitForGate() {}

function Blocks() {
  const localize = useLocalize()
  const [user] = useUser()
  const { scrollPosY, scrollProps } = useScrollPosY()
  // A browser mostly has none, and would pay for its backdrop with every frame that it scrolls.
  const hasStatusBar = useSafeAreaInsets().top > 0
  const list = useRef<ScrollView>(null)

  useScrollToTopOnTabPress(() => list.current?.scrollTo({ y: 0, animated: true }))

  // A block that does not apply keeps its position.
  const blocks = [
    <HomeSearch />,
    <IntroTitle />,
    <TopProperties />,
    <DealsBlock
      key={user.kind === 'LoggedIn' ? 'dealsPropertiesUser' : 'dealsPropertiesAnonymous'}
    />,
    <SectionTitle text={localize(messages.accomodationTypesTitle)} />,
    <HomeAccommodationTypesSlider />,
    user.kind === 'LoggedIn' && <ClubBlock key={user.token} />,
    <SectionTitle text={localize(messages.topDestinationsTitle)} />,
    <HomeTopDestinationsSlider />,
  ]

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={list}
        testID="Home.container"
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        removeClippedSubviews
        {...(hasStatusBar && scrollProps)}
      >
        {blocks.map((block, position) => (
          <View key={position}>{block}</View>
        ))}
      </Animated.ScrollView>
      {hasStatusBar && <StatusBarBackdrop scrollPosY={scrollPosY} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
})
