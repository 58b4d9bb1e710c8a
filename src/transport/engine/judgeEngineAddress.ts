import { config } from '#/config'

/** What it means that the booking engine goes to an address. */
interface AddressMeaning {
  /** Whether it is a page of the checkout, which nobody should leave by mistake. */
  askBeforeLeave: boolean
  /** What hides a page on which the engine is still working. */
  cover?: Cover
  ending?: Ending
}

export type Cover = 'placeholder' | 'spinner'

export type Ending = { kind: 'booked'; reference?: string } | { kind: 'noOffers' | 'failed' }

/** Each rule looks at the whole address. */
export function judgeEngineAddress(address: string): AddressMeaning {
  const has = (part: string) => address.includes(part)
  const cover = has('/flight/') ? 'placeholder' : 'spinner'
  return {
    askBeforeLeave: !has('/home') && !has('/flight/') && !has('/ticket/'),
    cover: has('/home?') ? cover : undefined,
    ending: endingAt(address),
  }
}

function endingAt(address: string): Ending | undefined {
  // The confirmation can lie on our own web site.
  if (address.includes('qw/booking-confirmation')) {
    return { kind: 'booked', reference: /qw\/booking-confirmation\/([^&]+)/.exec(address)?.[1] }
  }
  if (!isOwnWebSite(address)) return undefined
  return { kind: address.includes('reason=no_search_result') ? 'noOffers' : 'failed' }
}

function isOwnWebSite(address: string) {
  const host = config.LINK_HOST.replace(/^www\./, '')
  return address.includes(`https://${host}`) || address.includes(`https://www.${host}`)
}
