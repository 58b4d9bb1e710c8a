import { keyValueStore } from '#/platform/keyValueStore'
import { secureStore } from '#/platform/secureStore'

const key = 'token'

/**
 * Says in the key-value store that this installation has stored a token. A phone's secure store can
 * outlive the app: without this mark, whoever installs it anew would be signed in as the last user.
 */
const mark = 'hasSecureToken'

export async function readSessionToken() {
  const entries = new Map(await keyValueStore.getMany([key, mark]))
  const olderToken = entries.get(key)
  if (olderToken) {
    // Older versions of the app left the token in the clear.
    await writeSessionToken(olderToken)
    return olderToken
  }
  return entries.get(mark) ? secureStore.get(key) : null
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
