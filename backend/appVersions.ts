/** Older apps are refused whatever they ask for. */
const oldestAnswered = [0, 5]
const oldestUsable = [0, 9]
const newest = [1, 0]

export function isAnswered(version: string): boolean {
  const parts = partsOf(version)
  return !parts || !isOlder(parts, oldestAnswered)
}

/** Nothing for a text that is no version. */
export function statusOfVersion(
  version: string,
): 'OK' | 'SHOULD_UPDATE' | 'MUST_UPDATE' | undefined {
  const parts = partsOf(version)
  if (!parts) return undefined
  if (isOlder(parts, oldestUsable)) return 'MUST_UPDATE'
  return isOlder(parts, newest) ? 'SHOULD_UPDATE' : 'OK'
}

function partsOf(version: string) {
  return /^\d+(\.\d+)*$/.test(version) ? version.split('.').map(Number) : undefined
}

function isOlder(parts: number[], limit: number[]) {
  const [major = 0, minor = 0] = parts
  const [limitMajor = 0, limitMinor = 0] = limit
  return major < limitMajor || (major === limitMajor && minor < limitMinor)
}
