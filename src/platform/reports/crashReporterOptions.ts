import type { ReactNativeOptions } from '@sentry/react-native'
import { config } from '#/config'

export const crashReporterOptions = (): ReactNativeOptions => ({
  dsn: config.SENTRY_DSN,
  environment: config.ENV,
  // Visited addresses and console texts can hold keys and personal data, so none travel along.
  maxBreadcrumbs: 0,
  beforeSend: ({ request: _addressAndReferrer, ...event }) => event,
})
