import { keyValueStore } from '#/platform/storage/keyValueStore'
import { secureStore } from '#/platform/storage/secureStore'
import { reportError } from '#/reporting/reportError'

const key = 'token'

/** What a header can carry: with any other token, no request would reach the backend. */
const tokenPattern = /^[\x21-\x7e]{1,8000}$/

export const isUsableToken = (token?: string | null): token is string =>
  !!token && tokenPattern.test(token)

/** Tells tokens apart, and is too short to give one away. */
export function signOf(token: string) {
  let sign = 0
  for (const letter of token) sign = (sign * 251 + letter.charCodeAt(0)) % 35_184_372_088_777
  return String(sign)
}

/**
 * Says in the key-value store that this installation has stored a token. A phone's secure store can
 * outlive the app: without this mark, whoever installs it anew would be signed in as the last user.
 */
const mark = 'hasSecureToken'

export async function readSessionToken() {
  const entries = new Map(await keyValueStore.getMany([key, mark]))
  const olderToken = entries.get(key)
  if (isUsableToken(olderToken)) {
    // Older versions of the app left the token in the clear. Where it must stay, the next start tries again.
    await writeSessionToken(olderToken).catch((error: Error) =>
      reportError(String(error), 'StorageItems - token'),
    )
    return olderToken
  }
  const token = entries.get(mark) ? await secureStore.get(key) : null
  return isUsableToken(token) ? token : undefined
}

export async function writeSessionToken(token: string) {
  try {
    await secureStore.set(key, token)
  } catch (error) {
    // The message goes into a report and may quote what was to be stored.
    throw new Error(String(error).replaceAll(token, '(token)'))
  }
  await keyValueStore.set(mark, '1')
  await keyValueStore.remove(key)
}

export async function removeSessionToken() {
  // Each of the two signs the user out, even when the other fails.
  await Promise.all([keyValueStore.removeMany([key, mark]), secureStore.remove(key)])
}
