import { type BookingInput } from '#/booking_operations/bookingInput'
import { type BookingProcessStatus } from '#/booking_operations/bookingProcess'
import { type BillingDetails } from '#/platform/card/cardTypes'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import {
  advance,
  type CheckoutAnswer,
  type Completion,
  type CompletionEvent,
  firstCompletion,
  idle,
  type Task,
} from './completion'
import { type PaymentPlan } from './paymentPlan'

/** The PIN is accepted for the e-payment that last asked for one. */
type Happening = CompletionEvent | 'pin'

const press = (plan: PaymentPlan, needsPin = false): Happening => ({
  type: 'pressed',
  order: {
    plan,
    needsPin,
    input: { data: {} } as BookingInput,
    billingDetails: {} as BillingDetails,
  },
})
const answer = (status: BookingProcessStatus, rest?: Partial<CheckoutAnswer>): Happening => ({
  type: 'checkoutAnswered',
  answer: { bookingResponse: { status, message: 'so it goes' }, ...rest },
})
const begun = (qzPaymentId: number, redirectUrl?: string) =>
  answer('OK', { qzPaymentId, redirectUrl, sessionId: 'secret', stripePaymentId: 'intent' })
const card = (status: string, id = 'intent'): Happening => ({
  type: 'cardAnswered',
  intent: { id, status },
})
const ePayment = (isPaid: boolean): Happening => ({ type: 'ePaymentEnded', isPaid })
const failed: Happening = { type: 'failed', message: 'no answer' }
const released: Happening = { type: 'released' }
const askedAgain: Happening = { type: 'askedAgain' }
const left = (isBooked: boolean): Happening => ({ type: 'leftPaymentAnswered', isBooked })
const backFromPage = [press(['paypal']), begun(1, 'page'), released]
const updatedOffer = {} as PricedZantorOffer

test.each<[string, Happening[], string[], Completion['kind']]>([
  [
    'a bank transfer',
    [press(['bankTransfer']), begun(1)],
    ['bankTransfer', 'follow 1'],
    'handedOver',
  ],
  [
    'PayPal, and back from its page',
    [press(['paypal']), begun(1, 'page'), released],
    ['paypal', 'follow 1 page'],
    'idle',
  ],
  [
    'a page that was left just after paying',
    [...backFromPage, left(true)],
    ['paypal', 'follow 1 page', 'follow 1'],
    'handedOver',
  ],
  [
    'a press before it is known that the page was paid',
    [...backFromPage, press(['card']), failed, press(['card']), left(true)],
    ['paypal', 'follow 1 page', 'lookUpBooking', 'error: no answer', 'lookUpBooking', 'follow 1'],
    'handedOver',
  ],
  [
    'a card after a page that was not paid',
    [...backFromPage, press(['card']), left(false)],
    ['paypal', 'follow 1 page', 'lookUpBooking', 'card'],
    'creatingCheckout',
  ],
  [
    'a bank transfer whose answer is lost',
    [press(['bankTransfer']), failed, press(['bankTransfer'])],
    ['bankTransfer', 'report'],
    'bookingInDoubt',
  ],
  [
    'points that pay all, and no answer',
    [press(['ePayment']), failed],
    ['ePayment', 'report'],
    'bookingInDoubt',
  ],
  [
    'no answer where a PIN would have been next',
    [press(['ePayment'], true), failed],
    ['ePayment', 'error: no answer'],
    'idle',
  ],
  ['PayPal without a page', [press(['paypal']), begun(1)], ['paypal', 'error: so it goes'], 'idle'],
  [
    'presses at every step',
    [
      press(['card']),
      press(['card']),
      begun(1),
      press(['card']),
      card('Succeeded'),
      press(['card']),
    ],
    ['card', 'confirmCard', 'follow 1'],
    'handedOver',
  ],
  [
    'a card that awaits capture',
    [press(['card']), begun(1), card('RequiresCapture')],
    ['card', 'confirmCard', 'follow 1'],
    'handedOver',
  ],
  [
    'a declined card',
    [press(['card']), begun(1), card('RequiresPaymentMethod')],
    ['card', 'confirmCard', 'setInvalidCreditCardData'],
    'idle',
  ],
  [
    'the success of another intent',
    [press(['card']), begun(1), card('Succeeded', 'other')],
    ['card', 'confirmCard', 'setInvalidCreditCardData'],
    'idle',
  ],
  [
    'a card whose answer is lost',
    [
      press(['card']),
      begun(1),
      failed,
      released,
      press(['card']),
      askedAgain,
      askedAgain,
      card('Processing'),
    ],
    ['card', 'confirmCard', 'report', 'lookUpCard', 'follow 1'],
    'handedOver',
  ],
  [
    'points before PayPal',
    [press(['ePayment', 'paypal']), begun(1), ePayment(true), ePayment(true), begun(2, 'page')],
    ['ePayment', 'paypal after 1', 'follow 2 page'],
    'handedOver',
  ],
  [
    'a PIN that is awaited',
    [press(['ePayment', 'card'], true), begun(1), ePayment(true)],
    ['ePayment'],
    'awaitingPin',
  ],
  [
    'an e-voucher before a card',
    [press(['ePayment', 'card'], true), begun(1), 'pin', ePayment(true)],
    ['ePayment', 'card after 1'],
    'creatingCheckout',
  ],
  [
    'an e-voucher alone',
    [press(['ePayment'], true), begun(1), 'pin'],
    ['ePayment', 'follow 1'],
    'handedOver',
  ],
  [
    'a PIN accepted too late for a main payment',
    [press(['ePayment', 'card'], true), begun(1), released, 'pin'],
    ['ePayment'],
    'idle',
  ],
  [
    'a late PIN that has paid all',
    [press(['ePayment'], true), begun(1), released, 'pin', left(true)],
    ['ePayment', 'follow 1'],
    'handedOver',
  ],
  [
    'a rejected e-payment, then a card alone',
    [press(['ePayment', 'card']), begun(1), ePayment(false), released, press(['card'])],
    ['ePayment', 'dropBalances', 'showPrice', 'card'],
    'creatingCheckout',
  ],
  [
    'an e-payment that never ends',
    [press(['ePayment', 'card']), begun(1), failed, ePayment(true)],
    ['ePayment', 'error: no answer'],
    'idle',
  ],
  ['a request that fails', [press(['card']), failed], ['card', 'error: no answer'], 'idle'],
  [
    'an answer without data',
    [press(['hostedPage']), { type: 'checkoutAnswered' }],
    ['hostedPage', 'error: proceedToHostedCheckout - empty data'],
    'idle',
  ],
  [
    'an updated offer',
    [press(['card']), answer('UPDATED_OFFER_AVAILABLE', { updatedOffer }), released],
    ['card', 'updateOffer', 'outdatePricedRooms', 'showPrice'],
    'idle',
  ],
  [
    'an update without an offer',
    [press(['paypal']), answer('UPDATED_OFFER_AVAILABLE')],
    ['paypal', 'error: proceedToPaypalCheckout - UPDATED_OFFER_AVAILABLE - empty updatedOffer'],
    'idle',
  ],
  [
    'an update for a bank transfer',
    [press(['bankTransfer']), answer('UPDATED_OFFER_AVAILABLE', { updatedOffer })],
    ['bankTransfer', 'error: UPDATED_OFFER_AVAILABLE'],
    'idle',
  ],
  [
    'a vanished offer',
    [press(['card']), answer('OFFER_NOT_AVAILABLE'), released],
    ['card', 'outdatePricedRooms', 'returnToHotel'],
    'idle',
  ],
  [
    'a used payment id',
    [press(['card']), answer('QZ_PAYMENT_ID_ALREADY_IN_USE')],
    ['card', 'error: QZ_PAYMENT_ID_ALREADY_IN_USE'],
    'idle',
  ],
  [
    'an error of the e-payment',
    [press(['ePayment']), answer('UNEXPECTED_ERROR')],
    ['ePayment', 'error: UNEXPECTED_ERROR', 'reloadBalances'],
    'idle',
  ],
  [
    'a refused e-payment',
    [press(['ePayment']), answer('CASHBACK_AUTH_NEEDED')],
    ['ePayment', 'reloadBalances'],
    'paymentRejected',
  ],
  [
    'a refused main payment',
    [press(['card']), answer('KELMORAPSP_PAYMENT_REJECTED')],
    ['card'],
    'paymentRejected',
  ],
  [
    'a price that turns out covered',
    [press(['card']), answer('FULLY_COVERED_BY_KELMORAPSP'), released],
    ['card', 'recalculate', 'showPrice'],
    'idle',
  ],
])('%s', (_, happenings, tasks, end) => {
  expect(play(idle, happenings)).toEqual({ tasks, end })
})

test.each<[string, Happening[], string[], Completion['kind']]>([
  ['was booked', [left(true), press(['card'])], [], 'bookedEarlier'],
  [
    'is found booked at the press',
    [press(['card']), left(true)],
    ['lookUpBooking'],
    'bookedEarlier',
  ],
  ['was never paid', [press(['card']), left(false)], ['lookUpBooking', 'card'], 'creatingCheckout'],
  [
    'cannot be asked after',
    [press(['card']), failed],
    ['lookUpBooking', 'report'],
    'bookingInDoubt',
  ],
  ['has been told of', [left(true), released, press(['card'])], ['card'], 'creatingCheckout'],
])('the payment of an earlier checkout %s', (_, happenings, tasks, end) => {
  expect(play(firstCompletion(1), happenings)).toEqual({ tasks, end })
})

function play(state: Completion, happenings: Happening[]) {
  let pin: CompletionEvent = { type: 'askedAgain' }
  const done: Task[] = []
  for (const happening of happenings) {
    const [next, ...newTasks] = advance(state, happening === 'pin' ? pin : happening)
    if (next.kind === 'awaitingPin') pin = { type: 'pinAccepted', ePayment: next.ePayment }
    state = next
    done.push(...newTasks)
  }
  return { tasks: done.map(inWords), end: state.kind }
}

function inWords(task: Task) {
  switch (task.task) {
    case 'createCheckout': {
      const { qzPaymentId } = task.input.data
      return qzPaymentId === undefined ? task.way : `${task.way} after ${qzPaymentId}`
    }
    case 'navigateToHostedPayment':
      return `follow ${task.qzPaymentId} ${task.redirectUrl}`.trim()
    case 'handleApiError':
      return `error: ${task.message}`
    default:
      return task.task
  }
}
