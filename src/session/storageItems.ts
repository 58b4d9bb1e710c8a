import { keyValueStore } from '#/platform/storage/keyValueStore'
import { patiently } from '#/platform/storage/patiently'
import { reportError } from '#/reporting/reportError'
import {
  isUsableToken,
  readSessionToken,
  removeSessionToken,
  writeSessionToken,
} from './sessionToken'

type Key = 'skipOnboarding' | 'token' | 'language' | 'currency' | 'hideDealsExplanation'

const currencyPattern = /^[A-Z]{3}$/

export function getSkipOnboarding() {
  return getFlag('skipOnboarding')
}

export function setSkipOnboarding(flag: boolean) {
  setFlag('skipOnboarding', flag)
}

/**
 * The token of this run. What the device holds counts only at the start: it may refuse to store a token,
 * and in a browser another tab may have logged in somebody else.
 */
let presentToken: string | undefined
let isTokenWithheld = false

/** To be called when the app starts. */
export async function restoreToken() {
  // Whoever seems logged out for the whole run logs in again, which removes the stored bookings.
  const found = await inTurn('token', async () => ({ token: await patiently(readSessionToken) }))
  isTokenWithheld = !found
  presentToken = found?.token
  return presentToken
}

/**
 * The device has refused to say whether it holds a token. Nobody is logged in then, but nobody has logged
 * out either: what belongs to the last user stays for the next start.
 */
export const mayHoldToken = () => isTokenWithheld

export async function getToken() {
  return presentToken
}

/** Without a token, the stored one is removed. */
export function setToken(token?: string) {
  presentToken = isUsableToken(token) ? token : undefined
  isTokenWithheld = false
  void inTurn('token', async () => {
    if (!token) return patiently(removeSessionToken)
    try {
      await patiently(() => writeSessionToken(token))
    } catch (error) {
      // That of a former session must not come back.
      await removeSessionToken()
      throw error
    }
  })
}

export async function getLanguage() {
  return (await getText('language')) ?? undefined
}

/** Calls `onStored` once the language is stored, or removed when there is none. */
export function setLanguage(language?: string, onStored?: () => void) {
  setText('language', language, onStored)
}

export async function getCurrency() {
  const currency = await getText('currency')
  return currency && currencyPattern.test(currency) ? currency : undefined
}

/** Calls `onStored` once the currency is stored, or removed when there is none. */
export function setCurrency(currency?: string, onStored?: () => void) {
  setText('currency', currency, onStored)
}

export function getHideDealsExplanation() {
  return getFlag('hideDealsExplanation')
}

export function setHideDealsExplanation(flag: boolean) {
  setFlag('hideDealsExplanation', flag)
}

async function getFlag(key: Key) {
  return (await getText(key)) === '1'
}

function setFlag(key: Key, flag: boolean) {
  setText(key, flag ? '1' : '0')
}

function getText(key: Key) {
  return inTurn(key, () => keyValueStore.get(key))
}

function setText(key: Key, text: string | undefined, onStored?: () => void) {
  void inTurn(key, async () => {
    await patiently(() =>
      text === undefined ? keyValueStore.remove(key) : keyValueStore.set(key, text),
    )
    onStored?.()
  })
}

const lastOperations = new Map<Key, Promise<unknown>>()

/**
 * Runs the operations of a key one after the other, so that a read sees the writes before it. A
 * failure is reported and gives undefined: a damaged store behaves like an empty one.
 */
function inTurn<T>(key: Key, operation: () => Promise<T>): Promise<T | undefined> {
  const previous = lastOperations.get(key) ?? Promise.resolve()
  const current = previous.then(operation).catch((error: unknown) => {
    reportError(error instanceof Error ? error.message : String(error), `StorageItems - ${key}`)
    return undefined
  })
  lastOperations.set(key, current)
  return current
}
