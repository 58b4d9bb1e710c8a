/** Keeps these entries apart from those of the key-value store, which is browser storage too. */
const prefix = 'secure.'

/** Browsers offer no encrypted store; their storage is at least closed to other web sites. */
export const secureStore = {
  get: async (key: string) => localStorage.getItem(prefix + key),
  set: async (key: string, value: string) => localStorage.setItem(prefix + key, value),
  remove: async (key: string) => localStorage.removeItem(prefix + key),
}
