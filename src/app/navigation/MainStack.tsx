import {
  CommonActions,
  createStaticNavigation,
  DefaultTheme,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  type Theme,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { LogBox, Platform, StyleSheet, View } from 'react-native'
import { BehindGate } from '#/navigation/behindGate'
import { followBackButton } from '#/platform/backButton'
import { type Routes } from '#/navigation/routes'
import { FormerPayments } from '#/payment/complete/FormerPayments'
import { listenToLinks } from '#/platform/linking'
import { smoothScreenChanges } from '#/platform/screenChanges'
import { Colors } from '#/ui/theme'
import { readLink } from './links'
import { mainStackRoutes } from './mainStackRoutes'
import { screenLayout } from './ScreenFailure'
import { stackDefaults } from './stackOptions'

// Functions travel as parameters. The warning is for apps that store their routes.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

const Navigation = createStaticNavigation(
  createNativeStackNavigator({
    // An iPhone shows the dialogs of the screen in front alone, and this one belongs to none.
    layout: ({ children }) => (
      <>
        {children}
        <FormerPayments />
      </>
    ),
    screenLayout,
    screenOptions: stackDefaults,
    screens: mainStackRoutes,
  }),
)

interface Props {
  firstScreen?: FirstScreen
  isBehindGate?: boolean
}

export function MainStack({ firstScreen = 'Home', isBehindGate = false }: Props) {
  const navigation = useNavigationContainerRef<ParamListBase>()

  useEffect(() => {
    if (isBehindGate) return
    const openLink = (link: string) => {
      const route = readLink(link)
      if (!route) return
      if (route.name === 'HotelDetails') openHotel(navigation, route.params)
      // The one in front still asks what it stands for, or has failed.
      else if (route.name === 'DeepLink' && navigation.getCurrentRoute()?.name === 'DeepLink') {
        navigation.dispatch(StackActions.replace(route.name, route.params))
      } else navigation.dispatch(CommonActions.navigate(route.name, route.params))
      linkedPage = navigation.getCurrentRoute()
    }
    const stops = [
      navigation.addListener('state', () => {
        const inFront = navigation.getCurrentRoute()
        if (inFront?.key === linkedPage?.key) return
        // A stored link gives way to the page of its hotel.
        const isItsHotel = linkedPage?.name === 'DeepLink' && inFront?.name === 'HotelDetails'
        linkedPage = isItsHotel ? inFront : undefined
      }),
      followBackButton(navigation),
      smoothScreenChanges(navigation),
      listenToLinks(openLink),
    ]
    return () => stops.forEach((stop) => stop())
  }, [navigation, isBehindGate])

  return (
    <BehindGate value={isBehindGate}>
      <View
        style={isBehindGate ? styles.behindGate : styles.inFront}
        aria-hidden={isBehindGate}
        // Phones would leave out a bare view in front, and hang all screens elsewhere as they show.
        collapsable={false}
      >
        <Navigation
          ref={navigation}
          initialState={getFirstState(firstScreen)}
          theme={theme}
          linking={noLinking}
          documentTitle={noTitle}
        />
      </View>
    </BehindGate>
  )
}

/** A page keeps its stay, so a link to another one opens a page of its own, even above the same hotel. */
function openHotel(
  navigation: NavigationContainerRefWithCurrent<ParamListBase>,
  link: Routes['HotelDetails'],
) {
  const onView = navigation.getCurrentRoute()?.params as Routes['HotelDetails'] | undefined
  const answer = onView?.answerLink?.(link)
  if (answer === 'failed') {
    navigation.dispatch(StackActions.replace('HotelDetails', { ...onView, ...link }))
  } else if (answer !== 'shown') {
    navigation.dispatch(StackActions.push('HotelDetails', link))
  }
}

/**
 * What a link has opened, for as long as it is in front. The session may turn out to have ended only when
 * that page asks for its data: then it is found again after the log-in.
 */
let linkedPage: { key: string; name: string; params?: object } | undefined

type FirstScreen = 'Home' | 'Bookings' | 'LoginOrRegister'

function getFirstState(screen: FirstScreen): PartialState<NavigationState> {
  const tabs = { name: 'TabNavigator' }
  switch (screen) {
    case 'Home':
      return { routes: [tabs] }
    case 'Bookings':
      return { routes: [{ ...tabs, state: { routes: [{ name: 'BookingsNavigator' }] } }] }
    case 'LoginOrRegister':
      return { routes: [tabs, ...(linkedPage ? [linkedPage] : []), { name: 'LoginOrRegister' }] }
  }
}

const theme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Colors.greenyBlue, background: Colors.white },
}

/** Parameters hold functions and personal data, so no route is written into an address. */
const noLinking = { enabled: false, prefixes: [] }

/** The browser's title is the app's name, on every route. */
const noTitle = { enabled: false }

const styles = StyleSheet.create({
  inFront: { flex: 1 },
  // Laid out in full, as pictures without a size are not fetched. Yet nobody sees or reaches it.
  behindGate: {
    ...StyleSheet.absoluteFill,
    ...Platform.select<object>({
      web: { visibility: 'hidden' },
      default: { opacity: 0, pointerEvents: 'none' },
    }),
  },
})
