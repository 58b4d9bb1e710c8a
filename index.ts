import '#/platform/crashReporter'
import '#/platform/polyfills'
import { registerRootComponent } from 'expo'
import { AppRoot } from '#/app/AppRoot'

registerRootComponent(AppRoot)
