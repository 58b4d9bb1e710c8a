/*
 * Drives the storage items against the key-value store and the secure store and checks what comes
 * back, what is stored and what is reported. The setters return nothing to wait for, so the tests
 * read afterwards: a read queues behind the earlier writes of its key. Both stores are emptied
 * before each test, but the token in memory and the queues belong to the module and live on. The
 * token tests therefore begin with `setToken` or `restoreToken`, which set that token anew.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { secureStore } from '#/platform/storage/secureStore'
import { reportError } from '#/reporting/reportError'
import * as StorageItems from './storageItems'

// The automatic mock records the calls, so that tests can count the reports and look at their
// texts.
jest.mock('#/reporting/reportError')

// The secure store has to be emptied by itself, as the keys of the other store do not cover it.
// The calls are cleared last, so that a test starts with none.
beforeEach(async () => {
  await keyValueStore.removeMany(await keyValueStore.getAllKeys())
  await secureStore.remove('token')
  jest.clearAllMocks()
})
// Puts the spied store methods back before the next clean-up needs them.
afterEach(() => jest.restoreAllMocks())

/**
 * Reads one item after the other, which fixes the order of the reports in the test of the damaged
 * store. The token comes from `restoreToken` and not from `getToken`, which would give the one in
 * memory without asking the device.
 */
const readAll = async () => ({
  skipOnboarding: await StorageItems.getSkipOnboarding(),
  token: await StorageItems.restoreToken(),
  language: await StorageItems.getLanguage(),
  currency: await StorageItems.getCurrency(),
  hideDealsExplanation: await StorageItems.getHideDealsExplanation(),
})

const defaults = {
  skipOnboarding: false,
  token: undefined,
  language: undefined,
  currency: undefined,
  hideDealsExplanation: false,
}

it('gives the defaults of an empty store', async () => {
  expect(await readAll()).toEqual(defaults)
  expect(reportError).not.toHaveBeenCalled()
})

// Nothing waits between the two tokens: 'second' must win because the writes of one key run in the
// order of the calls.
it('gives what was written just before', async () => {
  StorageItems.setSkipOnboarding(true)
  StorageItems.setToken('first')
  StorageItems.setToken('second')
  StorageItems.setLanguage('DE_DE')
  StorageItems.setCurrency('CHF')
  StorageItems.setHideDealsExplanation(true)
  expect(await readAll()).toEqual({
    skipOnboarding: true,
    token: 'second',
    language: 'DE_DE',
    currency: 'CHF',
    hideDealsExplanation: true,
  })

  // A flag that is false is stored as '0', while the setters without a value remove their entry.
  // Both must read like an empty store.
  StorageItems.setSkipOnboarding(false)
  StorageItems.setToken()
  StorageItems.setLanguage()
  StorageItems.setCurrency()
  StorageItems.setHideDealsExplanation(false)
  expect(await readAll()).toEqual(defaults)
})

// Each entry fails the check of its own getter: the flags accept nothing but '1', the line break
// is outside the token pattern, and '{}' is not three capital letters. The language is left out
// because its getter takes any text.
it('gives the defaults where the store holds something else', async () => {
  await keyValueStore.set('skipOnboarding', 'true')
  await keyValueStore.set('token', 'broken\ntoken')
  await keyValueStore.set('currency', '{}')
  await keyValueStore.set('hideDealsExplanation', 'yes')
  expect(await readAll()).toEqual(defaults)
})

// The token is read with `getMany` and the other items with `get`, so both have to fail. The token
// is reported once, however often its read is tried, because the report is made outside the
// retries.
it('gives the defaults of a damaged store and reports each item', async () => {
  jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('disk broken'))
  jest.spyOn(keyValueStore, 'getMany').mockRejectedValue(new Error('disk broken'))
  expect(await readAll()).toEqual(defaults)
  expect(jest.mocked(reportError).mock.calls).toEqual([
    ['disk broken', 'StorageItems - skipOnboarding'],
    ['disk broken', 'StorageItems - token'],
    ['disk broken', 'StorageItems - language'],
    ['disk broken', 'StorageItems - currency'],
    ['disk broken', 'StorageItems - hideDealsExplanation'],
  ])
})

describe.each([
  ['language', StorageItems.setLanguage, 'DE_DE'],
  ['currency', StorageItems.setCurrency, 'CHF'],
] as const)('the setter of the %s', (key, set, value) => {
  it.each([value, undefined])('calls back once %s is stored', async (newValue) => {
    // The old value makes a removal visible: without it, the case of undefined would pass even if
    // nothing were done.
    await keyValueStore.set(key, 'old')
    // Resolves through the callback alone, so a setter that never calls back lets the test time
    // out.
    await new Promise<void>((onStored) => set(newValue, onStored))
    expect(await keyValueStore.get(key)).toBe(newValue ?? null)
  })

  it('reports a failure instead of calling back', async () => {
    jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('disk full'))
    const onStored = jest.fn()
    set(value, onStored)
    // Waits for the failed write: the read of the same key runs after the failure has been
    // reported.
    await readAll()
    expect(reportError).toHaveBeenCalledWith('disk full', `StorageItems - ${key}`)
    expect(onStored).not.toHaveBeenCalled()
  })
})

describe('the session token', () => {
  it('is kept in the secure store alone', async () => {
    StorageItems.setToken('secret')
    expect(await StorageItems.restoreToken()).toBe('secret')
    expect(await secureStore.get('token')).toBe('secret')
    const entries = await keyValueStore.getMany(await keyValueStore.getAllKeys())
    expect(JSON.stringify(entries)).not.toContain('secret')
  })

  // The first restore moves the token and sets the mark; the last one finds it by that mark in the
  // secure store.
  it('of an older version moves from the key-value store into the secure store', async () => {
    await keyValueStore.set('token', 'older')
    expect(await StorageItems.restoreToken()).toBe('older')
    expect(await keyValueStore.get('token')).toBeNull()
    expect(await secureStore.get('token')).toBe('older')
    expect(await StorageItems.restoreToken()).toBe('older')
  })

  // The logout has to clear the key-value store as well, since a token there is read before the
  // secure store is asked.
  it('of an older version does not come back after a logout', async () => {
    await keyValueStore.set('token', 'older')
    StorageItems.setToken()
    expect(await StorageItems.restoreToken()).toBeUndefined()
  })

  // 20,000 characters are more than the 8,000 that the token pattern allows.
  it('counts as none when no request could carry it', async () => {
    StorageItems.setToken('x'.repeat(20_000))
    expect(await StorageItems.restoreToken()).toBeUndefined()
  })

  it('is kept for this run when the device refuses it', async () => {
    jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('refused'))
    StorageItems.setToken('secret')
    // This has to come before the restore, which replaces the token in memory with what the device
    // holds, here nothing.
    expect(await StorageItems.getToken()).toBe('secret')
    expect(await StorageItems.restoreToken()).toBeUndefined()
  })

  it.each(['setItemAsync', 'getItemAsync'] as const)(
    'is kept when a busy device refuses once (%s)',
    async (operation) => {
      jest.spyOn(SecureStore, operation).mockRejectedValueOnce(new Error('busy'))
      StorageItems.setToken('secret')
      expect(await StorageItems.restoreToken()).toBe('secret')
    },
  )

  it('is found when the device is busy for half a second', async () => {
    StorageItems.setToken('secret')
    // Lets the write finish first, so that the two failures below meet the read of the next
    // restore.
    await StorageItems.restoreToken()
    const busy = new Error('busy')
    jest.mocked(AsyncStorage.multiGet).mockRejectedValueOnce(busy).mockRejectedValueOnce(busy)
    expect(await StorageItems.restoreToken()).toBe('secret')
  })

  it('stays that of this run when another tab logs somebody else in', async () => {
    StorageItems.setToken('anna')
    expect(await StorageItems.restoreToken()).toBe('anna')
    // Writing past `setToken` changes the device but not the token in memory, as another tab
    // would.
    await secureStore.set('token', 'ben')
    expect(await StorageItems.getToken()).toBe('anna')
  })

  // The key-value store is empty, so the mark is missing and the secure store is not even asked.
  it('of a deleted installation does not sign in the next one', async () => {
    await secureStore.set('token', 'of the last user')
    expect(await StorageItems.restoreToken()).toBeUndefined()
  })

  // The failed write must also remove the first token with its mark, or the restore would sign the
  // former user in.
  it('is not that of a former user when the device refuses the next one', async () => {
    StorageItems.setToken('anna')
    await StorageItems.restoreToken()
    jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('refused'))
    StorageItems.setToken('ben')
    expect(await StorageItems.restoreToken()).toBeUndefined()
  })

  it('is in no report, and goes on working, when the secure store refuses it', async () => {
    // The message quotes the token on purpose: 'cannot store older' has to reach the report as
    // 'cannot store (token)'. The entry in the key-value store stays, because it is removed only
    // after a successful write.
    jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('cannot store older'))
    await keyValueStore.set('token', 'older')
    expect(await StorageItems.restoreToken()).toBe('older')
    expect(await keyValueStore.get('token')).toBe('older')
    expect(reportError).toHaveBeenCalledWith(
      expect.not.stringContaining('older'),
      'StorageItems - token',
    )
  })
})
