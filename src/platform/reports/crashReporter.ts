import { config } from '#/config'
import { crashReporterOptions } from './crashReporterOptions'

// index.ts imports this before all else: a crash while the rest is loaded is reported too.
const reporter: typeof import('@sentry/react-native') | undefined = config.SENTRY_DSN
  ? require('@sentry/react-native')
  : undefined
reporter?.init(crashReporterOptions())

/** Reports an error that the app has survived. Off without SENTRY_DSN. */
export function recordError(error: Error) {
  reporter?.captureException(error)
}
