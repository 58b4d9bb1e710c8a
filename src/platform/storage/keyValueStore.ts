import AsyncStorage from '@react-native-async-storage/async-storage'
import { patiently } from './patiently'

/** Texts that the device keeps for this app, readable by anyone who can read its files. */
export const keyValueStore = {
  get: (key: string) => patiently(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
  getAllKeys: () => patiently(() => AsyncStorage.getAllKeys()),
  /** Pairs of key and value; the value is null where nothing is stored. */
  getMany: (keys: readonly string[]) => patiently(() => AsyncStorage.multiGet(keys)),
  removeMany: (keys: readonly string[]) => AsyncStorage.multiRemove(keys),
}
