import { HttpLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import {
  createNavigationContainerRef,
  createStaticNavigation,
  StackActions,
  useRoute,
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useReducer, type ComponentType, type ReactNode } from 'react'
import { Text } from 'react-native'
import { type Backend } from '../backend/schema'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { checkConnectivity } from '#/api/connectivity'
import { mainStackRoutes } from '#/app/navigation/mainStackRoutes'
import { stackDefaults } from '#/app/navigation/stackOptions'
import { accountStack, bookingsStack, moreStack, searchStack } from '#/app/navigation/tabStacks'
import { config } from '#/config'
import { LanguageProvider } from '#/i18n/localization'
import { type MainRouteName, type RouteName, type Routes } from '#/navigation/routes'
import { setLanguage, setToken } from '#/session/storageItems'
import { reducer, UserProvider, type UserState } from '#/session/userSession'
import { ToastHost } from '#/ui/notices/ToastHost'
import { createNetwork } from './network'

interface Options<Name extends RouteName> {
  params?: Routes[Name]
  /** Signs a user of the embedded backend in. */
  token?: string
  language?: string
  /** Where something has happened already. */
  backend?: Backend
  /** What lies between the tabs and the screen. */
  below?: { name: MainRouteName; params?: object }[]
}

/**
 * Shows one screen on its route, under the header that it has in the app, with real answers from a
 * backend of its own. The other routes show their names; `getRoute` tells which one is open.
 */
export async function renderScreen<Name extends RouteName>(
  name: Name,
  Screen: ComponentType,
  { params, token, language = 'EN_US', backend, below = [] }: Options<Name> = {},
) {
  const network = createNetwork(backend)
  setToken(token)
  setLanguage(language)
  await checkConnectivity()

  const navigation = createNavigationContainerRef()
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({
      screenOptions: stackDefaults,
      screens: { ...otherRoutes, [name]: { ...allRoutes[name], screen: Screen } },
    }),
  )
  const client = createClient({
    cache: new AppCache(),
    transport: new HttpLink({ uri: config.API_URL }),
    onRefusal: () => {},
  })
  const anonymous: UserState = {
    kind: 'Anonymous',
    language,
    currency: 'EUR',
    sessionExpired: false,
  }
  await render(
    <Session start={token ? reducer(anonymous, { type: 'SignIn', token }) : anonymous}>
      <ApolloProvider client={client}>
        <LanguageProvider language={language}>
          <Navigation
            ref={navigation}
            initialState={{ routes: [{ name: 'TabNavigator' }, ...below, { name, params }] }}
          />
          <ToastHost />
        </LanguageProvider>
      </ApolloProvider>
    </Session>,
  )
  return {
    network,
    getRoute: () => findInnermost(navigation.getCurrentRoute()),
    /** Opens a route above the screen, as a link from outside would, or the same once more. */
    cover: (other: RouteName, params?: object) =>
      act(() => navigation.dispatch(StackActions.push(other, params))),
    goBack: () => act(() => navigation.goBack()),
    /** Closes what lies above an open route, and tells it something. */
    returnTo: (name: MainRouteName, params: object) =>
      act(() => navigation.dispatch(StackActions.popTo(name, params, { merge: true }))),
    /** Closes all above the tabs, as a booking does that is completed on the page of a link. */
    returnToTabs: () => act(() => navigation.dispatch(StackActions.popToTop())),
  }
}

function Session({ start, children }: { start: UserState; children: ReactNode }) {
  return <UserProvider value={useReducer(reducer, start)}>{children}</UserProvider>
}

const allRoutes: Record<string, object> = {
  ...searchStack.config.screens,
  ...bookingsStack.config.screens,
  ...accountStack.config.screens,
  ...moreStack.config.screens,
  ...mainStackRoutes,
}

const otherRoutes = Object.fromEntries(
  Object.keys(mainStackRoutes).map((name) => [name, { screen: NamePlate }]),
)

function NamePlate() {
  return <Text>{findInnermost(useRoute())?.name}</Text>
}

interface OpenRoute {
  name: string
  params?: object
}

/** A route inside a tab is asked of the tabs, which are told what to open. */
function findInnermost(route?: OpenRoute): OpenRoute | undefined {
  const params = route?.params as { screen?: string; params?: object } | undefined
  return params?.screen ? findInnermost({ name: params.screen, params: params.params }) : route
}
