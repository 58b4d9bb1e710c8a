import AsyncStorage from '@react-native-async-storage/async-storage'
import { type BookingInput, type PaymentId } from '#/booking_operations/bookingInput'
import { type BookingProcessStatus } from '#/booking_operations/bookingProcess'
import { type BillingDetails } from '#/platform/card/cardTypes'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { type PaymentEnd, type PaymentNews } from '../status/followPayment'
import {
  advance,
  type CheckoutAnswer,
  type Completion,
  type CompletionEvent,
  idle,
  type Payer,
  type Task,
} from './completion'
import { keepOnDevice } from './keepOnDevice'
import { type PaymentPlan } from './paymentPlan'
import {
  restoreUnsettledPayments,
  type UnsettledPayment,
  unsettledPayments,
} from './unsettledPayment'

type Happening =
  | CompletionEvent
  /** The PIN is accepted for the e-payment that last asked for one. */
  | 'pin'
  /** What the backend says of the former payments that were asked after, or of the one that is followed. */
  | PaymentNews
  | PaymentNews[]
  | 'payerFound'
  /** The app ends, and its next run opens another checkout. */
  | 'restart'

const press = (plan: PaymentPlan, needsPin = false) => ({
  type: 'pressed' as const,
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
const backFromPage = [press(['PAYPAL']), begun(1, 'page'), released]
const updatedOffer = {} as PricedZantorOffer
const pressOfUnknown = { ...press(['STRIPE']), payer: undefined }

test.each<[string, Happening[], string[], Completion['kind']]>([
  [
    'a bank transfer',
    [press(['DIRECT_PAYMENT']), begun(1)],
    ['DIRECT_PAYMENT', 'follow 1'],
    'handedOver',
  ],
  [
    'PayPal, and back from its page',
    [press(['PAYPAL']), begun(1, 'page'), released],
    ['PAYPAL', 'follow 1 page'],
    'idle',
  ],
  [
    'a page that was left just after paying',
    [...backFromPage, 'booked'],
    ['PAYPAL', 'follow 1 page', 'follow 1'],
    'handedOver',
  ],
  [
    'a press before it is known that the page was paid',
    [...backFromPage, press(['STRIPE']), 'noAnswer', released, press(['STRIPE']), 'booked'],
    ['PAYPAL', 'follow 1 page', 'look up 1', 'noAnswer 1', 'look up 1', 'follow 1'],
    'handedOver',
  ],
  [
    'presses of an account that must be asked for',
    [pressOfUnknown, press(['PAYPAL']), 'payerFound', 'payerFound', press(['PAYPAL'])],
    ['findPayer', 'STRIPE'],
    'creatingCheckout',
  ],
  [
    'an account that cannot be had',
    [pressOfUnknown, failed, 'payerFound'],
    ['findPayer', 'tellNothingWasSent', 'report'],
    'idle',
  ],
  [
    'a card after a page that was not paid',
    [...backFromPage, press(['STRIPE']), 'inProgress'],
    ['PAYPAL', 'follow 1 page', 'look up 1', 'STRIPE'],
    'creatingCheckout',
  ],
  [
    'a page that lay below another checkout, and was paid after its press',
    [...backFromPage, press(['STRIPE']), 'inProgress', failed, press(['STRIPE']), 'booked'],
    ['PAYPAL', 'follow 1 page', 'look up 1', 'STRIPE', 'error: no answer', 'look up 1', 'follow 1'],
    'handedOver',
  ],
  [
    'a bank transfer whose answer is lost',
    [press(['DIRECT_PAYMENT']), failed, press(['DIRECT_PAYMENT'])],
    ['DIRECT_PAYMENT', 'report'],
    'bookingInDoubt',
  ],
  [
    'an app that ends when a bank transfer has been ordered',
    [press(['DIRECT_PAYMENT']), begun(1), 'restart', press(['DIRECT_PAYMENT']), 'inProgress'],
    ['DIRECT_PAYMENT', 'follow 1', 'look up 1'],
    'bookingInProgress',
  ],
  [
    'points that pay all, and no answer',
    [press(['KELMORA_PSP']), failed],
    ['KELMORA_PSP', 'report'],
    'bookingInDoubt',
  ],
  [
    'no answer where a PIN would have been next',
    [press(['KELMORA_PSP'], true), failed],
    ['KELMORA_PSP', 'error: no answer'],
    'idle',
  ],
  ['PayPal without a page', [press(['PAYPAL']), begun(1)], ['PAYPAL', 'error: so it goes'], 'idle'],
  [
    'presses at every step',
    [
      press(['STRIPE']),
      press(['STRIPE']),
      begun(1),
      press(['STRIPE']),
      card('Succeeded'),
      press(['STRIPE']),
    ],
    ['STRIPE', 'confirmCard', 'follow 1'],
    'handedOver',
  ],
  [
    'a card that awaits capture',
    [press(['STRIPE']), begun(1), card('RequiresCapture')],
    ['STRIPE', 'confirmCard', 'follow 1'],
    'handedOver',
  ],
  [
    'a declined card',
    [press(['STRIPE']), begun(1), card('RequiresPaymentMethod')],
    ['STRIPE', 'confirmCard', 'settle 1', 'setInvalidCreditCardData'],
    'idle',
  ],
  [
    "a card whose bank's page was closed, and which was paid there all the same",
    [press(['STRIPE']), begun(1), card('RequiresAction'), press(['STRIPE']), 'booked'],
    ['STRIPE', 'confirmCard', 'setInvalidCreditCardData', 'look up 1', 'follow 1'],
    'handedOver',
  ],
  [
    'an app that ends while the card is charged',
    [press(['STRIPE']), begun(1), 'restart', press(['STRIPE']), 'inProgress'],
    ['STRIPE', 'confirmCard', 'look up 1'],
    'bookingInProgress',
  ],
  [
    "an app that ends after the bank's page was closed",
    [
      press(['STRIPE']),
      begun(1),
      card('RequiresAction'),
      'restart',
      press(['STRIPE']),
      'inProgress',
    ],
    ['STRIPE', 'confirmCard', 'setInvalidCreditCardData', 'look up 1', 'settle 1', 'STRIPE'],
    'creatingCheckout',
  ],
  [
    'the success of another intent',
    [press(['STRIPE']), begun(1), card('Succeeded', 'other')],
    ['STRIPE', 'confirmCard', 'setInvalidCreditCardData'],
    'idle',
  ],
  [
    'a card whose answer is lost',
    [
      press(['STRIPE']),
      begun(1),
      failed,
      released,
      press(['STRIPE']),
      askedAgain,
      askedAgain,
      card('Processing'),
    ],
    ['STRIPE', 'confirmCard', 'report', 'lookUpCard', 'follow 1'],
    'handedOver',
  ],
  [
    'points before PayPal',
    [press(['KELMORA_PSP', 'PAYPAL']), begun(1), ePayment(true), ePayment(true), begun(2, 'page')],
    ['KELMORA_PSP', 'PAYPAL after 1', 'follow 2 page'],
    'handedOver',
  ],
  [
    'a PIN that is awaited',
    [press(['KELMORA_PSP', 'STRIPE'], true), begun(1), ePayment(true)],
    ['KELMORA_PSP'],
    'awaitingPin',
  ],
  [
    'a PIN dialog that is cancelled while the PIN is checked',
    [press(['KELMORA_PSP'], true), begun(1), { type: 'pinCheck', isUnderWay: true }, released],
    ['KELMORA_PSP'],
    'awaitingPin',
  ],
  [
    'an e-voucher before a card',
    [press(['KELMORA_PSP', 'STRIPE'], true), begun(1), 'pin', ePayment(true)],
    ['KELMORA_PSP', 'STRIPE after 1'],
    'creatingCheckout',
  ],
  [
    'an e-voucher alone',
    [press(['KELMORA_PSP'], true), begun(1), 'pin'],
    ['KELMORA_PSP', 'follow 1'],
    'handedOver',
  ],
  [
    'a PIN accepted too late for a main payment',
    [press(['KELMORA_PSP', 'STRIPE'], true), begun(1), released, 'pin'],
    ['KELMORA_PSP'],
    'idle',
  ],
  [
    'a late PIN that has paid all',
    [press(['KELMORA_PSP'], true), begun(1), released, 'pin', 'booked'],
    ['KELMORA_PSP', 'follow 1'],
    'handedOver',
  ],
  [
    'a rejected e-payment, then a card alone',
    [press(['KELMORA_PSP', 'STRIPE']), begun(1), ePayment(false), released, press(['STRIPE'])],
    ['KELMORA_PSP', 'dropBalances', 'showPrice', 'STRIPE'],
    'creatingCheckout',
  ],
  [
    'an e-payment that never ends',
    [press(['KELMORA_PSP', 'STRIPE']), begun(1), failed, ePayment(true)],
    ['KELMORA_PSP', 'error: no answer'],
    'idle',
  ],
  ['a request that fails', [press(['STRIPE']), failed], ['STRIPE', 'error: no answer'], 'idle'],
  [
    'an answer without data',
    [press(['INGENICO']), { type: 'checkoutAnswered' }],
    ['INGENICO', 'error: proceedToHostedCheckout - empty data'],
    'idle',
  ],
  [
    'an updated offer',
    [press(['STRIPE']), answer('UPDATED_OFFER_AVAILABLE', { updatedOffer }), released],
    ['STRIPE', 'updateOffer', 'outdatePricedRooms', 'showPrice'],
    'idle',
  ],
  [
    'an update without an offer',
    [press(['PAYPAL']), answer('UPDATED_OFFER_AVAILABLE')],
    ['PAYPAL', 'error: proceedToPaypalCheckout - UPDATED_OFFER_AVAILABLE - empty updatedOffer'],
    'idle',
  ],
  [
    'an update for a bank transfer',
    [press(['DIRECT_PAYMENT']), answer('UPDATED_OFFER_AVAILABLE', { updatedOffer })],
    ['DIRECT_PAYMENT', 'error: UPDATED_OFFER_AVAILABLE'],
    'idle',
  ],
  [
    'a vanished offer',
    [press(['STRIPE']), answer('OFFER_NOT_AVAILABLE'), released],
    ['STRIPE', 'outdatePricedRooms', 'returnToHotel'],
    'idle',
  ],
  [
    'a used payment id',
    [press(['STRIPE']), answer('QZ_PAYMENT_ID_ALREADY_IN_USE')],
    ['STRIPE', 'error: QZ_PAYMENT_ID_ALREADY_IN_USE'],
    'idle',
  ],
  [
    'an error of the e-payment',
    [press(['KELMORA_PSP']), answer('UNEXPECTED_ERROR')],
    ['KELMORA_PSP', 'error: UNEXPECTED_ERROR', 'recalculate', 'reloadBalances'],
    'idle',
  ],
  [
    'a refused e-payment',
    [press(['KELMORA_PSP']), answer('CASHBACK_AUTH_NEEDED')],
    ['KELMORA_PSP', 'reloadBalances'],
    'paymentRejected',
  ],
  [
    'a refused main payment',
    [press(['STRIPE']), answer('KELMORAPSP_PAYMENT_REJECTED')],
    ['STRIPE'],
    'paymentRejected',
  ],
  [
    'a price that turns out covered',
    [press(['STRIPE']), answer('FULLY_COVERED_BY_KELMORAPSP'), released],
    ['STRIPE', 'recalculate', 'showPrice'],
    'idle',
  ],
])('%s', async (_, happenings, tasks, end) => {
  expect(await play(happenings)).toMatchObject({ tasks, end })
})

const pay = press(['STRIPE'])

test.each<[string, Partial<UnsettledPayment>, Happening[], string[], Completion['kind'], number[]]>(
  [
    ['was booked', {}, ['booked', pay, released], ['settle 1'], 'idle', []],
    ['has failed', {}, ['failed', pay], ['settle 1', 'STRIPE'], 'creatingCheckout', []],
    ['is found booked', {}, [pay, 'booked', released], ['look up 1', 'settle 1'], 'idle', []],
    [
      'is found booked, which nobody has seen',
      {},
      [pay, 'booked', 'restart', pay, 'booked'],
      ['look up 1', 'look up 1'],
      'bookedEarlier',
      [1],
    ],
    [
      'was never paid',
      {},
      [pay, 'inProgress'],
      ['look up 1', 'settle 1', 'STRIPE'],
      'creatingCheckout',
      [],
    ],
    [
      'is still in progress, which is said once',
      { isHandedIn: true },
      [pay, 'inProgress', released, pay, 'inProgress'],
      ['look up 1', 'inProgress 1', 'look up 1', 'STRIPE'],
      'creatingCheckout',
      [1],
    ],
    [
      'is still in progress, which nobody has seen',
      { isHandedIn: true },
      [pay, 'inProgress', 'restart', pay, 'inProgress'],
      ['look up 1', 'look up 1'],
      'bookingInProgress',
      [1],
    ],
    [
      'cannot be asked after, which is said once',
      {},
      [pay, 'noAnswer', released, pay, 'noAnswer'],
      ['look up 1', 'noAnswer 1', 'look up 1', 'STRIPE'],
      'creatingCheckout',
      [1],
    ],
    [
      'turns out to be in progress after a lost answer',
      { isHandedIn: true, told: 'noAnswer' },
      [pay, 'inProgress', released],
      ['look up 1', 'inProgress 1'],
      'idle',
      [1],
    ],
    [
      'is booked after all, once its progress was told',
      { isHandedIn: true, told: 'inProgress' },
      [pay, 'booked', released, pay],
      ['look up 1', 'settle 1', 'STRIPE'],
      'creatingCheckout',
      [],
    ],
  ],
)('the payment of an earlier checkout %s', async (_, payment, happenings, tasks, end, kept) => {
  expect(await play(happenings, [{ qzPaymentId: 1, ...payment }])).toEqual({ tasks, end, kept })
})

test('several former payments are asked after at once, and told of in one word', async () => {
  const former = [
    { qzPaymentId: 1, isHandedIn: true },
    { qzPaymentId: 2 },
    { qzPaymentId: 3 },
    { qzPaymentId: 4 },
  ]
  const news: PaymentNews[] = ['inProgress', 'inProgress', 'failed', 'noAnswer']
  expect(await play([pay, news, released, pay, ['inProgress', 'noAnswer']], former)).toEqual({
    tasks: [
      'look up 1 2 3 4',
      'settle 2',
      'settle 3',
      'inProgress 1',
      'noAnswer 4',
      'look up 1 4',
      'STRIPE',
    ],
    end: 'creatingCheckout',
    kept: [1, 4],
  })
})

/** Everything but the tasks of the device is only written down. */
async function play(happenings: Happening[], former: UnsettledPayment[] = []) {
  let state: Completion = idle
  let ownPayments: PaymentId[] = []
  let pin: CompletionEvent = { type: 'askedAgain' }
  const done: Task[] = []
  const start = async () => {
    state = idle
    ownPayments = []
    unsettledPayments({})
    await restoreUnsettledPayments()
  }
  const findPayer = (): Payer => ({
    account: 'anna',
    formerPayments: (unsettledPayments().anna ?? []).map((payment) => ({
      ...payment,
      isOfThisCheckout: ownPayments.includes(payment.qzPaymentId),
    })),
  })
  const eventOf = (happening: Exclude<Happening, 'restart'>): CompletionEvent => {
    const payer = findPayer()
    if (happening === 'pin') return pin
    if (happening === 'payerFound') return { type: happening, payer }
    if (typeof happening === 'object' && 'type' in happening) {
      return happening.type === 'pressed' ? { payer, ...happening } : happening
    }
    const { formerPayments } = payer
    if (state.kind === 'checkingPayments') {
      const newsOf = (index: number) =>
        typeof happening === 'string' ? happening : happening[index]!
      const payments = formerPayments.map((payment, index) => ({
        ...payment,
        news: newsOf(index),
      }))
      return { type: 'paymentsChecked', payments }
    }
    return { type: 'paymentEnded', payment: formerPayments.at(-1)!, end: happening as PaymentEnd }
  }

  await AsyncStorage.setItem('unsettledPayments', JSON.stringify({ anna: former }))
  await start()
  for (const happening of happenings) {
    if (happening === 'restart') {
      await start()
      continue
    }
    const [next, ...tasks] = advance(state, eventOf(happening))
    if (next.kind === 'awaitingPin') pin = { type: 'pinAccepted', ePayment: next.ePayment }
    for (const task of tasks) {
      if (task.task === 'keepPayment') ownPayments.push(task.qzPaymentId)
      keepOnDevice(task)
    }
    state = next
    done.push(...tasks)
  }
  const kept = (unsettledPayments().anna ?? []).map(({ qzPaymentId }) => qzPaymentId)
  return { tasks: done.flatMap(inWords), end: state.kind, kept }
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
    case 'lookUpPayments':
      return `look up ${task.payments.map(({ qzPaymentId }) => qzPaymentId).join(' ')}`
    case 'settlePayment':
      return `settle ${task.qzPaymentId}`
    case 'keepPayment':
      return []
    case 'notePayment':
      return task.news.told ? `${task.news.told} ${task.qzPaymentId}` : []
    default:
      return task.task
  }
}
