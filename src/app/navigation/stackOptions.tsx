import { CommonActions } from '@react-navigation/native'
import {
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  type CleanButtonParameters,
  type HeaderRightParameters,
} from '#/navigation/headerParameters'
import { fromHere } from '#/navigation/useNavigate'
import { HeaderBar } from '#/ui/frames/HeaderBar'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

/** Options that follow what the screen sets on its route. */
type OptionsByRoute<Parameters extends object> = (
  props: NativeStackScreenProps<Record<string, Parameters | undefined>>,
) => NativeStackNavigationOptions

export const stackDefaults: NativeStackNavigationOptions = {
  header: (props) => <StackHeader {...props} />,
  headerStyle: { backgroundColor: Colors.white },
  contentStyle: { backgroundColor: Colors.white },
}

/** The same bar as on the screens that bring their own, which the phone's would not match. */
function StackHeader({ back, navigation, options }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets()
  const { headerBackVisible = true, headerRight, headerStyle } = options
  const goBack = () => navigation.dispatch(fromHere(navigation, CommonActions.goBack()))
  return (
    <View style={[headerStyle, { paddingTop: top }]}>
      <HeaderBar
        onBackPress={back && headerBackVisible ? goBack : undefined}
        headerRight={headerRight?.({ canGoBack: back !== undefined })}
      />
    </View>
  )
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
  headerRight: route.params?.headerRight,
})

/** Settings that are saved from the header. */
export const settingsHeader: OptionsByRoute<HeaderRightParameters> = ({ route }) => ({
  headerRight: route.params?.headerRight,
})
