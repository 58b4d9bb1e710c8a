import { type Engine } from '../engine'
import { type Phone } from '../Phone'
import { type Views } from '../views'
import { expo } from './expoModules'
import { nativeModules } from './nativeModules'
import { obedient } from './obedient'

/** The level of `console.error` among what is logged. */
const errorLevel = 3

/** What the native side puts into the engine before the app's code runs. */
export function globals(phone: Phone, engine: Engine, views: Views, appConfig: object) {
  const modules = nativeModules(phone, engine, views)
  return {
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    expo: expo(phone, appConfig),
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook(message: string, level: number) {
      if (level >= errorLevel) phone.noteFault(message)
    },

    RN$Bridgeless: true,
    RN$registerCallableModule: engine.registerModule,
    RN$handleException(error: unknown) {
      phone.noteFault(error)
      return true
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,

    // Animations of the keyboard: their values stay as they are.
    __workletsModuleProxy: obedient({ synchronizableGetBlocking: () => false }, () => ({})),
    __reanimatedModuleProxy: obedient({
      getStaticFeatureFlag: (name: string) => name === 'USE_SYNCHRONIZABLE_FOR_MUTABLES',
    }),
  }
}
