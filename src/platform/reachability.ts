/** Whether anything answers at the address in time, whatever the answer says. */
export async function isReachable(address: string, timeoutInMs: number): Promise<boolean> {
  const request = new AbortController()
  const timer = setTimeout(() => request.abort(), timeoutInMs)
  try {
    // "no-cors": a browser hides the answer of a foreign site, but still tells that there is one.
    // Phones ignore `cache`, but no cache knows a new address.
    await fetch(`${address}${address.includes('?') ? '&' : '?'}at=${Date.now()}`, {
      method: 'HEAD',
      mode: 'no-cors',
      cache: 'no-store',
      credentials: 'omit',
      signal: request.signal,
    })
    return true
  } catch {
    return false
  } finally {
    clearTimeout(timer)
  }
}
