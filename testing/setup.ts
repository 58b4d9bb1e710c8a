jest.mock('expo-constants', () => {
  const { default: app, readBuildSettings } = jest.requireActual('../app.config')
  const constants = jest.requireActual('expo-constants')
  return {
    ...constants,
    __esModule: true,
    default: Object.create(constants.default, {
      expoConfig: { value: { ...app, extra: readBuildSettings({ ENV: 'test' }) } },
    }),
  }
})

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  }
})

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('./fakeModal'))

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
)

// The card provider's kit runs on phones alone.
jest.mock('#/platform/card/cardKit', () => jest.requireActual('#/platform/card/cardKit.web'))

// It loads nothing: a test plays the pages with testing/webView.ts.
jest.mock('react-native-webview', () => ({ WebView: jest.requireActual('react-native').View }))
// Nothing has a size in a test. With these, a recycling list draws its first twenty rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 1800 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 0 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 100 }),
}))

// Android's picker is a dialog of the system's own.
jest.mock(
  '@react-native-community/datetimepicker',
  () => jest.requireActual<typeof import('react-native')>('react-native').View,
)

jest.mock('react-native-maps', () => jest.requireActual('./fakeMap'))

jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.0.0' }))

// Functions travel as route parameters. The navigation warns of that for apps that store their routes.
const { warn } = console
console.warn = (...message: unknown[]) => {
  if (!String(message[0]).startsWith('Non-serializable values were found')) warn(...message)
}
