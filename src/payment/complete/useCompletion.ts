import { type ApolloClient } from '@apollo/client'
import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import {
  EmailSettingsScreenQuery,
  useEmailSettingsScreenQuery,
} from '#/account/settings/EmailSettingsScreenQuery'
import { NoDataError } from '#/api/decode/decodeAnswers'
import { isHandledByApp } from '#/api/errorCode'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { useLocalize } from '#/i18n/localization'
import { whenInFront } from '#/navigation/whenInFront'
import { useNavigate } from '#/navigation/useNavigate'
import { confirmCardPayment, lookUpCardPayment } from '#/platform/card/cardKit'
import { type PaymentIntent } from '#/platform/card/cardTypes'
import { reportError } from '#/reporting/reportError'
import { useCheckout } from '#/rooms/form/checkout'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Toast } from '#/ui/notices/Toast'
import { reportContext } from '../reportContext'
import { isBooked, lookUpPayments, type PaymentEnd } from '../status/followPayment'
import { notePaidCheckout } from '../status/paidCheckouts'
import { usePaymentStatus } from '../status/usePaymentStatus'
import {
  advance,
  type Completion,
  type CompletionEvent,
  type DeviceTask,
  type FormerPayment,
  getNewsOnClosing,
  idle,
  type Order,
  type OrderNews,
  type Payer,
  type ScreenTask,
  type Task,
} from './completion'
import { keepOnDevice } from './keepOnDevice'
import { messages } from './messages'
import { useOpenOutcome } from './openOutcome'
import {
  arePaymentsWithheld,
  restoreUnsettledPayments,
  type UnsettledPayment,
  unsettledPayments,
} from './unsettledPayment'
import { useCreateCheckout } from './useCreateCheckout'

/** The button stays off while the next screen opens. */
const handOverTime = 1000

interface Surroundings {
  hotel: string
  /** The card's field is still full. */
  hasCard: boolean
  /** Gets what concerns the screen's own state. */
  onScreenTask: (task: ScreenTask) => void
}

/** Carries out the steps of `advance`. */
export function useCompletion({ hotel, hasCard, onScreenTask }: Surroundings) {
  const intl = useIntl()
  const localize = useLocalize()
  const client = useApolloClient()
  const isFocused = useIsFocused()
  const navigation = useNavigation()
  const { navigate } = useNavigate()
  const checkout = useCheckout()
  const createCheckout = useCreateCheckout()
  const profile = useEmailSettingsScreenQuery()
  const account = profile.state === 'data' ? profile.data.user.auth.current.email : undefined
  const lastPayment = useReactiveVar(unsettledPayments)[account ?? '']?.at(-1)
  const [completion, setCompletion] = useState(idle)
  const ownPayments = useRef<PaymentId[]>([])
  // A second press can come before the next drawing, and an answer long after the one that asked.
  const newest = useRef(completion)
  const performNewest = useRef<typeof perform>(undefined)

  const send = (event: CompletionEvent) => {
    const former = newest.current
    const [next, ...tasks] = advance(former, event)
    newest.current = next
    setCompletion(next)
    for (const task of tasks) {
      if (task.task === 'keepPayment') {
        ownPayments.current.push(task.qzPaymentId)
        notePaidCheckout(task.qzPaymentId, checkout)
      }
      if (keepOnDevice(task)) continue
      // Once the screen has gone, nothing more is paid, nor what comes after it noted.
      if (!performNewest.current) break
      performNewest.current(task)
    }
    if (next !== former) tellIfUnseen(former, next)
  }

  /** Below the page of a link the form tells nobody that an order has failed. Its dialogs wait. */
  const tellIfUnseen = (former: Completion, next: Completion) => {
    const hasClosed = !performNewest.current
    const wasTold = hasClosed ? getNewsOnClosing(former) !== undefined : navigation.isFocused()
    if (wasTold) return
    if (next.kind === 'idle') tell(next.end)
    else if (hasClosed) tell(getNewsOnClosing(next))
  }
  const tell = (news?: OrderNews) => {
    if (news === 'notSent') Toast.showError(localize(messages.notSentTitle), hotel)
    if (news === 'inDoubt') {
      Toast.showError(localize(messages.bookingInDoubtTitle), localize(messages.bookingInDoubtText))
    }
  }
  const onFailure = (error: Error) => {
    // The login takes the place of this screen and says why. What was in doubt stays so.
    if (!isHandledByApp(error)) send({ type: 'failed', message: error.message })
  }
  const onIntent = (intent: PaymentIntent) => send({ type: 'cardAnswered', intent })
  const withOrigin = (payment: UnsettledPayment): FormerPayment => ({
    ...payment,
    isOfThisCheckout: ownPayments.current.includes(payment.qzPaymentId),
  })
  const payerOf = (account: string): Payer => ({
    account,
    formerPayments: (unsettledPayments()[account] ?? []).map(withOrigin),
  })
  const press = (order: Order) => {
    const isPayerKnown = account !== undefined && !arePaymentsWithheld()
    send({ type: 'pressed', order, payer: isPayerKnown ? payerOf(account) : undefined })
  }

  const perform = (task: Exclude<Task, DeviceTask>) => {
    switch (task.task) {
      case 'findPayer':
        return fetchAccount(client).then(
          (account) => send({ type: 'payerFound', payer: payerOf(account) }),
          onFailure,
        )
      case 'createCheckout':
        // What became of the former order is no word on this one.
        Toast.hide()
        return createCheckout[task.way](task.input).then((answer) => {
          const goOn = () => send({ type: 'checkoutAnswered', answer })
          // What has booked nothing yet goes on in front: no card is charged out of sight.
          return getNewsOnClosing(newest.current) ? whenInFront(navigation, goOn) : goOn()
        }, onFailure)
      case 'confirmCard': {
        const { sessionId, stripePaymentId } = task.card
        // The field begins anew after the card of another payment was entered above.
        const payment = hasCard
          ? confirmCardPayment(sessionId, task.billingDetails)
          : Promise.resolve({ id: stripePaymentId, status: 'RequiresPaymentMethod' })
        return payment.then(onIntent, onFailure)
      }
      case 'lookUpCard':
        return lookUpCardPayment(task.sessionId).then(onIntent, onFailure)
      case 'lookUpPayments':
        return lookUpPayments(client, task.payments).then(
          (payments) => send({ type: 'paymentsChecked', payments }),
          onFailure,
        )
      case 'navigateToHostedPayment': {
        const { qzPaymentId, redirectUrl } = task
        const checkPaymentStatusImmediately = redirectUrl === ''
        // The payment's end would close the page that a link has opened above.
        return whenInFront(navigation, () => {
          navigate('HostedPayment', { qzPaymentId, redirectUrl, checkPaymentStatusImmediately })
          setTimeout(() => send({ type: 'released' }), handOverTime)
        })
      }
      case 'handleApiError':
        showDefaultErrorToastMessage(intl)
        return reportError(task.message, reportContext)
      case 'hideFailure':
        // Below the page of a link its dialog waits, and the failure is told there.
        return isFocused && Toast.hide()
      case 'tellNothingWasSent':
        return Toast.showError(localize(messages.notSentTitle), localize(messages.notSentText))
      case 'report':
        return reportError(task.message, reportContext)
      default:
        return onScreenTask(task)
    }
  }
  useEffect(() => {
    performNewest.current = perform
    return () => (performNewest.current = undefined)
  })

  const onPaid = () => send({ type: 'ePaymentEnded', isPaid: true })
  usePaymentStatus(
    completion.kind === 'awaitingEPayment' ? completion.ePayment.qzPaymentId : undefined,
    {
      onAlternativePaymentSuccessful: onPaid,
      onBookingCreated: onPaid,
      onBookingCreationFailure: () => send({ type: 'ePaymentEnded', isPaid: false }),
      onPaymentStatusChecksTimeoutExceeded: () =>
        send({ type: 'failed', message: 'completeKelmoraPspBooking - time limit exceeded' }),
    },
  )

  const followed = completion.kind === 'idle' && isFocused ? lastPayment : undefined
  const onEnd = (end: PaymentEnd) =>
    followed && send({ type: 'paymentEnded', payment: withOrigin(followed), end })
  usePaymentStatus(followed?.qzPaymentId, {
    onBookingCreated: () => onEnd('booked'),
    onBookingCreationFailure: (status) => onEnd(isBooked(status) ? 'booked' : 'failed'),
    // It is asked after once more at the next press.
    onPaymentStatusChecksTimeoutExceeded: () => {},
  })
  useOpenOutcome(followed !== undefined || kindsWithOpenOutcome.includes(completion.kind))

  // Who left now would never learn how the payment ended. A booking that is completed on the page of a
  // link leads home all the same, and closes this screen too.
  usePreventRemove(isFocused && isUnderWay(completion), () => {})
  const tellOnClosing = useEffectEvent(() => tell(getNewsOnClosing(newest.current)))
  useEffect(() => () => tellOnClosing(), [])

  return { completion, press, send }
}

async function fetchAccount(client: ApolloClient) {
  if (arePaymentsWithheld()) await restoreUnsettledPayments()
  // The same question may still hang in a connection that was lost.
  const { data } = await client.query({
    query: EmailSettingsScreenQuery,
    fetchPolicy: 'network-only',
    context: { askAnew: true },
  })
  if (!data) throw new NoDataError()
  return data.user.auth.current.email
}

const kindsWithOpenOutcome: Completion['kind'][] = [
  'checkingPayments',
  'confirmingCard',
  'cardInDoubt',
  'handedOver',
]

const kindsUnderWay: Completion['kind'][] = [
  'findingPayer',
  'checkingPayments',
  'creatingCheckout',
  'awaitingEPayment',
  'confirmingCard',
]

/** Something has been sent and its answer is awaited. */
export function isUnderWay({ kind }: Completion) {
  return kindsUnderWay.includes(kind)
}
