import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
  type BottomTabNavigationProp,
} from '@react-navigation/bottom-tabs'
import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native'
import { type ReactNode } from 'react'
import {
  type ImageRequireSource,
  Platform,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { type ScrollToTopParameters } from '#/navigation/headerParameters'
import { type TabName } from '#/navigation/routes'
import { useUser } from '#/session/userSession'
import { useFonts } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { TabBarIcon } from './TabBarIcon'
import { accountStack, bookingsStack, moreStack, searchStack } from './tabStacks'

const Tabs = createBottomTabNavigator<Record<TabName, undefined>>()
const SearchStack = searchStack.getComponent()
const BookingsStack = bookingsStack.getComponent()
const AccountStack = accountStack.getComponent()
const MoreStack = moreStack.getComponent()

export function TabNavigator() {
  const localize = useLocalize()
  const { width } = useWindowDimensions()
  const look = { font: useFonts().semiBold, maxLetters: (width / 4 - labelMargins) / letterWidth }
  const [user] = useUser()
  return (
    <Tabs.Navigator
      screenOptions={tabBarSettings}
      screenLayout={({ route, children }) => <Tab name={route.name}>{children}</Tab>}
    >
      <Tabs.Screen
        name="SearchNavigator"
        component={SearchStack}
        options={tabBarOptions(localize(messages.searchTabTitle), searchIcon, 'Tabs.Home', look)}
        listeners={scrollToTopHandler}
      />
      <Tabs.Screen
        name="BookingsNavigator"
        // A confirmation that is still open closes with its buyer's session.
        navigationKey={user.kind}
        component={BookingsStack}
        options={tabBarOptions(
          localize(messages.bookingsTabTitle),
          bookingsIcon,
          'Tabs.Bookings',
          look,
        )}
        listeners={scrollToTopHandler}
      />
      <Tabs.Screen
        name="AccountNavigator"
        component={AccountStack}
        options={tabBarOptions(
          localize(messages.accountTabTitle),
          accountIcon,
          'Tabs.Account',
          look,
        )}
      />
      <Tabs.Screen
        name="MoreNavigator"
        component={MoreStack}
        options={tabBarOptions(localize(messages.moreTabTitle), moreIcon, 'Tabs.More', look)}
      />
    </Tabs.Navigator>
  )
}

/**
 * A browser only lays the chosen tab over the others: it would go on painting them, and the Tab key
 * would lead through them.
 */
function Tab({ name, children }: { name: TabName; children: ReactNode }) {
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.name === name)
  return <View style={[styles.tab, !isChosen && styles.covered]}>{children}</View>
}

const searchIcon: ImageRequireSource = require('../../../assets/images/bottomNavigation/search.webp')
const bookingsIcon: ImageRequireSource = require('../../../assets/images/bottomNavigation/bookings.webp')
const accountIcon: ImageRequireSource = require('../../../assets/images/bottomNavigation/account.webp')
const moreIcon: ImageRequireSource = require('../../../assets/images/bottomNavigation/more.webp')

const tabBarSettings: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: Colors.greenyBlue,
  tabBarInactiveTintColor: Colors.textGreyDark,
  tabBarLabelPosition: 'below-icon',
  // The icon's usual box would leave too little height for the label.
  tabBarIconSize: 22,
  // A quarter of the screen has no room for more. iOS does so by itself.
  tabBarAllowFontScaling: false,
  tabBarStyle: { backgroundColor: Colors.white, borderTopColor: Colors.lightGrey },
}

const labelMargins = 10
/** That of a usual capital with its spacing. */
const letterWidth = 8.2

interface LabelLook {
  font: TextStyle
  /** A label with more of them stands closer, to fit into its quarter of the screen. */
  maxLetters: number
}

function tabBarOptions(
  title: string,
  picture: ImageRequireSource,
  testId: string,
  { font, maxLetters }: LabelLook,
): BottomTabNavigationOptions {
  const label = title.toUpperCase()
  return {
    title: label,
    tabBarAccessibilityLabel: title,
    tabBarLabelStyle: [font, styles.label, label.length > maxLetters && styles.longLabel],
    tabBarIcon: ({ color }) => <TabBarIcon tintColor={color} iconSrcRequired={picture} />,
    tabBarButtonTestID: testId,
  }
}

/** A press on the tab scrolls its first screen to the top, shown or not, before it leads there. */
function scrollToTopHandler({
  navigation,
  route,
}: {
  navigation: BottomTabNavigationProp<ParamListBase>
  route: RouteProp<ParamListBase>
}) {
  return {
    tabPress: () => {
      const tab = navigation.getState().routes.find(({ key }) => key === route.key)
      const firstScreen = tab?.state?.routes[0]?.params as ScrollToTopParameters | undefined
      firstScreen?.scrollToTop?.()
    },
  }
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  covered: Platform.select<object>({ web: { visibility: 'hidden' }, default: {} }),
  label: { fontSize: Sizes.tabBarLabel, letterSpacing: 1.1 },
  longLabel: { letterSpacing: -0.3 },
})
