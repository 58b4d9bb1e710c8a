type Listener = (...values: unknown[]) => void

/** Expo's modules, and what they hand out, are built on this class of its native half. */
export class EventEmitter {
  private listeners = new Map<string, Set<Listener>>()

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set()
    this.listeners.set(event, listeners.add(listener))
    return { remove: () => listeners.delete(listener) }
  }

  removeAllListeners(event: string) {
    this.listeners.delete(event)
  }

  emit(event: string, ...values: unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...values)
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}
