import { type ApolloClient } from '@apollo/client'
import { isHandledByApp } from '#/api/errorCode'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { reportError } from '#/reporting/reportError'
import {
  GetPaymentStatusQuery,
  type BookingStatus,
  type PaymentStatusResponse,
} from './GetPaymentStatusQuery'
import { noteBooking } from './paidCheckouts'

const pollingPeriod = 2000
const paymentStatusChecksTimeoutLimit = 180_000
/** How often it may ask after the limit for one answer: a phone that has just woken has no network yet. */
const lastQuestions = 5

export interface PaymentStatusHandlers {
  onBookingCreated: (bookingNumber: string) => void
  onBookingCreationFailure: (status: BookingStatus, bookingNumber: string) => void
  /** The e-payment has gone through. Without it the booking status alone counts. */
  onAlternativePaymentSuccessful?: () => void
  /** Without it a payment is followed for as long as it takes. */
  onPaymentStatusChecksTimeoutExceeded?: () => void
}

/**
 * Asks for the state of a payment, at once and then every two seconds, until it has an outcome. At
 * most one handler is called, once. Gives the function that ends the run early.
 */
export function followPayment(
  client: ApolloClient,
  qzPaymentId: PaymentId,
  handlers: PaymentStatusHandlers,
): () => void {
  const { onPaymentStatusChecksTimeoutExceeded: onTimeout } = handlers
  const start = Date.now()
  let hasEnded = false
  let lateQuestions = 0
  const timer = setInterval(() => {
    const isLate = onTimeout && Date.now() - start > paymentStatusChecksTimeoutLimit
    if (!isLate) void ask()
    else if (lateQuestions++ < lastQuestions) void ask(onTimeout)
    else endWith(onTimeout)
  }, pollingPeriod)
  void ask()
  return end

  async function ask(otherwise?: () => void) {
    const outcome = await fetchStatus(client, qzPaymentId).then(
      (status) => (status && outcomeOf(status, handlers)) ?? otherwise,
      (error: Error) => void reportError(error.message, 'PaymentStatus'),
    )
    if (outcome && !hasEnded) endWith(outcome)
  }

  function endWith(outcome: () => void) {
    end()
    outcome()
  }

  function end() {
    hasEnded = true
    clearInterval(timer)
  }
}

export type PaymentEnd = 'booked' | 'failed'
export type PaymentNews = PaymentEnd | 'inProgress' | 'noAnswer'

/**
 * How payments stand that nobody follows any more. A booking that is just being made is given one more
 * period. Rejected when the answer concerns the app as a whole.
 */
export function lookUpPayments<Payment extends { qzPaymentId: PaymentId }>(
  client: ApolloClient,
  payments: Payment[],
) {
  const ask = async ({ qzPaymentId }: Payment) => newsOf(await fetchStatus(client, qzPaymentId))
  const lookUp = async (payment: Payment): Promise<PaymentNews> => {
    const news = await ask(payment)
    if (news !== 'inProgress') return news
    await new Promise((resolve) => setTimeout(resolve, pollingPeriod))
    return ask(payment)
  }
  const tellFailure = (error: Error) => {
    if (isHandledByApp(error)) throw error
    reportError(error.message, 'PaymentStatus')
    return 'noAnswer' as const
  }
  return Promise.all(
    payments.map(async (payment) => ({
      ...payment,
      news: await lookUp(payment).catch(tellFailure),
    })),
  )
}

/** Every status is final but this one, which a payment also has while it waits for its customer. */
function newsOf(status?: PaymentStatusResponse | null): PaymentNews {
  if (!status || status.bookingStatus === 'BOOKING_NUMBER_GENERATED') return 'inProgress'
  return isBooked(status.bookingStatus) ? 'booked' : 'failed'
}

/** A booking that the supplier has not confirmed is paid and stored all the same. */
export function isBooked(status: BookingStatus) {
  return status === 'BOOKING_CREATED' || status === 'BOOKING_ERROR_ZANTOR_STATUS_UNKNOWN'
}

async function fetchStatus(client: ApolloClient, qzPaymentId: PaymentId) {
  const { data } = await client.query({
    query: GetPaymentStatusQuery,
    variables: { qzPaymentId },
    fetchPolicy: 'no-cache',
    // Or a request that hangs would stand for all that follow it.
    context: { askAnew: true },
  })
  const status = data?.user.auth.payment.paymentStatus
  if (status && isBooked(status.bookingStatus)) noteBooking(qzPaymentId)
  return status
}

function outcomeOf(
  { paymentStatus, bookingStatus, bookingNumber }: PaymentStatusResponse,
  handlers: PaymentStatusHandlers,
) {
  const { onAlternativePaymentSuccessful, onBookingCreated, onBookingCreationFailure } = handlers
  if (onAlternativePaymentSuccessful && paymentStatus === 'ALTERNATIVE_PAYMENT_SUCCESSFUL') {
    return onAlternativePaymentSuccessful
  }
  if (bookingStatus === 'BOOKING_NUMBER_GENERATED') return undefined
  return bookingStatus === 'BOOKING_CREATED'
    ? () => onBookingCreated(bookingNumber)
    : () => onBookingCreationFailure(bookingStatus, bookingNumber)
}
