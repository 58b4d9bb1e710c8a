import { CombinedGraphQLErrors } from '@apollo/client'

/** The refusals that the app as a whole reacts to; every other error belongs to the screen that asked. */
export type ErrorCode = 'NOT_AUTHORIZED' | 'NATIVE_APP_NEEDS_UPGRADE' | 'UNKNOWN'

/** Errors are not decoded: nothing of them can be relied on. */
interface ServerError {
  message?: unknown
  extensions?: { code?: unknown }
}

/** The last error that carries a code decides. */
export function getErrorCode(errors: readonly (ServerError | null)[]): ErrorCode {
  return errors.reduce<ErrorCode>((found, error) => {
    if (String(error?.message).includes('NotAuthorizedException')) return 'NOT_AUTHORIZED'
    const code = error?.extensions?.code
    if (code === undefined || code === null) return found
    return code === 'NATIVE_APP_NEEDS_UPGRADE' || code === 'NOT_AUTHORIZED' ? code : 'UNKNOWN'
  }, 'UNKNOWN')
}

export const isHandledByApp = (error: Error) =>
  CombinedGraphQLErrors.is(error) && getErrorCode(error.errors) !== 'UNKNOWN'
