import { reportError } from '#/reporting/reportError'
import type { AppCache } from '../client/appCache'
import type { StorageMirror } from './storageMirror'

/** Begins the key of every stored entry; the rest of the key is the entry's id. */
export const cachePrefix = 'offline_'

/** Changes come in bursts; the device is written to once they have settled. */
const settleTime = 300

type Fields = Record<string, unknown>

export interface PersistedCache {
  /** Forgets the person who was using the app, in memory and on the device. */
  forgetUser: () => void
  /** Removes the stored details of all bookings but the given ones. */
  keepBookings: (bookingNumbers: string[]) => void
}

/**
 * What must be readable without a connection: the current user, the upcoming bookings, the details
 * of each booking and the banners of the home page. An id is the path of a field in the cache with
 * its arguments, as in user.auth.booking({"bookingNumber":"…"}).
 */
export function shouldPersist(id: string): boolean {
  if (id.includes('PAST_CANCELLED')) return false
  return (
    id === 'user.auth.current' ||
    id.startsWith('user.auth.booking') ||
    id.startsWith('homePageBanners')
  )
}

/** Fills the cache with what was stored and from then on stores what changes in it. */
export function persistCache(cache: AppCache, storage: StorageMirror): PersistedCache {
  cache.restore(restoreEntries(storage))
  let stored = persistableEntries(cache)

  let waiting: ReturnType<typeof setTimeout> | undefined
  cache.onChange = () => {
    waiting ??= setTimeout(() => {
      waiting = undefined
      storeChanges()
    }, settleTime)
  }

  return {
    forgetUser() {
      cache.evict({ id: 'ROOT_QUERY', fieldName: 'user' })
      cache.gc()
      remove((id) => id.startsWith('user.'))
    },
    keepBookings(bookingNumbers) {
      const kept = new Set(
        bookingNumbers.map(
          (bookingNumber) => `user.auth.booking(${JSON.stringify({ bookingNumber })})`,
        ),
      )
      remove((id) => id.startsWith('user.auth.booking(') && !kept.has(id))
    },
  }

  function storeChanges() {
    const entries = persistableEntries(cache)
    const inPlaceOfReferences = recordsOf(cache)
    for (const [id, value] of entries) {
      if (value === stored.get(id)) continue
      const text = JSON.stringify(value, inPlaceOfReferences)
      storage.setItem(cachePrefix + id, text).catch(reportStorageFailure)
    }
    stored = entries
  }

  function remove(isMeant: (id: string) => boolean) {
    for (const key of storage.getKeys()) {
      if (isMeant(key.slice(cachePrefix.length))) {
        storage.removeItem(key).catch(reportStorageFailure)
      }
    }
  }
}

function persistableEntries(cache: AppCache): Map<string, unknown> {
  const root = (cache.extract().ROOT_QUERY ?? {}) as Fields
  const auth = ((root.user as Fields | undefined)?.auth ?? {}) as Fields
  const entries = [
    ...Object.entries(root),
    ...Object.entries(auth).map(([name, value]) => [`user.auth.${name}`, value] as const),
  ]
  return new Map(entries.filter(([id]) => shouldPersist(id)))
}

/** Records with an id of their own lie elsewhere in the cache; a stored entry holds them itself. */
function recordsOf(cache: AppCache) {
  const records = cache.extract()
  return (_name: string, value: unknown) => {
    const reference = (value as { __ref?: string } | null)?.__ref
    return reference ? records[reference] : value
  }
}

function restoreEntries(storage: StorageMirror) {
  const root: Fields = { __typename: 'Query' }
  const auth: Fields = { __typename: 'UserAuthQueries' }
  for (const key of storage.getKeys()) {
    const id = key.slice(cachePrefix.length)
    const value = readEntry(storage, key)
    if (!value) continue
    if (id.startsWith('user.auth.')) auth[id.slice('user.auth.'.length)] = value
    else root[id] = value
  }
  return { ROOT_QUERY: { ...root, user: { __typename: 'UserQueries', auth } } } as never
}

/** A damaged entry costs only itself. */
function readEntry(storage: StorageMirror, key: string): Fields | undefined {
  try {
    const value: unknown = JSON.parse(storage.getItem(key) ?? '')
    if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value as Fields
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
