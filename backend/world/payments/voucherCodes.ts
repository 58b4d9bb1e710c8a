interface VoucherCode {
  /** In euro cents, as the lowest total is. */
  worth: number | { percent: number }
  lowestTotal?: number
  hasExpired?: boolean
  /** Neither with a deal nor with a balance. */
  standsAlone?: boolean
  /** Each customer can use it once. */
  isForOneUse?: boolean
}

const voucherCodes = new Map<string, VoucherCode>([
  ['TRIP10', { worth: { percent: 10 } }],
  ['WELCOME20', { worth: 20_00, isForOneUse: true }],
  ['BIGTRIP', { worth: 250_00, lowestTotal: 2500_00 }],
  ['ALONE15', { worth: { percent: 15 }, standsAlone: true }],
  ['SUMMER19', { worth: 30_00, hasExpired: true }],
  ['FIRSTSTAY', { worth: 15_00, isForOneUse: true }],
  ['ONTHEHOUSE', { worth: { percent: 100 }, isForOneUse: true }],
])

/** What every customer has used before the world began. */
export const codesUsedByAll = ['FIRSTSTAY']

type VoucherWarning =
  | 'ALREADY_USED_VOUCHER_CODE'
  | 'INACTIVE_VOUCHER_CODE'
  | 'INVALID_VOUCHER_CODE'
  | 'MINIMUM_PRICE_NOT_REACHED_FOR_VOUCHER_CODE'
  | 'NOT_COMBINABLE_VOUCHER_CODE'

export type VoucherVerdict = { amount: number } | { warning: VoucherWarning; lowestTotal?: number }

interface Use {
  total: number
  /** Something else lowers the price as well. */
  isCombined: boolean
  usedCodes: ReadonlySet<string>
}

export function judgeVoucherCode(
  code: string,
  { total, isCombined, usedCodes }: Use,
): VoucherVerdict {
  const voucher = voucherCodes.get(code)
  if (!voucher) return { warning: 'INVALID_VOUCHER_CODE' }
  const { worth, lowestTotal = 0 } = voucher
  if (voucher.hasExpired) return { warning: 'INACTIVE_VOUCHER_CODE' }
  if (voucher.isForOneUse && usedCodes.has(code)) return { warning: 'ALREADY_USED_VOUCHER_CODE' }
  if (voucher.standsAlone && isCombined) return { warning: 'NOT_COMBINABLE_VOUCHER_CODE' }
  if (total < lowestTotal) {
    return { warning: 'MINIMUM_PRICE_NOT_REACHED_FOR_VOUCHER_CODE', lowestTotal }
  }
  return { amount: typeof worth === 'number' ? worth : Math.round((total * worth.percent) / 100) }
}
