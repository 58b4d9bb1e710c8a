import type { NormalizedCacheObject, StoreObject } from '@apollo/client'
import { patiently } from '#/platform/storage/patiently'
import { reportError } from '#/reporting/reportError'
import { signOf } from '#/session/sessionToken'
import { type AppCache, authRecordId } from '../client/appCache'
import { beginNewEra } from '../client/cacheEra'
import { fitsContract } from '../decode/fitsContract'
import type { StorageMirror } from './storageMirror'

/** Begins the key of every stored entry; the rest of the key is the entry's id. */
export const cachePrefix = 'offline_'

/** Holds a sign of the session for which the entries were fetched. */
const ownerKey = `${cachePrefix}owner`

/** Changes come in bursts; the device is written to once they have settled. */
const settleTime = 300

type Fields = Record<string, unknown>

export interface PersistedCache {
  /**
   * At the start: fills the cache with what was fetched with this token, and removes what was not. Until this
   * or `belongTo` is called, what is stored can neither be read nor change.
   */
  restoreFor: (token: string | undefined) => void
  /** With another token than before: forgets everything, in memory and on the device. */
  belongTo: (token: string | undefined) => void
  /** For another language or currency: forgets all but the user's own data, which are read offline. */
  forgetTextsAndPrices: () => void
  /** Removes the stored details of all bookings but the given ones. */
  keepBookings: (bookingNumbers: string[]) => void
}

/**
 * What must be readable without a connection: the current user, the upcoming bookings, the details
 * of each booking and the banners of the home page. An id is the path of a field in the cache with
 * its arguments, as in user.auth.booking({"bookingNumber":"…"}).
 */
function shouldPersist(id: string): boolean {
  if (id.includes('PAST_CANCELLED')) return false
  return (
    id === 'user.auth.current' ||
    id.startsWith('user.auth.booking') ||
    id.startsWith('homePageBanners')
  )
}

/** Stores what changes in the cache, once it is known whose it is. */
export function persistCache(cache: AppCache, storage: StorageMirror): PersistedCache {
  /** Empty while it is not known. */
  let owner = ''
  let stored = new Map<string, unknown>()
  /**
   * The device has refused to tell or to remove what it holds, which may be the owner's. It stays until there
   * is a new list of bookings.
   */
  let isWithheld = false
  const ownsStorage = () => owner === storage.getItem(ownerKey)

  let waiting: ReturnType<typeof setTimeout> | undefined
  cache.onChange = () => {
    waiting ??= setTimeout(() => {
      waiting = undefined
      storeChanges().catch(reportStorageFailure)
    }, settleTime)
  }

  return {
    restoreFor(token) {
      owner = signOf(token ?? '')
      if (ownsStorage() && restore(cache, storage)) {
        stored = persistableEntries(cache)
        return
      }
      isWithheld = !!token && !storage.isRead
      if (!isWithheld) takeOver()
    },
    belongTo(token) {
      const newOwner = signOf(token ?? '')
      if (owner === newOwner) return
      owner = newOwner
      forget(() => true)
      takeOver()
    },
    forgetTextsAndPrices: () => forget((field) => field !== 'user'),
    keepBookings(bookingNumbers) {
      if (!ownsStorage()) return
      const kept = new Set(
        bookingNumbers.map(
          (bookingNumber) => `user.auth.booking(${JSON.stringify({ bookingNumber })})`,
        ),
      )
      for (const key of storage.getKeys()) {
        const id = key.slice(cachePrefix.length)
        if (id.startsWith('user.auth.booking(') && !kept.has(id)) {
          storage.removeItem(key).catch(reportStorageFailure)
        }
      }
    },
  }

  function forget(isMeant: (field: string) => boolean) {
    cache.modify({
      broadcast: false,
      fields: (value, { fieldName, DELETE }) =>
        fieldName !== '__typename' && isMeant(fieldName) ? DELETE : value,
    })
    // Without this, the cache holds on to all that was ever read from it.
    cache.gc({ resetResultCache: true })
    beginNewEra()
  }

  function takeOver() {
    const newOwner = owner
    isWithheld = false
    patiently(() => handOver(newOwner)).catch((error: unknown) => {
      if (owner === newOwner) isWithheld = true
      reportStorageFailure(error)
    })
  }

  /** What the device refuses to remove must not pass to the new owner, who stores nothing until then. */
  async function handOver(newOwner: string) {
    if (owner === newOwner) await storage.clear()
    // Meanwhile somebody else may have taken over.
    if (owner === newOwner) await storage.setItem(ownerKey, newOwner)
    cache.onChange?.()
  }

  async function storeChanges() {
    if (isWithheld && holdsUpcomingBookings(cache)) takeOver()
    // Nothing goes among the entries of a former owner.
    if (!ownsStorage()) return
    // Somebody else may have logged in meanwhile, in another tab of the browser.
    if (!(await storage.isStored(ownerKey))) return
    const entries = persistableEntries(cache)
    const inPlaceOfReferences = recordsOf(cache)
    for (const [id, value] of entries) {
      if (value === stored.get(id)) continue
      const text = JSON.stringify(value, inPlaceOfReferences)
      storage.setItem(cachePrefix + id, text).catch((error: unknown) => {
        // The next change tries again.
        stored.delete(id)
        reportStorageFailure(error)
      })
    }
    for (const id of stored.keys()) {
      if (!entries.has(id)) storage.removeItem(cachePrefix + id).catch(reportStorageFailure)
    }
    stored = entries
  }
}

function persistableEntries(cache: AppCache): Map<string, unknown> {
  const { ROOT_QUERY: root = {}, [authRecordId]: auth = {} } = cache.extract()
  const entries = [
    ...Object.entries(root),
    ...Object.entries(auth).map(([name, value]) => [`user.auth.${name}`, value] as const),
  ]
  return new Map(entries.filter(([id]) => shouldPersist(id)))
}

const holdsUpcomingBookings = (cache: AppCache) =>
  [...persistableEntries(cache).keys()].some((id) => id.startsWith('user.auth.bookings('))

/** Records with an id of their own lie elsewhere in the cache; a stored entry holds them itself. */
function recordsOf(cache: AppCache) {
  const records = cache.extract()
  return (_name: string, value: unknown) => {
    const reference = (value as { __ref?: string } | null)?.__ref
    return reference ? records[reference] : value
  }
}

/** Whatever is wrong with what was stored, the app starts, with nobody's data. */
function restore(cache: AppCache, storage: StorageMirror) {
  try {
    cache.restore(restoreEntries(storage))
    return true
  } catch (error) {
    reportError(String(error), "Main - couldn't init cache")
    cache.restore({})
    return false
  }
}

function restoreEntries(storage: StorageMirror): NormalizedCacheObject {
  const root: Fields = { __typename: 'Query' }
  const auth: Fields = { __typename: 'UserAuthQueries' }
  for (const key of storage.getKeys()) {
    if (key === ownerKey) continue
    const id = key.slice(cachePrefix.length)
    const value = readEntry(storage, id)
    if (!value) continue
    if (id.startsWith('user.auth.')) auth[id.slice('user.auth.'.length)] = value
    else root[id] = value
  }
  const user = { __typename: 'UserQueries', auth: { __ref: authRecordId } }
  return { ROOT_QUERY: { ...root, user }, [authRecordId]: auth as StoreObject }
}

/** A damaged entry costs only itself. */
function readEntry(storage: StorageMirror, id: string): unknown {
  const key = cachePrefix + id
  try {
    const value: unknown = JSON.parse(storage.getItem(key) ?? '')
    const field = id.replace(/^user\.auth\./, '')
    const typeName = field === id ? 'Query' : 'UserAuthQueries'
    if (shouldPersist(id) && fitsContract(typeName, { [field]: value })) return value
  } catch {
    // Reported below, like any other entry that is none.
  }
  reportError('a stored entry is damaged', 'persistedCache')
  storage.removeItem(key).catch(reportStorageFailure)
  return undefined
}

function reportStorageFailure(error: unknown) {
  reportError(String(error), 'persistedCache - the device refused')
}
