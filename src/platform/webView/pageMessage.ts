/**
 * What a page in a browser's frame says: that it is at an address, sends a form from it, or wants to go on
 * to one.
 */
interface PageMessage {
  kind: 'arrived' | 'sending' | 'leaving'
  address: string
}

/**
 * Any window can send a message. It counts only when it comes from the frame's page, and a page
 * speaks only of addresses of its own origin.
 */
export function readPageMessage(
  { source, origin, data }: { source: unknown; origin: string; data: unknown },
  page: object,
): PageMessage | undefined {
  if (source !== page || typeof data !== 'object' || data === null) return
  const { kind, address } = data as Record<string, unknown>
  if (kind !== 'arrived' && kind !== 'sending' && kind !== 'leaving') return
  if (typeof address !== 'string' || !/^https?:/.test(address) || !URL.canParse(address)) return
  return new URL(address).origin === origin ? { kind, address } : undefined
}
