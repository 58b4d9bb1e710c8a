import { keyValueStore } from '#/platform/storage/keyValueStore'

/**
 * The entries of the device's store whose keys contain a given text, held in memory: reads are
 * answered at once, changes go through to the device.
 */
export class StorageMirror {
  private entries = new Map<string, string>()
  /** Whether it is known what the device holds. */
  isRead = false

  static async open(text: string): Promise<StorageMirror> {
    const mirror = new StorageMirror(text)
    for (const [key, value] of await keyValueStore.getMany(await mirror.findStoredKeys())) {
      if (value) mirror.entries.set(key, value)
    }
    mirror.isRead = true
    return mirror
  }

  /** Holds nothing of what the device has, for when that cannot be read. */
  constructor(private text: string) {}

  getItem(key: string): string | undefined {
    return this.entries.get(key)
  }

  getKeys(): string[] {
    return [...this.entries.keys()]
  }

  /** Whether the device holds the same: in a browser other tabs write to it too. */
  async isStored(key: string) {
    return (await keyValueStore.get(key)) === (this.entries.get(key) ?? null)
  }

  async setItem(key: string, value: string) {
    this.entries.set(key, value)
    await keyValueStore.set(key, value)
  }

  async removeItem(key: string) {
    this.entries.delete(key)
    await keyValueStore.remove(key)
  }

  /** Removes the device's entries too that were never seen here, and nothing else that it keeps. */
  async clear() {
    this.entries.clear()
    await keyValueStore.removeMany(await this.findStoredKeys())
  }

  private async findStoredKeys() {
    return (await keyValueStore.getAllKeys()).filter((key) => key.includes(this.text))
  }
}
