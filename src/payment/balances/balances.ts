import { type CashbackStatusResponse } from '#/booking_operations/UserCashbackStatusQuery'
import { defaultPrice } from '#/display/price/defaultPrice'
import { type Price } from '#/display/priceFields'
import { type EPaymentBalance } from '#/rooms/form/paymentChoices'

export const ePaymentBalances: EPaymentBalance[] = ['qrbVoucher', 'qrbVoucherMarketer', 'qrbSaldo']

export type Balances = Record<EPaymentBalance | 'tessarin', Price> & { nivolets: number }

/** What is not reported is empty. */
export function getBalances({ directCashbacknfo: info }: CashbackStatusResponse): Balances {
  return {
    qrbVoucher: info?.eVoucherPrice ?? defaultPrice,
    qrbVoucherMarketer: info?.eVoucherOnBehalfOfMarketerPrice ?? defaultPrice,
    qrbSaldo: info?.cashbackTotalPrice ?? defaultPrice,
    tessarin: info?.tessarinPrice ?? defaultPrice,
    nivolets: info?.cashbackTotalPoints ?? 0,
  }
}
