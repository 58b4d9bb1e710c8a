import { config } from '#/config'
import { recordError } from '#/platform/reports/crashReporter'

/** Reports a failure that the app has survived; the context says where it happened. */
export function reportError(message: string, context: string, cause?: unknown) {
  if (config.ENV === 'dev' || config.ENV === 'test') return
  recordError(new Error(`${context}: ${message}`, cause ? { cause } : undefined))
}
