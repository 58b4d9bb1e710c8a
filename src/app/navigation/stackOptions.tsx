import {
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import {
  type CleanButtonParameters,
  type HeaderRightParameters,
} from '#/navigation/headerParameters'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** Options that follow what the screen sets on its route. */
type OptionsByRoute<Parameters extends object> = (
  props: NativeStackScreenProps<Record<string, Parameters | undefined>>,
) => NativeStackNavigationOptions

/** Phones place the ends of their header bar themselves, a browser has to be told. */
const browserHeader = {
  headerLeftContainerStyle: { marginStart: -4 },
  headerRightContainerStyle: { paddingEnd: Sizes.gutter },
}

export const stackDefaults: NativeStackNavigationOptions = {
  ...browserHeader,
  headerTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTintColor: Colors.textGreyLight,
  headerStyle: { backgroundColor: Colors.white },
  headerShadowVisible: false,
  headerRightBackgroundVisible: false,
  contentStyle: { backgroundColor: Colors.white },
}

export const noHeader: NativeStackNavigationOptions = { headerShown: false }

export const noSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false }

export const dark: NativeStackNavigationOptions = {
  headerStyle: { backgroundColor: Colors.black },
  contentStyle: { backgroundColor: Colors.black },
}

export const cleanButton: OptionsByRoute<CleanButtonParameters> = ({ route }) => ({
  headerRight: () => (
    <NavBarTextButton
      intlText={messages.clean}
      onPress={route.params?.onHeaderRightPress}
      isActive={route.params?.isHeaderRightActive ?? false}
      activeColor={route.params?.headerRightActiveColor}
    />
  ),
})

/** Pages of other makers: the screen decides when there is a way out. */
export const webPageHeader: OptionsByRoute<HeaderRightParameters> = ({ route }) => ({
  ...noSwipeBack,
  headerBackVisible: false,
  headerLeft: () => null,
  headerRight: route.params?.headerRight,
})

/** Settings that are saved from the header. */
export const settingsHeader: OptionsByRoute<HeaderRightParameters> = ({ route }) => ({
  headerRight: route.params?.headerRight,
})
