/** Takes every order, and does nothing but what it `can`. */
export function obedient(can: Record<string, unknown> = {}, ignore = (): unknown => undefined) {
  return new Proxy(can, {
    has: () => true,
    // Whoever awaits it looks for a "then".
    get: (_, name) =>
      typeof name === 'symbol' || name === 'then' ? undefined : (can[name] ?? ignore),
  })
}
