/*
 * Starts the app; imports run in order, so the crash reporter loads first and the polyfills before
 * the app's code.
 */
import '#/platform/reports/crashReporter'
import '#/platform/start/polyfills'
import { registerRootComponent } from 'expo'
import { AppRoot } from '#/app/AppRoot'

registerRootComponent(AppRoot)
