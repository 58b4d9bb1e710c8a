import { config } from '#/config'

// index.ts imports this before all else: a crash while the rest is loaded is reported too.
const reporter: typeof import('@sentry/react-native') | undefined = config.SENTRY_DSN
  ? require('@sentry/react-native')
  : undefined

reporter?.init({
  dsn: config.SENTRY_DSN,
  environment: config.ENV,
  // Visited addresses and console texts can hold keys and personal data, so none travel along.
  maxBreadcrumbs: 0,
  // On phones the kit adds all that the native side has noted, whatever that limit says.
  beforeSend: ({ request: _addressAndReferrer, breadcrumbs: _, ...event }) => event,
})

/** Reports an error that the app has survived. Off without SENTRY_DSN. */
export function recordError(error: Error) {
  reporter?.captureException(error)
}
