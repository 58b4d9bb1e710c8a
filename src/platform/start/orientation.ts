import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'

/** Android's manifest starts every device upright, as it cannot tell tablets from phones. */
export function fixOrientation(isTablet: boolean) {
  const change = isTablet ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP)
  change.catch(() => {
    // A device that refuses does as it likes, and the app with it.
  })
}
