import { config } from '#/config'
import { recordError } from '#/platform/reports/crashReporter'

/** Reports a failure that the app has survived; the context says where it happened. */
export function reportError(message: string, context: string, cause?: unknown) {
  if (config.ENV === 'test') return
  const report = new Error(`${context}: ${message}`, cause ? { cause } : undefined)
  if (config.ENV === 'dev') console.warn(report)
  else recordError(report)
}
