import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native'
import { useMemo } from 'react'
import {
  tabRoutes,
  type MainRouteName,
  type RouteName,
  type Routes,
  type TabName,
  type TabRouteName,
} from './routes'

/** What `Name` needs after its name: nothing, or its parameters, which are optional if each is. */
type Parameters<Name extends RouteName> = undefined extends Routes[Name]
  ? []
  : Partial<Routes[Name]> extends Routes[Name]
    ? [parameters?: Routes[Name]]
    : [parameters: Routes[Name]]

export interface Navigate {
  /**
   * Opens a route above all that is open. A route that lives in a tab is shown there instead: if it is
   * open already, what lies above it closes, and it keeps its parameters but for those given here.
   */
  navigate: <Name extends RouteName>(name: Name, ...parameters: Parameters<Name>) => void
  /**
   * Goes back to the nearest open route of that name, which keeps its parameters but for those given here.
   * If there is none, it opens.
   */
  returnTo: <Name extends MainRouteName>(name: Name, parameters?: Partial<Routes[Name]>) => void
  /** Opens a route even above one of its own name, which `navigate` would change: a hotel above a hotel. */
  push: <Name extends MainRouteName>(name: Name, ...parameters: Parameters<Name>) => void
  /** Opens a route in place of this one, so that going back skips this one. */
  replace: <Name extends MainRouteName>(name: Name, ...parameters: Parameters<Name>) => void
  /** Closes this route and no other, also when it is covered or already closing. */
  goBack: () => void
  /** Closes this route and those below it, `count` in all. */
  goBackBy: (count: number) => void
  /** Closes all that is open above the tabs, which are found as they were left. */
  returnToTabs: () => void
  /** Changes some of this route's own parameters. */
  setParams: (parameters: Partial<NonNullable<Routes[RouteName]>>) => void
}

export function useNavigate(): Navigate {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  // Effects depend on these functions, and setting a parameter renders the screen again.
  return useMemo(
    () => ({
      navigate(name, parameters?: object) {
        if (name === 'Home') closeAllAboveHome(navigation)
        navigation.dispatch(openRoute(name, parameters, getSelectedTab(navigation)))
      },
      returnTo: (name, parameters?: object) =>
        navigation.dispatch(CommonActions.navigate(name, parameters, returnToOpenOne)),
      push(name, parameters?: object) {
        // The second tap of two comes while the first is still opening the route.
        if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, parameters))
      },
      replace: (name, parameters?: object) =>
        navigation.dispatch(fromHere(navigation, StackActions.replace(name, parameters))),
      goBack: () => navigation.dispatch(fromHere(navigation, CommonActions.goBack())),
      goBackBy: (count) => navigation.dispatch(fromHere(navigation, StackActions.pop(count))),
      returnToTabs: () =>
        navigation.dispatch(CommonActions.navigate('TabNavigator', undefined, { pop: true })),
      setParams: (parameters) => navigation.setParams(parameters),
    }),
    [navigation],
  )
}

/** Without a target the stack replaces or closes whatever lies on top. */
export const fromHere = <Action extends object>(
  navigation: Pick<NavigationProp<ParamListBase>, 'getState'>,
  action: Action,
) => ({ ...action, target: navigation.getState().key })

const returnToOpenOne = { pop: true, merge: true }

function openRoute(name: RouteName, parameters: object | undefined, selectedTab?: string) {
  const tab = findTab(name, selectedTab)
  // The second tap of two finds the route on top, which keeps what it has set for its header.
  if (!tab) return CommonActions.navigate(name, parameters, { merge: true })
  const route = { screen: name, params: parameters, initial: false, ...returnToOpenOne }
  return CommonActions.navigate('TabNavigator', { screen: tab, params: route }, { pop: true })
}

/** The tab that holds the route. Where two do, the selected one wins, else the first. */
function findTab(name: RouteName, selectedTab?: string) {
  const tabs = (Object.keys(tabRoutes) as TabName[]).filter((tab) =>
    tabRoutes[tab].includes(name as TabRouteName<never>),
  )
  return tabs.find((tab) => tab === selectedTab) ?? tabs[0]
}

/**
 * The tabs hear only the last of several routes that are opened in one go. A purchase goes home and on
 * to its confirmation, and the search that led to it must close all the same.
 */
function closeAllAboveHome(navigation: NavigationProp<ParamListBase>) {
  const stack = getTabs(navigation)?.routes.find(({ name }) => name === 'SearchNavigator')?.state
  if (stack?.key && stack.index) {
    navigation.dispatch({ ...StackActions.popToTop(), target: stack.key })
  }
}

function getSelectedTab(navigation: NavigationProp<ParamListBase>) {
  const tabs = getTabs(navigation)
  return tabs?.routes[tabs.index ?? 0]?.name
}

function getTabs(
  navigation: NavigationProp<ParamListBase>,
): NavigationState['routes'][number]['state'] {
  const parent = navigation.getParent()
  if (parent) return getTabs(parent)
  return navigation.getState()?.routes.find(({ name }) => name === 'TabNavigator')?.state
}
