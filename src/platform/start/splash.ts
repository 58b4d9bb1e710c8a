import * as SplashScreen from 'expo-splash-screen'

// The system hides the splash screen with the first frame unless it is told at once to keep it.
void SplashScreen.preventAutoHideAsync()

export function hideSplash() {
  SplashScreen.hide()
}
