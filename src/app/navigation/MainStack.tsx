import {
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
import { listenToLinks } from '../../platform/linking'
import { Colors } from '../../ui/theme'
import { readLink } from './links'
import { mainStackRoutes } from './mainStackRoutes'
import { stackDefaults } from './stackOptions'

const Navigation = createStaticNavigation(
  createNativeStackNavigator({ screenOptions: stackDefaults, screens: mainStackRoutes }),
)

interface Props {
  firstScreen?: keyof typeof firstStates
}

export function MainStack({ firstScreen = 'Home' }: Props) {
  const navigation = useNavigationContainerRef()

  useEffect(
    () =>
      listenToLinks((link) => {
        const route = readLink(link)
        if (route) navigation.dispatch(StackActions.push(route.name, route.parameters))
      }),
    [navigation],
  )

  return (
    <Navigation
      ref={navigation}
      initialState={firstStates[firstScreen]}
      theme={theme}
      linking={noLinking}
      documentTitle={noTitle}
    />
  )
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
