import { makeVar } from '@apollo/client'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { reportError } from '#/reporting/reportError'
import { type PaymentNews } from '../status/followPayment'

/** A payment that may have become a booking without its customer having been told. */
export interface UnsettledPayment {
  qzPaymentId: PaymentId
  /** It needs nothing more from the person: while it is in progress, it may still be booked. */
  isHandedIn?: boolean
  /** What the person has been told of it, so that it does not stand in the way of all later ones. */
  told?: PaymentNews
}

/**
 * Those of each account, by its e-mail address, the oldest first. They outlive their screen, their
 * session and the run of the app, as the backend does not know a second order for the same stay from a
 * first.
 */
export const unsettledPayments = makeVar<Record<string, UnsettledPayment[]>>({})

const key = 'unsettledPayments'
const reportFailure = (error: unknown) => reportError(String(error), 'unsettledPayment')

/** Brings back what earlier runs of the app have left. */
export async function restoreUnsettledPayments() {
  try {
    const kept: Record<string, UnsettledPayment[] | PaymentId> = JSON.parse(
      (await keyValueStore.get(key)) ?? '{}',
    )
    // Older versions kept the id of one payment for each account.
    const restored = Object.entries(kept).map(([account, payments]) => [
      account,
      Array.isArray(payments) ? payments : [{ qzPaymentId: payments }],
    ])
    unsettledPayments({ ...Object.fromEntries(restored), ...unsettledPayments() })
  } catch (error) {
    reportFailure(error)
  }
}

export function keepPayment(account: string, qzPaymentId: PaymentId) {
  const payments = unsettledPayments()[account] ?? []
  if (payments.some((kept) => kept.qzPaymentId === qzPaymentId)) return
  store({ ...unsettledPayments(), [account]: [...payments, { qzPaymentId }] })
}

/** Changes what is known of a payment, if it is kept. */
export function notePayment(qzPaymentId: PaymentId, news: Partial<UnsettledPayment>) {
  change((payments) =>
    payments.map((kept) => (kept.qzPaymentId === qzPaymentId ? { ...kept, ...news } : kept)),
  )
}

/** It is known how it has ended. */
export function settlePayment(qzPaymentId: PaymentId) {
  change((payments) => payments.filter((kept) => kept.qzPaymentId !== qzPaymentId))
}

/** No two accounts share an id. */
function change(edit: (payments: UnsettledPayment[]) => UnsettledPayment[]) {
  const entries = Object.entries(unsettledPayments())
  store(Object.fromEntries(entries.map(([account, payments]) => [account, edit(payments)])))
}

function store(payments: Record<string, UnsettledPayment[]>) {
  unsettledPayments(payments)
  keyValueStore.set(key, JSON.stringify(payments)).catch(reportFailure)
}
