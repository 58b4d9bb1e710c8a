import { type BookingInput, type PaymentId } from '#/booking_operations/bookingInput'
import { type BookingProcessResponse } from '#/booking_operations/bookingProcess'
import { type ChangedOfferParams } from '#/booking_operations/changedOfferParams'
import { type BillingDetails, type PaymentIntent } from '#/platform/card/cardTypes'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { type PaymentPlan, type PaymentWay } from './paymentPlan'

/** What stood on the screen at the press. Every later step pays this, whatever changes meanwhile. */
export interface Order {
  plan: PaymentPlan
  input: BookingInput
  /** An e-voucher or cashback is spent. Points and Direvodiz need no PIN. */
  needsPin: boolean
  billingDetails: BillingDetails
}

interface EPayment {
  order: Order
  qzPaymentId: PaymentId
}

interface CardPayment {
  qzPaymentId: PaymentId
  sessionId: string
  stripePaymentId: string
}

/** How far a press of the complete button has come. */
export type Completion =
  | { kind: 'idle' }
  | { kind: 'creatingCheckout'; order: Order; way: PaymentWay }
  | { kind: 'awaitingPin'; ePayment: EPayment }
  | { kind: 'awaitingEPayment'; ePayment: EPayment }
  | { kind: 'confirmingCard'; card: CardPayment }
  /** The card may have been charged: nothing else is paid before that is known. */
  | { kind: 'cardInDoubt'; card: CardPayment; isAsking: boolean }
  | { kind: 'handedOver' }
  | { kind: 'offerUpdated'; changes?: ChangedOfferParams | null }
  | { kind: 'offerNotAvailable' }
  | { kind: 'paymentRejected' }
  | { kind: 'priceCovered' }

/** The answers of the five checkouts in one form. */
export interface CheckoutAnswer {
  bookingResponse: BookingProcessResponse | null
  updatedOffer?: PricedZantorOffer | null
  changedOfferParams?: ChangedOfferParams | null
  qzPaymentId?: PaymentId | null
  redirectUrl?: string | null
  sessionId?: string | null
  stripePaymentId?: string | null
}

export type CompletionEvent =
  | { type: 'pressed'; order: Order }
  | { type: 'checkoutAnswered'; answer?: CheckoutAnswer }
  | { type: 'pinAccepted'; ePayment: EPayment }
  | { type: 'ePaymentEnded'; isPaid: boolean }
  | { type: 'cardAnswered'; intent: PaymentIntent }
  /** The request that is awaited has brought no answer. */
  | { type: 'failed'; message: string }
  | { type: 'askedAgain' }
  /** A dialog was closed, or the next screen has had the time to open. */
  | { type: 'released' }

/** What a step asks of the world around it. */
export type Task =
  | { task: 'createCheckout'; way: PaymentWay; input: BookingInput }
  | { task: 'confirmCard'; sessionId: string; billingDetails: BillingDetails }
  | { task: 'lookUpCard'; sessionId: string }
  | { task: 'navigateToHostedPayment'; qzPaymentId: PaymentId; redirectUrl: string }
  | { task: 'handleApiError'; message: string }
  | { task: 'report'; message: string }
  | ScreenTask

export type ScreenTask =
  | { task: 'updateOffer'; offer: PricedZantorOffer }
  | { task: 'setInvalidCreditCardData' }
  | { task: 'reloadBalances' }
  | { task: 'dropBalances' }
  | { task: 'recalculate' }
  /** The amount is no longer the one at which the button was pressed. */
  | { task: 'showPrice' }
  | { task: 'refreshSearch' }
  | { task: 'returnToHotel' }

type Step = [Completion, ...Task[]]

export const idle: Completion = { kind: 'idle' }

/** The next state, and what is to be done for it. An event that is not awaited changes nothing. */
export function advance(state: Completion, event: CompletionEvent): Step {
  switch (state.kind) {
    case 'idle':
      if (event.type === 'pressed') return createCheckout(event.order, event.order.plan[0])
      // The PIN was already on its way when its dialog was cancelled, and has paid the whole booking.
      if (event.type === 'pinAccepted' && !event.ePayment.order.plan[1]) {
        return handOver(event.ePayment.qzPaymentId)
      }
      break
    case 'creatingCheckout':
      if (event.type === 'checkoutAnswered') return readAnswer(state.order, state.way, event.answer)
      if (event.type === 'failed') return fail(event.message)
      break
    case 'awaitingPin':
      if (event.type === 'pinAccepted' && event.ePayment === state.ePayment) {
        return afterPin(state.ePayment)
      }
      if (event.type === 'released') return [idle]
      break
    case 'awaitingEPayment': {
      const { order, qzPaymentId } = state.ePayment
      if (event.type === 'failed') return fail(event.message)
      if (event.type !== 'ePaymentEnded') break
      return event.isPaid && order.plan[1]
        ? createCheckout(order, order.plan[1], qzPaymentId)
        : [{ kind: 'paymentRejected' }]
    }
    case 'confirmingCard':
    case 'cardInDoubt':
      return followCard(state, event)
    default:
      if (event.type === 'released') return [idle, ...afterRelease[state.kind]]
  }
  return [state]
}

const afterRelease = {
  handedOver: [],
  offerUpdated: [{ task: 'refreshSearch' }, { task: 'showPrice' }],
  offerNotAvailable: [{ task: 'refreshSearch' }, { task: 'returnToHotel' }],
  paymentRejected: [{ task: 'dropBalances' }, { task: 'showPrice' }],
  priceCovered: [{ task: 'recalculate' }, { task: 'showPrice' }],
} satisfies Record<string, Task[]>

function createCheckout(order: Order, way: PaymentWay, qzPaymentId?: PaymentId): Step {
  const input = { ...order.input, data: { ...order.input.data, qzPaymentId } }
  return [
    { kind: 'creatingCheckout', order, way },
    { task: 'createCheckout', way, input },
  ]
}

/** The names under which the ways are reported. */
const reportNames: Record<PaymentWay, string> = {
  bankTransfer: 'proceedToDirectCheckout',
  paypal: 'proceedToPaypalCheckout',
  card: 'completeStripeBooking',
  ePayment: 'completeKelmoraPspBooking',
  hostedPage: 'proceedToHostedCheckout',
}

function readAnswer(order: Order, way: PaymentWay, answer?: CheckoutAnswer): Step {
  const name = reportNames[way]
  if (!answer) return fail(`${name} - empty data`)
  if (!answer.bookingResponse) return fail(`${name} - empty bookingResponse`)

  const { status, message } = answer.bookingResponse
  const reloadBalances: Task[] = way === 'ePayment' ? [{ task: 'reloadBalances' }] : []
  switch (status) {
    case 'OK':
      return beginPayment(order, way, answer) ?? fail(message)
    case 'UPDATED_OFFER_AVAILABLE':
      if (way === 'bankTransfer') return fail(status)
      if (!answer.updatedOffer) return fail(`${name} - ${status} - empty updatedOffer`)
      return [
        { kind: 'offerUpdated', changes: answer.changedOfferParams },
        { task: 'updateOffer', offer: answer.updatedOffer },
      ]
    case 'OFFER_NOT_AVAILABLE':
      return [{ kind: 'offerNotAvailable' }]
    case 'CASHBACK_AUTH_NEEDED':
    case 'KELMORAPSP_PAYMENT_REJECTED':
      return [{ kind: 'paymentRejected' }, ...reloadBalances]
    case 'FULLY_COVERED_BY_KELMORAPSP':
      return [{ kind: 'priceCovered' }]
    case 'UNEXPECTED_ERROR':
      return [...fail(status), ...reloadBalances]
    case 'QZ_PAYMENT_ID_ALREADY_IN_USE':
      return fail(status)
  }
}

/** Nothing when the answer lacks what its way needs. */
function beginPayment(order: Order, way: PaymentWay, answer: CheckoutAnswer): Step | undefined {
  const { qzPaymentId, redirectUrl, sessionId, stripePaymentId } = answer
  if (qzPaymentId == null) return undefined
  switch (way) {
    case 'bankTransfer':
      return handOver(qzPaymentId)
    case 'paypal':
    case 'hostedPage':
      return redirectUrl ? handOver(qzPaymentId, redirectUrl) : undefined
    case 'card':
      if (!sessionId || !stripePaymentId) return undefined
      return [
        { kind: 'confirmingCard', card: { qzPaymentId, sessionId, stripePaymentId } },
        { task: 'confirmCard', sessionId, billingDetails: order.billingDetails },
      ]
    case 'ePayment': {
      const ePayment = { order, qzPaymentId }
      return order.needsPin ? [{ kind: 'awaitingPin', ePayment }] : afterPin(ePayment)
    }
  }
}

function afterPin(ePayment: EPayment): Step {
  return ePayment.order.plan[1]
    ? [{ kind: 'awaitingEPayment', ePayment }]
    : handOver(ePayment.qzPaymentId)
}

const acceptedCardStatuses = ['Processing', 'RequiresCapture', 'Succeeded']

function followCard(state: Completion & { card: CardPayment }, event: CompletionEvent): Step {
  const { card } = state
  switch (event.type) {
    case 'cardAnswered': {
      const { id, status } = event.intent
      return id === card.stripePaymentId && acceptedCardStatuses.includes(status)
        ? handOver(card.qzPaymentId)
        : [idle, { task: 'setInvalidCreditCardData' }]
    }
    case 'failed':
      return [
        { kind: 'cardInDoubt', card, isAsking: false },
        { task: 'report', message: `${reportNames.card} - ${event.message}` },
      ]
    case 'askedAgain':
      if (state.kind !== 'cardInDoubt' || state.isAsking) return [state]
      return [
        { ...state, isAsking: true },
        { task: 'lookUpCard', sessionId: card.sessionId },
      ]
    default:
      return [state]
  }
}

function handOver(qzPaymentId: PaymentId, redirectUrl = ''): Step {
  return [{ kind: 'handedOver' }, { task: 'navigateToHostedPayment', qzPaymentId, redirectUrl }]
}

function fail(message: string): Step {
  return [idle, { task: 'handleApiError', message }]
}
