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

/** The account that has pressed, and its payments that may have gone through. */
export interface Payer {
  account: string
  formerPayments: FormerPayment[]
}

interface PayersOrder extends Order {
  account: string
}

interface EPayment {
  order: PayersOrder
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

/** What there is to tell of an order that has brought no booking, as far as is known. */
export type OrderNews = 'notSent' | 'inDoubt'

/** How far a press of the complete button has come. */
export type Completion =
  /** The last press has come to this end, which the form tells by itself. */
  | { kind: 'idle'; end?: OrderNews }
  /** Before the account and its payments are known, nobody can tell what it has paid already. */
  | { kind: 'findingPayer'; order: Order }
  | { kind: 'checkingPayments'; order: PayersOrder }
  | { kind: 'bookedEarlier'; payments: FormerPayment[] }
  /** Former payments may still be booked: they need nothing more from the person, or gave no answer. */
  | { kind: 'bookingInProgress'; payments: CheckedPayment[] }
  | { kind: 'creatingCheckout'; order: PayersOrder; way: PaymentWay }
  /** Nobody gives up while a PIN is checked: the right one pays. */
  | { kind: 'awaitingPin'; ePayment: EPayment; isChecking: boolean }
  | { kind: 'awaitingEPayment'; ePayment: EPayment }
  | { kind: 'confirmingCard'; card: CardPayment }
  /** The card may have been charged: nothing else is paid before that is known. */
  | { kind: 'cardInDoubt'; card: CardPayment; isAsking: boolean }
  /** An order that may have booked got no answer. */
  | { kind: 'bookingInDoubt' }
  | { kind: 'handedOver' }
  /** By itself, and nothing was sent: the person has not seen the price that a press would pay. */
  | { kind: 'priceRisen' }
  /** By itself too, as a price that falls can come with other terms. */
  | { kind: 'termsChanged'; changes: ChangedOfferParams }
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
  /** The payer is absent while the account is not known, or the device withholds its payments. */
  | { type: 'pressed'; order: Order; payer?: Payer }
  | { type: 'priceRose' }
  | { type: 'termsChanged'; changes: ChangedOfferParams }
  | { type: 'payerFound'; payer: Payer }
  | { type: 'checkoutAnswered'; answer?: CheckoutAnswer }
  | { type: 'pinCheck'; isUnderWay: boolean }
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
  | { task: 'confirmCard'; card: CardPayment; billingDetails: BillingDetails }
  | { task: 'lookUpCard'; sessionId: string }
  | { task: 'findPayer' }
  | { task: 'lookUpPayments'; payments: FormerPayment[] }
  | { task: 'navigateToHostedPayment'; qzPaymentId: PaymentId; redirectUrl: string }
  | { task: 'handleApiError'; message: string }
  /** The price that has risen says why the order was refused. */
  | { task: 'hideFailure' }
  | { task: 'tellNothingWasSent' }
  | { task: 'report'; message: string }
  | DeviceTask
  | ScreenTask

/** What the device keeps of payments that may become a booking, until they are settled. */
export type DeviceTask =
  | { task: 'keepPayment'; account: string; qzPaymentId: PaymentId }
  | { task: 'notePayment'; qzPaymentId: PaymentId; news: Partial<UnsettledPayment> }
  | { task: 'settlePayment'; qzPaymentId: PaymentId }

export type ScreenTask =
  | { task: 'updateOffer'; offer: PricedZantorOffer }
  | { task: 'setInvalidCreditCardData' }
  | { task: 'reloadBalances' }
  | { task: 'dropBalances' }
  | { task: 'recalculate' }
  /** The amount is no longer the one that the person has seen. */
  | { task: 'showPrice' }
  | { task: 'showTerms' }
  | { task: 'outdatePricedRooms' }
  | { task: 'returnToHotel' }

type Step = [Completion, ...Task[]]

export const idle: Completion = { kind: 'idle' }
const notSent: Completion = { kind: 'idle', end: 'notSent' }

/**
 * The next state, and what is to be done for it, in this order. An event that is not awaited changes
 * nothing.
 */
export function advance(state: Completion, event: CompletionEvent): Step {
  switch (state.kind) {
    case 'idle':
      if (event.type === 'pressed') {
        return event.payer
          ? checkPayments(event.order, event.payer)
          : [{ kind: 'findingPayer', order: event.order }, { task: 'findPayer' }]
      }
      if (event.type === 'priceRose') {
        return state.end === 'notSent'
          ? [{ kind: 'priceRisen' }, { task: 'hideFailure' }]
          : [{ kind: 'priceRisen' }]
      }
      if (event.type === 'termsChanged') return [{ kind: 'termsChanged', changes: event.changes }]
      if (event.type !== 'paymentEnded') break
      return event.end === 'booked'
        ? tellOfBookings([event.payment])
        : [state, settle(event.payment)]
    case 'findingPayer':
      if (event.type === 'payerFound') return checkPayments(state.order, event.payer)
      if (event.type !== 'failed') break
      return [notSent, { task: 'tellNothingWasSent' }, { task: 'report', message: event.message }]
    case 'checkingPayments':
      if (event.type === 'paymentsChecked') return afterCheck(state.order, event.payments)
      break
    // A dialog that nobody has answered may not have been seen: a link opens pages above it.
    case 'bookedEarlier':
      if (event.type === 'released') return [idle, ...state.payments.map(settle)]
      break
    case 'bookingInProgress':
      if (event.type !== 'released') break
      return [idle, ...state.payments.map((payment) => note(payment, { told: payment.news }))]
    case 'creatingCheckout':
      if (event.type === 'checkoutAnswered') return readAnswer(state.order, state.way, event.answer)
      if (event.type === 'failed') return withoutAnswer(state.order, state.way, event.message)
      break
    case 'awaitingPin':
      if (event.type === 'pinAccepted' && event.ePayment === state.ePayment) {
        return afterPin(state.ePayment)
      }
      if (event.type === 'pinCheck') return [{ ...state, isChecking: event.isUnderWay }]
      if (event.type === 'released' && !state.isChecking) return [idle]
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
  bookingInDoubt: [],
  priceRisen: [{ task: 'showPrice' }],
  termsChanged: [{ task: 'showTerms' }],
  offerUpdated: [{ task: 'outdatePricedRooms' }, { task: 'showPrice' }],
  offerNotAvailable: [{ task: 'outdatePricedRooms' }, { task: 'returnToHotel' }],
  paymentRejected: [{ task: 'dropBalances' }, { task: 'showPrice' }],
  priceCovered: [{ task: 'recalculate' }, { task: 'showPrice' }],
} satisfies Record<string, Task[]>

/** The press goes on, unless the account may have paid before. */
function checkPayments(order: Order, { account, formerPayments }: Payer): Step {
  const payersOrder = { ...order, account }
  return formerPayments.length === 0
    ? createCheckout(payersOrder, order.plan[0])
    : [
        { kind: 'checkingPayments', order: payersOrder },
        { task: 'lookUpPayments', payments: formerPayments },
      ]
}

/**
 * Only its end settles a payment that needs nothing more from the person. Until then the person is told
 * once how it stands, and the next press pays: nothing stands in the way of all later payments.
 */
function afterCheck(order: PayersOrder, payments: CheckedPayment[]): Step {
  const booked = payments.filter(({ news }) => news === 'booked')
  if (booked.length > 0) return tellOfBookings(booked)

  // A page that was left reads like one in progress as long as nobody has paid there.
  const isUnpaid = ({ news, isHandedIn }: CheckedPayment) =>
    news === 'failed' || (news === 'inProgress' && !isHandedIn)
  const untold = payments.filter(
    (payment) =>
      !isUnpaid(payment) && payment.told !== payment.news && payment.told !== 'inProgress',
  )
  // A link may have opened this checkout above the page, which can then still be paid. Or its booking is
  // only late, and is found before a further press pays.
  const isOver = (payment: CheckedPayment) =>
    payment.news === 'failed' || (isUnpaid(payment) && payment.isOfFormerRun)
  const [next, ...tasks]: Step =
    untold.length === 0
      ? createCheckout(order, order.plan[0])
      : [{ kind: 'bookingInProgress', payments: untold }]
  return [next, ...payments.filter(isOver).map(settle), ...tasks]
}

function tellOfBookings(payments: FormerPayment[]): Step {
  const own = payments.find(({ isOfThisCheckout }) => isOfThisCheckout)
  // The next screen settles it, with the confirmation.
  if (own) return handOver(own.qzPaymentId)
  return [{ kind: 'bookedEarlier', payments }]
}

const settle = ({ qzPaymentId }: { qzPaymentId: PaymentId }): Task => ({
  task: 'settlePayment',
  qzPaymentId,
})

const note = (
  { qzPaymentId }: { qzPaymentId: PaymentId },
  news: Partial<UnsettledPayment>,
): Task => ({ task: 'notePayment', qzPaymentId, news })

function createCheckout(order: PayersOrder, way: PaymentWay, qzPaymentId?: PaymentId): Step {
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

function readAnswer(order: PayersOrder, way: PaymentWay, answer?: CheckoutAnswer): Step {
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
      // What lowers the price may have been used up elsewhere. The new price says so.
      return [...fail(status), { task: 'recalculate' }, ...reloadBalances]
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

/**
 * What is left to tell of an order when its screen closes, which takes its dialogs along. Nothing of one
 * that can be booked without the screen: that is told once it is known.
 */
export function getNewsOnClosing(state: Completion): OrderNews | undefined {
  switch (state.kind) {
    case 'idle':
    case 'handedOver':
    case 'confirmingCard':
    case 'cardInDoubt':
    case 'bookedEarlier':
    case 'priceRisen':
    case 'termsChanged':
      return undefined
    case 'creatingCheckout':
      return booksByItself(state.order, state.way) ? undefined : 'notSent'
    case 'awaitingPin':
      return state.ePayment.order.plan[1] && 'notSent'
    case 'bookingInDoubt':
      return 'inDoubt'
    default:
      return 'notSent'
  }
}

/** Nothing when the answer lacks what its way needs. */
function beginPayment(
  order: PayersOrder,
  way: PaymentWay,
  answer: CheckoutAnswer,
): Step | undefined {
  const { qzPaymentId, redirectUrl, sessionId, stripePaymentId } = answer
  if (qzPaymentId == null) return undefined
  const keep: Task = { task: 'keepPayment', account: order.account, qzPaymentId }
  const handIn = note({ qzPaymentId }, { isHandedIn: true })
  switch (ways[way].next) {
    case 'booking':
      return handOver(qzPaymentId, '', keep, handIn)
    case 'page':
      return redirectUrl ? handOver(qzPaymentId, redirectUrl, keep) : undefined
    case 'cardCheck': {
      if (!sessionId || !stripePaymentId) return undefined
      const card = { qzPaymentId, sessionId, stripePaymentId }
      return [
        { kind: 'confirmingCard', card },
        keep,
        { task: 'confirmCard', card, billingDetails: order.billingDetails },
        // The app may end before it hears that the card was charged.
        handIn,
      ]
    }
    case 'pin': {
      const ePayment = { order, qzPaymentId }
      const next: Completion = { kind: 'awaitingPin', ePayment, isChecking: false }
      // Before another payment it books nothing.
      if (order.plan[1]) return order.needsPin ? [next] : afterPin(ePayment)
      return order.needsPin ? [next, keep] : handOver(qzPaymentId, '', keep, handIn)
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
      if (isOneOf(declinedCardStatuses)) {
        return [notSent, settle(card), { task: 'setInvalidCreditCardData' }]
      }
      // The bank's page was closed without a word, and it may have agreed all the same.
      return [
        { kind: 'idle', end: 'inDoubt' },
        note(card, { isHandedIn: false }),
        { task: 'setInvalidCreditCardData' },
      ]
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

function handOver(qzPaymentId: PaymentId, redirectUrl = '', ...before: Task[]): Step {
  return [
    { kind: 'handedOver' },
    ...before,
    { task: 'navigateToHostedPayment', qzPaymentId, redirectUrl },
  ]
}

function doubtBooking(message: string): Step {
  return [{ kind: 'bookingInDoubt' }, { task: 'report', message }]
}

function fail(message: string): Step {
  return [notSent, { task: 'handleApiError', message }]
}
