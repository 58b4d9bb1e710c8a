import { keyValueStore } from '#/platform/storage/keyValueStore'
import { secureStore } from '#/platform/storage/secureStore'
import { reportError } from '#/reporting/reportError'

const key = 'token'

/** What a header can carry: with any other token, no request would reach the backend. */
const tokenPattern = /^[\x21-\x7e]{1,8000}$/

/**
 * Says in the key-value store that this installation has stored a token. A phone's secure store can
 * outlive the app: without this mark, whoever installs it anew would be signed in as the last user.
 */
const mark = 'hasSecureToken'

export async function readSessionToken() {
  const entries = new Map(await keyValueStore.getMany([key, mark]))
  const olderToken = entries.get(key)
  if (olderToken && tokenPattern.test(olderToken)) {
    // Older versions of the app left the token in the clear.
    if (olderToken !== tokenThatStays) await takeOver(olderToken)
    return olderToken
  }
  const token = entries.get(mark) ? await secureStore.get(key) : null
  return token && tokenPattern.test(token) ? token : undefined
}

/** The secure store has refused it. It goes on working, and the next start tries again. */
let tokenThatStays: string | undefined

async function takeOver(token: string) {
  try {
    await writeSessionToken(token)
  } catch (error) {
    tokenThatStays = token
    reportError(String(error), 'StorageItems - token')
  }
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
