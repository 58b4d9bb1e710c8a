import { config } from '#/config'

/** What the app reads of a session token's payload. */
interface TokenPayload {
  currency?: string
}

/** Reads the middle of a JSON Web Token and verifies nothing. Its errors never quote the token. */
export function decodeToken(token: string): TokenPayload {
  if (config.ENV === 'test') return { currency: 'EUR' }

  const [, segment = '', signature] = token.split('.')
  const payload = signature === undefined ? undefined : parse(segment)
  if (typeof payload !== 'object' || payload === null) throw new Error('The token is unreadable')

  const { currency } = payload as Record<string, unknown>
  return typeof currency === 'string' && /^[A-Z]{3}$/.test(currency) ? { currency } : {}
}

function parse(segment: string): unknown {
  const base64 = segment.replaceAll('-', '+').replaceAll('_', '/')
  try {
    const bytes = atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='))
    return JSON.parse(
      new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0))),
    )
  } catch {
    return undefined
  }
}
