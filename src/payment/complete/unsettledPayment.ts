import { makeVar } from '@apollo/client'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { onceRead } from '#/platform/appState'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { patiently } from '#/platform/storage/patiently'
import { reportError } from '#/reporting/reportError'
import { type PaymentNews } from '../status/followPayment'

/** A payment that may have become a booking without its customer having been told. */
export interface UnsettledPayment {
  qzPaymentId: PaymentId
  /** It needs nothing more from the person: while it is in progress, it may still be booked. */
  isHandedIn?: boolean
  /** PINs that were sent for it and not refused. */
  openPins?: number
  /** Its page or PIN dialog has gone with an earlier run of the app. */
  isOfFormerRun?: boolean
  /** Its confirmation is open, and has not told of it yet. */
  isOnConfirmation?: boolean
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
let isWithheld = false

/** The device has refused to tell what it keeps, so the account may have paid before. */
export const arePaymentsWithheld = () => isWithheld

/** Brings back what earlier runs of the app have left. */
export async function restoreUnsettledPayments() {
  try {
    const text = await keyValueStore.get(key).catch((error: unknown) => {
      isWithheld = true
      throw error
    })
    isWithheld = false
    if (!text) return
    const kept: Record<string, unknown> = JSON.parse(text)
    const restored = Object.entries(kept).map(([account, payments]) => {
      const present = unsettledPayments()[account] ?? []
      const isPresent = ({ qzPaymentId }: UnsettledPayment) =>
        present.some((payment) => payment.qzPaymentId === qzPaymentId)
      const former = [payments].flat().flatMap(readPayment)
      return [account, [...former.filter((payment) => !isPresent(payment)), ...present]]
    })
    store({ ...unsettledPayments(), ...Object.fromEntries(restored) })
  } catch (error) {
    reportFailure(error)
  }
}

/** A damaged entry costs only itself. Older versions kept the id of one payment for each account. */
function readPayment(entry: unknown): UnsettledPayment | [] {
  const payment = isId(entry) ? { qzPaymentId: entry } : (entry as UnsettledPayment | null)
  if (!isId(payment?.qzPaymentId)) return []
  return { ...payment, isOfFormerRun: true, isOnConfirmation: undefined }
}

/** As the backend has sent it. */
const isId = (value: unknown): value is PaymentId => ['number', 'string'].includes(typeof value)

export function keepPayment(account: string, qzPaymentId: PaymentId) {
  const payments = unsettledPayments()[account] ?? []
  if (payments.some((kept) => kept.qzPaymentId === qzPaymentId)) return
  store({ ...unsettledPayments(), [account]: [...payments, { qzPaymentId }] })
}

/** Changes what is known of a payment, if it is kept. */
export function notePayment(qzPaymentId: PaymentId, news: Partial<UnsettledPayment>) {
  edit(qzPaymentId, (kept) => ({ ...kept, ...news }))
}

/**
 * The right PIN pays, also when its answer is lost, and the refusal of a later one says nothing of that.
 */
export function notePin(qzPaymentId: PaymentId, event: 'sent' | 'refused') {
  edit(qzPaymentId, (kept) => {
    const openPins = (kept.openPins ?? 0) + (event === 'sent' ? 1 : -1)
    return { ...kept, openPins, isHandedIn: openPins > 0 }
  })
}

/** It is known how it has ended. */
export function settlePayment(qzPaymentId: PaymentId) {
  edit(qzPaymentId, () => [])
}

/**
 * Its confirmation tells of the booking. The device forgets the payment once that can have been read: if
 * the system ends the app before, the next start tells of it.
 */
export function settleOnceRead(qzPaymentId: PaymentId) {
  edit(
    qzPaymentId,
    () => [],
    () => onceRead(saveNow),
  )
}

/** No two accounts share an id. */
function edit(
  qzPaymentId: PaymentId,
  change: (payment: UnsettledPayment) => UnsettledPayment | [],
  save = saveNow,
) {
  const entries = Object.entries(unsettledPayments()).map(([account, payments]) => [
    account,
    payments.flatMap((kept) => (kept.qzPaymentId === qzPaymentId ? change(kept) : kept)),
  ])
  store(Object.fromEntries(entries), save)
}

/** Nothing stays of an account that has none. */
function store(payments: Record<string, UnsettledPayment[]>, save = saveNow) {
  const kept = Object.fromEntries(Object.entries(payments).filter(([, { length }]) => length > 0))
  unsettledPayments(kept)
  save()
}

function saveNow() {
  patiently(write).catch(reportFailure)
}

async function write() {
  if (isWithheld) await restoreUnsettledPayments()
  if (isWithheld) throw new Error('Earlier payments would be written over')
  await keyValueStore.set(key, JSON.stringify(unsettledPayments()))
}
