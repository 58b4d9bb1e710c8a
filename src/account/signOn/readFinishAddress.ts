import { config } from '#/config'

const finishMarker = 'finish-cashback-registration?code='

/**
 * The end of the sign-on, with its code exactly as it stands there; it can be empty. Any page can
 * lead to an address with the marker, so only those of our own site count.
 */
export function readFinishAddress(address: string): { code: string } | undefined {
  const start = address.indexOf(finishMarker)
  if (start < 0 || !URL.canParse(address)) return
  if (new URL(address).origin !== new URL(config.SIGN_ON_RETURN_URL).origin) return
  const [code = ''] = address.slice(start + finishMarker.length).split('&')
  return { code }
}
