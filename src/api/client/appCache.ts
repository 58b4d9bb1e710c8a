import { type Cache, InMemoryCache, ObservableQuery } from '@apollo/client'
import { type DocumentNode } from 'graphql'
import { isNeverCached } from './neverCached'

/**
 * The record of all that lies under `user.auth`. It needs an id: of a record without one the cache
 * spells out the whole content whenever a field is missing, and this one holds every booking.
 */
export const authRecordId = 'UserAuthQueries:{}'

/** The normalised cache, with a notice after every change for whoever keeps parts of it. */
export class AppCache extends InMemoryCache {
  onChange: () => void = () => {}

  constructor() {
    super({
      // Steps of a path without an id of their own: each query adds its fields to those of others.
      typePolicies: {
        Query: { fields: { configuration: { merge: true } } },
        GenericProperty: { fields: { address: { merge: true } } },
        UserQueries: { merge: true },
        UserIdentity: { merge: true },
        GenericPropertyImagesResponse: { merge: true },
        GenericPropertyCashbackInfo: { merge: true },
        UserAuthQueries: { keyFields: [] },
      },
    })
  }

  transformDocument(document: DocumentNode) {
    return isNeverCached(document) ? document : super.transformDocument(document)
  }

  /** Apollo promises nothing for what is protected: package.json pins the version this was tried with. */
  protected broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches({
      ...options,
      onWatchUpdated(watch, diff, lastDiff) {
        // Told of a change before its answer is there, a question would be asked again.
        if (!diff.complete && isUnderWay(watch)) return false
        return options?.onWatchUpdated?.call(this, watch, diff, lastDiff)
      },
    })
    this.onChange?.()
  }
}

const isUnderWay = ({ watcher }: Cache.WatchOptions) =>
  watcher instanceof ObservableQuery && watcher.getCurrentResult().loading
