import { randomBytes } from 'node:crypto'
import { type Engine } from '../engine'
import { type Phone } from '../Phone'
import { screenSize, type Views } from '../views'
import { obedient } from './obedient'

type Answer<Value> = (value: Value) => void
type Done<Value = void> = (error: null, value?: Value) => void

/** What React Native and the libraries ask of the phone. A module that is not listed is not there. */
export function nativeModules(phone: Phone, engine: Engine, views: Views): Record<string, object> {
  const { kept } = phone
  const isAndroid = phone.platform === 'android'
  const screen = { ...screenSize, scale: 3, fontScale: 1, densityDpi: 480 }
  const links = {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async () => true,
    ...events,
  }

  return {
    PlatformConstants: constants({
      ...{ Version: 35, Release: '15', Model: 'A phone', uiMode: 'normal' },
      ...{ osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' },
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
    }),
    DeviceInfo: constants({ Dimensions: { window: screen, screen }, isEdgeToEdge: true }),
    SourceCode: constants({ scriptURL: 'file://main.jsbundle' }),
    I18nManager: constants({ isRTL: false, localeIdentifier: 'en_GB' }),
    StatusBarManager: obedient(constants({ HEIGHT: 24 })),
    AppState: {
      ...constants({ initialAppState: 'active' }),
      getCurrentAppState: (tell: Answer<object>) => engine.call(tell, { app_state: 'active' }),
      ...events,
    },
    Appearance: { getColorScheme: () => 'light', ...events },
    ActionSheetManager: obedient(),
    ShareModule: obedient({ share: async () => ({ action: 'dismissedAction' }) }),
    AccessibilityInfo: obedient({
      isTouchExplorationEnabled: (tell: Answer<boolean>) =>
        engine.callSoon(tell, phone.hasScreenReader),
    }),
    AccessibilityManager: obedient({
      getCurrentVoiceOverState: (tell: Answer<boolean>) =>
        engine.callSoon(tell, phone.hasScreenReader),
    }),
    KeyboardObserver: events,
    SoundManager: obedient(),
    ModalManager: events,
    ImageLoader: obedient(),
    FileReaderModule: obedient(),
    BlobModule: obedient(constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' })),
    LinkingManager: links,
    IntentAndroid: links,
    DeviceEventManager: { invokeDefaultBackPressHandler: () => (phone.isLeft = true) },
    NativeMicrotasksCxx: {
      queueMicrotask: (task: () => void) => queueMicrotask(() => engine.call(task)),
    },
    NativeReactNativeFeatureFlagsCxx: obedient(),
    NativeDOMCxx: views.elements,
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: obedient({
      startAnimatingNode: (_id: number, _node: number, _way: object, end: Answer<object>) =>
        engine.callInFrame(end, { finished: true }),
    }),

    [isAndroid ? 'RNC_AsyncSQLiteDBStorage' : 'RNCAsyncStorage']: {
      multiGet: (keys: string[], done: Done<(string | null)[][]>) =>
        engine.callSoon(
          done,
          null,
          keys.map((key) => [key, kept.get(key) ?? null]),
        ),
      multiSet(entries: [string, string][], done: Done) {
        for (const [key, value] of entries) kept.set(key, value)
        engine.callSoon(done, null)
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) kept.delete(key)
        engine.callSoon(done, null)
      },
      getAllKeys: (done: Done<string[]>) => engine.callSoon(done, null, [...kept.keys()]),
    },
    RNGetRandomValues: {
      getRandomBase64: (bytes: number) => randomBytes(bytes).toString('base64'),
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, ...screenSize },
        insets: { top: 24, right: 0, bottom: 48, left: 0 },
      },
    }),
    RNSModule: obedient(),
    RNCWebViewModule: obedient(),
    RNCDatePicker: obedient(),
    RNCTimePicker: obedient(),
    RNCMaterialDatePicker: obedient(),
    RNCMaterialTimePicker: obedient(),
    RNMapsAirModule: obedient(),
    KeyboardController: obedient(constants({})),
    WorkletsModule: obedient(),
    ReanimatedModule: obedient({ installTurboModule: () => true }),
    StripeSdk: phone.cardKit.nativeModule,
  }
}

const constants = (values: object) => ({ getConstants: () => values })
const events = { addListener() {}, removeListeners() {} }
