import type { ReactNativeOptions } from '@sentry/react-native'
import { config } from '#/config'

export const crashReporterOptions = (): ReactNativeOptions => ({
  dsn: config.SENTRY_DSN,
  environment: config.ENV,
  // Visited addresses and console texts can hold keys and personal data, so none travel along.
  maxBreadcrumbs: 0,
  // On phones the kit adds all that the native side has noted, whatever that limit says.
  beforeSend: ({ request: _addressAndReferrer, breadcrumbs: _, ...event }) => event,
})
