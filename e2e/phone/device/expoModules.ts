import { type Phone } from '../Phone'
import { fetchModule } from './fetchModule'
import { obedient } from './obedient'
import { EventEmitter, SharedObject } from './sharedObjects'

/** The object that Expo's native half puts into the engine. */
export function expo(phone: Phone, appConfig: object) {
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    modules: modules(phone, JSON.stringify(appConfig)),
    // Pictures are the only views of Expo's.
    getViewConfig: () => ({
      validAttributes: { source: true },
      directEventTypes: { topLoad: { registrationName: 'onLoad' } },
    }),
    reloadAppAsync: async () => phone.restart(),
  }
}

function modules(phone: Phone, manifest: string): Record<string, object> {
  const { kept } = phone
  return {
    FileSystem: obedient({
      FileSystemDirectory: StoredFile,
      FileSystemFile: StoredFile,
      cacheDirectory: 'file:///cache',
      downloadFileAsync: async (_address: string, { uri }: StoredFile) => uri,
    }),
    ExponentConstants: { manifest, executionEnvironment: 'bare' },
    ExpoApplication: { nativeApplicationVersion: '1.0.0' },
    ExpoAsset: obedient(),
    ExpoDevice: { deviceType: 1 },
    ExpoFetchModule: fetchModule(phone),
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoImage: obedient({ prefetch: async () => true }),
    ExpoLinking: { getLinkingURL: () => null, addListener: () => ({ remove() {} }) },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
      getCalendars: () => [{}],
      addListener: () => ({ remove() {} }),
    },
    ExpoPrint: obedient(),
    ExpoScreenOrientation: obedient({ lockAsync: async () => {} }),
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => kept.get(`secure ${key}`) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) =>
        void kept.set(`secure ${key}`, value),
      deleteValueWithKeyAsync: async (key: string) => void kept.delete(`secure ${key}`),
    },
    ExpoSplashScreen: obedient({ preventAutoHideAsync: async () => true }),
  }
}

class StoredFile extends SharedObject {
  constructor(readonly uri: string) {
    super()
  }

  validatePath() {}
}
