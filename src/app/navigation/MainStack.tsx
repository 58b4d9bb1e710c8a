import {
  CommonActions,
  createStaticNavigation,
  DefaultTheme,
  type NavigationState,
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
  firstScreen?: keyof typeof firstStates
  isBehindGate?: boolean
}

export function MainStack({ firstScreen = 'Home', isBehindGate = false }: Props) {
  const navigation = useNavigationContainerRef()

  useEffect(() => {
    if (isBehindGate) return
    const openLink = (link: string) => {
      const route = readLink(link)
      if (route?.name === 'HotelDetails') {
        // A page keeps its stay, so each link opens a new one: in the place of the same hotel's.
        const isOnView = hotelOf(navigation.getCurrentRoute()) === route.params.id
        const open = isOnView ? StackActions.replace : StackActions.push
        navigation.dispatch(open(route.name, route.params))
      } else if (route) navigation.dispatch(CommonActions.navigate(route.name, route.params))
    }
    const stops = [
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
          initialState={firstStates[firstScreen]}
          theme={theme}
          linking={noLinking}
          documentTitle={noTitle}
        />
      </View>
    </BehindGate>
  )
}

function hotelOf(route?: { name: string; params?: object }) {
  const { id, propertyId } = (route?.params ?? {}) as Routes['HotelDetails']
  return route?.name === 'HotelDetails' ? (id ?? propertyId) : undefined
}

const firstStates = {
  Home: { routes: [{ name: 'TabNavigator' }] },
  Bookings: {
    routes: [{ name: 'TabNavigator', state: { routes: [{ name: 'BookingsNavigator' }] } }],
  },
  LoginOrRegister: { routes: [{ name: 'TabNavigator' }, { name: 'LoginOrRegister' }] },
} satisfies Record<string, PartialState<NavigationState>>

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
