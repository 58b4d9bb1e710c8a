import { type PaymentId } from '#/booking_operations/bookingInput'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { reportError } from '#/reporting/reportError'
import { accountCheckingOut } from '#/rooms/form/updateCheckoutFormFields'

/**
 * For each account, the payment that may have gone through without its customer having been told. It
 * outlives its screen, its session and the run of the app, as the backend does not know a second order
 * for the same stay from a first.
 */
let unsettled: Record<string, PaymentId | undefined> = {}

const key = 'unsettledPayments'
const reportFailure = (error: unknown) => reportError(String(error), 'unsettledPayment')

/** Brings back what earlier runs of the app have left. */
export async function restoreUnsettledPayments() {
  try {
    unsettled = { ...JSON.parse((await keyValueStore.get(key)) ?? '{}'), ...unsettled }
  } catch (error) {
    reportFailure(error)
  }
}

/** Without an id nothing is in doubt any more. */
export function setUnsettledPayment(qzPaymentId: PaymentId | undefined) {
  unsettled = { ...unsettled, [accountCheckingOut()]: qzPaymentId }
  keyValueStore.set(key, JSON.stringify(unsettled)).catch(reportFailure)
}

/** That of the account which is checking out. */
export function getUnsettledPayment() {
  return unsettled[accountCheckingOut()]
}

/** Its customer has been told how it ended. */
export function settlePayment(qzPaymentId: PaymentId) {
  if (getUnsettledPayment() === qzPaymentId) setUnsettledPayment(undefined)
}
