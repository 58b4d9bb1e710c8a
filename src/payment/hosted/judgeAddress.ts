import { config } from '#/config'

/** What it means that the provider's page goes to an address. */
type AddressMeaning = 'cancelled' | 'returned' | 'opens outside' | 'loads'

/** The first rule that fits wins. Each looks at the whole address, and minds the case. */
export function judgeAddress(address: string, firstAddress: string): AddressMeaning {
  const has = (part: string) => address.includes(part)
  if (has('CANCELLED_BY_CONSUMER')) return 'cancelled'
  if (has(config.WEB_DOMAIN) || has('/checkout/result')) return 'returned'
  if (has('validatecaptcha')) return 'loads'
  if (has('privacy')) return 'opens outside'
  // Only the pages of the payment itself carry its token.
  const leavesPaypal = firstAddress.includes('paypal') && !(has('token') && has('paypal'))
  return leavesPaypal ? 'opens outside' : 'loads'
}
