import * as SecureStore from 'expo-secure-store'
import { patiently } from './patiently'

/**
 * Background work may read a secret while the phone is locked; a refused read would look like a
 * missing one. Secrets stay on this device: no backup takes them along.
 */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** Secrets that the device keeps encrypted. Keys are made of letters, digits, ".", "-" and "_". */
export const secureStore = {
  get: (key: string) => patiently(() => SecureStore.getItemAsync(key, options)),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value, options),
  remove: (key: string) => SecureStore.deleteItemAsync(key, options),
}
