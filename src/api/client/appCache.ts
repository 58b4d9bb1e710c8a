import { InMemoryCache } from '@apollo/client'
import { type DocumentNode } from 'graphql'
import { isNeverCached } from './neverCached'

/** The normalised cache, with a notice after every change for whoever keeps parts of it. */
export class AppCache extends InMemoryCache {
  onChange: () => void = () => {}

  constructor() {
    super({
      // Steps of a path without an id of their own: each query adds its fields to those of others.
      typePolicies: {
        UserQueries: { merge: true },
        UserAuthQueries: { merge: true },
        NativeAppConfiguration: { merge: true },
        UserIdentity: { merge: true },
        GenericPropertyAddress: { merge: true },
        GenericPropertyImagesResponse: { merge: true },
        GenericPropertyCashbackInfo: { merge: true },
      },
    })
  }

  transformDocument(document: DocumentNode) {
    return isNeverCached(document) ? document : super.transformDocument(document)
  }

  protected broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options)
    this.onChange?.()
  }
}
