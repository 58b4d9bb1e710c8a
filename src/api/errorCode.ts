/** The refusals that the app as a whole reacts to; every other error belongs to the screen that asked. */
export type ErrorCode = 'NOT_AUTHORIZED' | 'NATIVE_APP_NEEDS_UPGRADE' | 'UNKNOWN'

interface ServerError {
  message: string
  extensions?: { code?: unknown }
}

/** The last error that carries a code decides. */
export function getErrorCode(errors: readonly ServerError[]): ErrorCode {
  return errors.reduce<ErrorCode>((found, { message, extensions }) => {
    if (message.includes('NotAuthorizedException')) return 'NOT_AUTHORIZED'
    const code = extensions?.code
    if (code === undefined || code === null) return found
    return code === 'NATIVE_APP_NEEDS_UPGRADE' || code === 'NOT_AUTHORIZED' ? code : 'UNKNOWN'
  }, 'UNKNOWN')
}
