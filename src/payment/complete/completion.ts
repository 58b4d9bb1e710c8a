import { type BookingInput, type PaymentId } from '#/booking_operations/bookingInput'
import { type BookingProcessResponse } from '#/booking_operations/bookingProcess'
import { type ChangedOfferParams } from '#/booking_operations/changedOfferParams'
import { type BillingDetails, type PaymentIntent } from '#/platform/card/cardTypes'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { type PaymentEnd, type PaymentNews } from '../status/followPayment'
import { type PaymentPlan, type PaymentWay } from './paymentPlan'
import { type UnsettledPayment } from './unsettledPayment'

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

/** It may have gone through, so nothing else is paid before it was asked after. */
export interface FormerPayment extends UnsettledPayment {
  /** Its page or PIN dialog was opened from this very screen, so it pays the stay that is on view. */
  isOfThisCheckout?: boolean
}

interface CheckedPayment extends FormerPayment {
  news: PaymentNews
}

/** How far a press of the complete button has come. */
export type Completion =
  | { kind: 'idle' }
  | { kind: 'checkingPayments'; order: Order }
  | { kind: 'bookedEarlier' }
  /** A former payment needs nothing more from the person, and is not booked yet. */
  | { kind: 'bookingInProgress' }
  | { kind: 'creatingCheckout'; order: Order; way: PaymentWay }
  | { kind: 'awaitingPin'; ePayment: EPayment }
  | { kind: 'awaitingEPayment'; ePayment: EPayment }
  | { kind: 'confirmingCard'; card: CardPayment }
  /** The card may have been charged: nothing else is paid before that is known. */
  | { kind: 'cardInDoubt'; card: CardPayment; isAsking: boolean }
  /** An order that may have booked got no answer, or the question after a former payment. */
  | { kind: 'bookingInDoubt' }
  | { kind: 'handedOver'; qzPaymentId: PaymentId }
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
  /** The former payment that is followed while nothing else happens. */
  | { type: 'paymentEnded'; payment: FormerPayment; end: PaymentEnd }
  | { type: 'paymentsChecked'; payments: CheckedPayment[] }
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
  | { task: 'lookUpPayments'; payments: FormerPayment[] }
  | { task: 'notePayment'; qzPaymentId: PaymentId; news: Partial<UnsettledPayment> }
  | { task: 'settlePayment'; qzPaymentId: PaymentId }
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
  | { task: 'outdatePricedRooms' }
  | { task: 'returnToHotel' }

type Step = [Completion, ...Task[]]

export const idle: Completion = { kind: 'idle' }

/** The payment that may become a booking from now on. It is kept until it is settled. */
export function unsettledPaymentOf(state: Completion): PaymentId | undefined {
  switch (state.kind) {
    case 'awaitingPin':
      // A PIN that is on its way, or whose answer was lost, may have paid the whole booking.
      return state.ePayment.order.plan[1] ? undefined : state.ePayment.qzPaymentId
    case 'confirmingCard':
    case 'cardInDoubt':
      return state.card.qzPaymentId
    case 'handedOver':
      return state.qzPaymentId
  }
}

/**
 * The next state, and what is to be done for it. An event that is not awaited changes nothing. A press
 * first asks after the former payments of the account.
 */
export function advance(
  state: Completion,
  event: CompletionEvent,
  formerPayments: FormerPayment[] = [],
): Step {
  switch (state.kind) {
    case 'idle':
      if (event.type === 'pressed') {
        return formerPayments.length === 0
          ? createCheckout(event.order, event.order.plan[0])
          : [
              { kind: 'checkingPayments', order: event.order },
              { task: 'lookUpPayments', payments: formerPayments },
            ]
      }
      if (event.type !== 'paymentEnded') break
      return event.end === 'booked'
        ? tellOfBookings([event.payment])
        : [state, settle(event.payment)]
    case 'checkingPayments':
      if (event.type === 'paymentsChecked') return afterCheck(state.order, event.payments)
      break
    case 'creatingCheckout':
      if (event.type === 'checkoutAnswered') return readAnswer(state.order, state.way, event.answer)
      if (event.type === 'failed') return withoutAnswer(state.order, state.way, event.message)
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
    case 'handedOver':
      if (event.type === 'released') return [idle]
      break
    default:
      if (event.type === 'released') return [idle, ...afterRelease[state.kind]]
  }
  return [state]
}

const afterRelease = {
  bookedEarlier: [],
  bookingInProgress: [],
  bookingInDoubt: [],
  offerUpdated: [{ task: 'outdatePricedRooms' }, { task: 'showPrice' }],
  offerNotAvailable: [{ task: 'outdatePricedRooms' }, { task: 'returnToHotel' }],
  paymentRejected: [{ task: 'dropBalances' }, { task: 'showPrice' }],
  priceCovered: [{ task: 'recalculate' }, { task: 'showPrice' }],
} satisfies Record<string, Task[]>

/**
 * Only its end settles a payment that needs nothing more from the person. Until then the person is told
 * once how it stands, and the next press pays: nothing stands in the way of all later payments.
 */
function afterCheck(order: Order, payments: CheckedPayment[]): Step {
  const booked = payments.filter(({ news }) => news === 'booked')
  if (booked.length > 0) return tellOfBookings(booked)

  // A page that was left reads like one in progress as long as nobody has paid there.
  const isOver = ({ news, isHandedIn }: CheckedPayment) =>
    news === 'failed' || (news === 'inProgress' && !isHandedIn)
  const untold = payments.filter(
    (payment) => !isOver(payment) && payment.told !== payment.news && payment.told !== 'inProgress',
  )
  const [next, ...tasks] =
    untold.length === 0
      ? createCheckout(order, order.plan[0])
      : [untold.some(({ news }) => news === 'inProgress') ? bookingInProgress : bookingInDoubt]
  return [
    next,
    ...payments.filter(isOver).map(settle),
    ...untold.map((payment) => note(payment, { told: payment.news })),
    ...tasks,
  ]
}

const bookingInProgress: Completion = { kind: 'bookingInProgress' }
const bookingInDoubt: Completion = { kind: 'bookingInDoubt' }

function tellOfBookings(payments: FormerPayment[]): Step {
  const own = payments.find(({ isOfThisCheckout }) => isOfThisCheckout)
  // The next screen settles it, with the confirmation.
  if (own) return handOver(own.qzPaymentId)
  return [{ kind: 'bookedEarlier' }, ...payments.map(settle)]
}

const settle = ({ qzPaymentId }: { qzPaymentId: PaymentId }): Task => ({
  task: 'settlePayment',
  qzPaymentId,
})

const note = (
  { qzPaymentId }: { qzPaymentId: PaymentId },
  news: Partial<UnsettledPayment>,
): Task => ({ task: 'notePayment', qzPaymentId, news })

function createCheckout(order: Order, way: PaymentWay, qzPaymentId?: PaymentId): Step {
  const input = { ...order.input, data: { ...order.input.data, qzPaymentId } }
  return [
    { kind: 'creatingCheckout', order, way },
    { task: 'createCheckout', way, input },
  ]
}

/** The name under which a way is reported, and what its checkout leads to. */
const ways: Record<
  PaymentWay,
  { reportName: string; next: 'booking' | 'page' | 'cardCheck' | 'pin' }
> = {
  DIRECT_PAYMENT: { reportName: 'proceedToDirectCheckout', next: 'booking' },
  PAYPAL: { reportName: 'proceedToPaypalCheckout', next: 'page' },
  STRIPE: { reportName: 'completeStripeBooking', next: 'cardCheck' },
  KELMORA_PSP: { reportName: 'completeKelmoraPspBooking', next: 'pin' },
  INGENICO: { reportName: 'proceedToHostedCheckout', next: 'page' },
}

function readAnswer(order: Order, way: PaymentWay, answer?: CheckoutAnswer): Step {
  const { reportName: name, next } = ways[way]
  if (!answer) return withoutAnswer(order, way, `${name} - empty data`)
  if (!answer.bookingResponse) return withoutAnswer(order, way, `${name} - empty bookingResponse`)

  const { status, message } = answer.bookingResponse
  const reloadBalances: Task[] = next === 'pin' ? [{ task: 'reloadBalances' }] : []
  switch (status) {
    case 'OK':
      return beginPayment(order, way, answer) ?? withoutAnswer(order, way, message)
    case 'UPDATED_OFFER_AVAILABLE':
      if (next === 'booking') return fail(status)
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

function withoutAnswer(order: Order, way: PaymentWay, message: string): Step {
  return booksByItself(order, way) ? doubtBooking(message) : fail(message)
}

/** Most checkouts book nothing before a card, a page or a PIN has agreed, and can simply be repeated. */
export function booksByItself(
  { plan, needsPin }: Pick<Order, 'plan' | 'needsPin'>,
  way: PaymentWay,
) {
  const { next } = ways[way]
  return next === 'booking' || (next === 'pin' && !plan[1] && !needsPin)
}

/** Nothing when the answer lacks what its way needs. */
function beginPayment(order: Order, way: PaymentWay, answer: CheckoutAnswer): Step | undefined {
  const { qzPaymentId, redirectUrl, sessionId, stripePaymentId } = answer
  if (qzPaymentId == null) return undefined
  switch (ways[way].next) {
    case 'booking':
      return handOver(qzPaymentId)
    case 'page':
      return redirectUrl ? handOver(qzPaymentId, redirectUrl) : undefined
    case 'cardCheck': {
      if (!sessionId || !stripePaymentId) return undefined
      const card = { qzPaymentId, sessionId, stripePaymentId }
      return [
        { kind: 'confirmingCard', card },
        // The app may end before it hears that the card was charged.
        note(card, { isHandedIn: true }),
        { task: 'confirmCard', sessionId, billingDetails: order.billingDetails },
      ]
    }
    case 'pin': {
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
const declinedCardStatuses = ['RequiresPaymentMethod', 'Canceled']

function followCard(state: Completion & { card: CardPayment }, event: CompletionEvent): Step {
  const { card } = state
  switch (event.type) {
    case 'cardAnswered': {
      const { id, status } = event.intent
      const isOneOf = (statuses: string[]) =>
        id === card.stripePaymentId && statuses.includes(status)
      if (isOneOf(acceptedCardStatuses)) return handOver(card.qzPaymentId)
      // Or the bank's page was closed without a word, and it may have agreed all the same.
      const whatIsKnown = isOneOf(declinedCardStatuses)
        ? settle(card)
        : note(card, { isHandedIn: false })
      return [idle, whatIsKnown, { task: 'setInvalidCreditCardData' }]
    }
    case 'failed':
      return [
        { kind: 'cardInDoubt', card, isAsking: false },
        { task: 'report', message: `${ways.STRIPE.reportName} - ${event.message}` },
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
  return [
    { kind: 'handedOver', qzPaymentId },
    { task: 'navigateToHostedPayment', qzPaymentId, redirectUrl },
  ]
}

function doubtBooking(message: string): Step {
  return [bookingInDoubt, { task: 'report', message }]
}

function fail(message: string): Step {
  return [idle, { task: 'handleApiError', message }]
}
