import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { whenInFront } from '#/navigation/whenInFront'
import { reportError } from '#/reporting/reportError'
import { keepSent } from '#/session/drafts'
import { getToken } from '#/session/storageItems'
import { useHeldForm } from '#/ui/forms/heldForm'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Toast } from '#/ui/notices/Toast'
import { checkConnectivity, untilConnected } from './connectivity'
import { isHandledByApp } from './errorCode'

/** The backend has answered that it does not carry the order out. After any other failure it may have. */
export class RefusedOrder extends Error {
  name = 'RefusedOrder'
}

/** Where the order's screen is when its outcome is known. */
type Place = 'inFront' | 'covered' | 'closed'

interface OrderSteps<Answer> {
  /** Names the order in the report of its failure. */
  context: string
  /** Gives the answer to an order that was carried out, and is rejected otherwise. */
  run: () => Promise<Answer | undefined>
  /** Finds out what became of an order without an answer: nothing, if things stand as before. */
  lookUp?: () => Promise<Answer | undefined>
  /** Servers limit logins: such a look-up ends after its third try, answered or not. */
  looksByLogin?: boolean
  /** Only from a screen in front may it open another. It throws for an answer that is a failure. */
  onDone?: (answer: Answer, place: Place) => void
  /** The context of such a failure, if it is told apart from that of the request. */
  answerContext?: string
  /** Tells of a failure in place of the usual toast, as long as the screen is in front. */
  onFailure?: () => void
  /** Kept out of the report: a server's message can quote what it was sent. */
  secrets?: string[]
  /**
   * For an outcome that changes the whole app, as a login does. Below the page of a link it waits until its
   * screen is in front again. Nothing comes of it once that is closed, or somebody has logged in meanwhile.
   */
  endsInFront?: boolean
}

/**
 * Sends orders to the backend, never a second while one is on its way. An order is done or refused; one
 * whose answer was lost is looked up first, for as long as that takes. The outcome is told to its sender
 * also on other screens, but to nobody who has taken over the device.
 *
 * With a subject, no other screen sends an order on the same one meanwhile. Until then the form on the
 * screen stays as it is; a page that is there to read is left free.
 */
export function useOrder(subject?: string, { leavesPageFree = false } = {}) {
  const navigation = useNavigation()
  const { key: route } = useRoute()
  const formatter = useIntl()
  const [own] = useState(() => Symbol('order'))
  const key = subject ?? own
  const isSending = useReactiveVar(onTheirWay).has(key)
  useHeldForm(isSending && !leavesPageFree)

  const findPlace = (): Place => {
    if (navigation.isFocused()) return 'inFront'
    return navigation.getState()?.routes.some((open) => open.key === route) ? 'covered' : 'closed'
  }

  async function send<Answer>(order: OrderSteps<Answer>) {
    // A second press can come before the next drawing.
    if (onTheirWay().has(key)) return
    onTheirWay(new Set(onTheirWay()).add(key))
    const releaseDrafts = keepSent(route, subject !== undefined)
    let hasFailed = false
    // What became of the former order is no word on this one.
    Toast.hide()
    const sender = await getToken()
    const isStillSender = async () =>
      (!sender && !order.endsInFront) || sender === (await getToken())

    const fail = async (error: unknown, context: string) => {
      hasFailed = true
      if (!(await isStillSender())) return
      const message = error instanceof Error ? error.message : String(error)
      reportError((order.secrets ?? []).reduce(leaveOut, message), context)
      if (order.onFailure && navigation.isFocused()) order.onFailure()
      else showDefaultErrorToastMessage(formatter)
    }
    const finish = async (answer: Answer) => {
      if (order.endsInFront) {
        if (findPlace() === 'closed') return
        await new Promise<void>((resolve) => whenInFront(navigation, resolve))
      }
      if (await isStillSender()) order.onDone?.(answer, findPlace())
    }

    await carryOut(order, isStillSender).then(
      (answer) =>
        finish(answer).catch((error) => fail(error, order.answerContext ?? order.context)),
      (error) => fail(error, order.context),
    )
    releaseDrafts(hasFailed)
    const others = new Set(onTheirWay())
    others.delete(key)
    onTheirWay(others)
  }

  return { send, isSending }
}

const onTheirWay = makeVar<ReadonlySet<string | symbol>>(new Set())

async function carryOut<Answer>(
  { run, lookUp, looksByLogin }: OrderSteps<Answer>,
  isStillSender: () => Promise<boolean>,
): Promise<Answer> {
  // What could become unknown is not sent into the void.
  if (lookUp && !(await checkConnectivity())) throw new Error('No connection')
  // It would be carried out for whoever has logged in meanwhile.
  if (!(await isStillSender())) throw new Error('The sender has logged out')
  try {
    const answer = await run()
    if (answer === undefined) throw new Error('Empty data')
    return answer
  } catch (error) {
    const isUnknown = !(error instanceof RefusedOrder) && !isHandledByApp(error as Error)
    const answer =
      lookUp && isUnknown ? await findOut(lookUp, isStillSender, looksByLogin) : undefined
    if (answer === undefined) throw error
    return answer
  }
}

/**
 * The backend may still be at work on it: that nothing has changed is believed the third time. Each look
 * that fails doubles the pause, and an answer ends that: nobody is held for long after an outage.
 */
async function findOut<Answer>(
  lookUp: () => Promise<Answer | undefined>,
  isStillSender: () => Promise<boolean>,
  looksByLogin = false,
) {
  let looks = 0
  let pause = 0
  while (await isStillSender()) {
    const answer = await lookUp().then(
      (answer) => {
        pause = ++looks * shortestPause
        return answer
      },
      () => {
        if (looksByLogin) looks++
        pause = Math.min(2 * pause || shortestPause, longestPause)
        return undefined
      },
    )
    if (answer !== undefined || looks === 3) return answer
    await new Promise((resolve) => setTimeout(resolve, pause))
    await untilConnected()
  }
  return undefined
}

const shortestPause = 3000
const longestPause = 30_000

function leaveOut(message: string, secret: string) {
  const quoted = JSON.stringify(secret).slice(1, -1)
  return message.replaceAll(quoted, '(secret)').replaceAll(secret, '(secret)')
}
