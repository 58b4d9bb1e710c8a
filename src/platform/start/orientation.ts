import { lockAsync, OrientationLock } from 'expo-screen-orientation'

export function lockPortrait() {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {
    // A device that refuses keeps rotating, and the app with it.
  })
}
