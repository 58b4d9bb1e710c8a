import { config } from '#/config'
import { recordError } from '#/platform/reports/crashReporter'

/** Reports a failure that the app has survived; the context says where it happened. */
export function reportError(message: string, context: string, cause?: unknown) {
  if (config.ENV === 'test') return
  const report = `${context}: ${message}`
  if (config.ENV === 'dev') console.warn(report, cause ?? '')
  else recordError(new Error(report, cause ? { cause } : undefined))
}
