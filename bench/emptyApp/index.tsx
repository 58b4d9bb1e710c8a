import { registerRootComponent } from 'expo'
import { View } from 'react-native'

/** Nothing but a frame under the name that the app's own first frame has. */
registerRootComponent(() => (
  <View testID="InitialScreen.container" style={{ flex: 1, backgroundColor: 'teal' }} />
))
