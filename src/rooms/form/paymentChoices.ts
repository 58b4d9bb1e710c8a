import type { graphql } from '#/api/graphql'

/** What is chosen at the payment. What of it counts depends on what is offered then. */
export interface PaymentChoices {
  /** Absent until one is pressed. */
  method?: PaymentMethod
  /** Absent until a deal is offered that the person can afford. It is then chosen at first. */
  wantsDeal?: boolean
  /** Absent until a deposit can be paid. It is then chosen at first. */
  payDepositOnly?: boolean
  /** As it stands in its field. */
  voucherCode: { text: string; isApplied: boolean }
  appliedBalances: readonly EPaymentBalance[]
}

export const firstPaymentChoices: PaymentChoices = {
  voucherCode: { text: '', isApplied: false },
  appliedBalances: [],
}

/**
 * What a person chooses with a button. The e-payment ("KELMORA_PSP") is no such method, as it spends
 * balances, and the provider's hosted page takes what has no way of its own.
 */
export type PaymentMethod = Exclude<
  ReturnType<typeof graphql.scalar<'PaymentFlow'>>,
  'KELMORA_PSP' | 'INGENICO_HOSTED_CHECKOUT' | 'INGENICO_PAYMENT'
>

/** A balance that is spent as a whole, and only with a PIN. */
export type EPaymentBalance = 'qrbVoucher' | 'qrbVoucherMarketer' | 'qrbSaldo'
