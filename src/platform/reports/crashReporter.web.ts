import { config } from '#/config'
import { crashReporterOptions } from './crashReporterOptions'

let loading: Promise<typeof import('@sentry/react-native')> | undefined
const unsentErrors: Error[] = []

/** Loads the crash reporter, which from then on reports crashes by itself. Off without SENTRY_DSN. */
export async function startCrashReporter() {
  if (!config.SENTRY_DSN) return
  try {
    loading ??= load()
    const { captureException } = await loading
    for (const error of unsentErrors.splice(0)) captureException(error)
  } catch {
    // Loading needs the network in a browser: the next error tries again.
    loading = undefined
  }
}

/** Reports an error that the app has survived. */
export function recordError(error: Error) {
  if (!config.SENTRY_DSN) return
  unsentErrors.push(error)
  void startCrashReporter()
}

async function load() {
  const reporter = await import('@sentry/react-native')
  reporter.init(crashReporterOptions())
  return reporter
}

void startCrashReporter()
