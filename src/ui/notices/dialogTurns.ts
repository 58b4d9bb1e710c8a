import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { createContext, useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { isAppInFront } from '#/platform/appState'

interface Turn {
  dialog: symbol
  stage: 'opening' | 'open' | 'going'
}

/**
 * The one dialog there is, until it has faded. iOS never shows another one before, and one that is closed
 * while it opens, or opened while it closes, stays in the way of everything.
 */
const turn = makeVar<Turn | undefined>(undefined)
/** Those that are wanted, in their order. */
const queue: symbol[] = []
/** For what the system may never tell of the present stage. */
let deadline: ReturnType<typeof setTimeout> | undefined

/** The stage of a dialog, which has none while it waits for its turn. */
export function useTurn(isWanted: boolean) {
  const [dialog] = useState(() => Symbol('dialog'))
  const now = useReactiveVar(turn)
  useEffect(() => {
    if (!isWanted) return
    queue.push(dialog)
    passTurnSoon()
    return () => {
      queue.splice(queue.indexOf(dialog), 1)
      passTurnSoon()
    }
  }, [dialog, isWanted])
  // The system takes it away with its screen, and tells nobody.
  useEffect(() => () => close(dialog), [dialog])
  return { dialog, stage: now?.dialog === dialog ? now.stage : undefined }
}

/** The stage of the dialog that is there, whichever it is. */
export const useDialogStage = () => useReactiveVar(turn)?.stage

export const IsWithinDialog = createContext(false)

/** React may end an effect and begin it anew at once, which changes nothing. */
const passTurnSoon = () => void Promise.resolve().then(passTurn)

function passTurn() {
  const now = turn()
  const next = queue[0]
  if (now?.stage === 'open' && now.dialog !== next) close(now.dialog)
  else if (!now && next) open(next)
}

function enter(next: Turn | undefined) {
  clearTimeout(deadline)
  turn(next)
}

function open(dialog: symbol) {
  if (Platform.OS !== 'ios') return enter({ dialog, stage: 'open' })
  enter({ dialog, stage: 'opening' })
  giveTimeToOpen(dialog)
}

/**
 * While a sheet of its own is open, iOS refuses a dialog without a word: it is tried again. The word that
 * one is open may come late, but not by seconds in which the app is awake and in front.
 */
function giveTimeToOpen(dialog: symbol, seconds = 5) {
  deadline = setTimeout(() => {
    if (seconds > 0) return giveTimeToOpen(dialog, isAppInFront() ? seconds - 1 : seconds)
    // One that can never open keeps no other waiting.
    if (queue[0] === dialog) queue.push(...queue.splice(0, 1))
    close(dialog)
  }, 1000)
}

export function endOpening(dialog: symbol) {
  const now = turn()
  if (now?.dialog !== dialog || now.stage !== 'opening') return
  enter({ dialog, stage: 'open' })
  passTurn()
}

function close(dialog: symbol) {
  const now = turn()
  if (now?.dialog !== dialog || now.stage === 'going') return
  enter({ dialog, stage: 'going' })
  // Android says nothing, and needs so long until a field under the dialog can open the keyboard.
  deadline = setTimeout(() => endTurn(dialog), Platform.OS === 'android' ? 200 : 1000)
}

export function endTurn(dialog: symbol) {
  const now = turn()
  if (now?.dialog !== dialog || now.stage !== 'going') return
  enter(undefined)
  passTurn()
}
