import { useEffect, useEffectEvent, useState } from 'react'
import { type Cover } from './judgeEngineAddress'

/** A page that has loaded needs a moment to hide what is not for the app. */
const liftDelay = 1000
/** Nothing may follow what the engine works on: then the person has to get away from it. */
const patience = 15_000

/** What lies over the engine's page, if anything, and whether the person can leave it. */
export function useCover(first: Cover) {
  const [state, setState] = useState<{ cover?: Cover; isLifting?: boolean; isStuck?: boolean }>({
    cover: first,
  })
  const [isSending, setIsSending] = useState(false)
  const isSpinning = state.cover === 'spinner'

  useLimit(!!state.isLifting, liftDelay, () => setState({}))
  useLimit(isSpinning, patience, () => setState((current) => ({ ...current, isStuck: true })))
  useLimit(isSending, patience, () => setIsSending(false))

  return {
    cover: state.cover,
    /** Nobody leaves while the engine works, as it may be booking, unless it takes too long. */
    canLeave: !isSending && (!isSpinning || !!state.isStuck),
    /** A form is on its way to the engine, or has been answered. */
    setIsSending,
    /** A cover that is up already stays as it is. */
    putUp: (cover: Cover) => setState((current) => (current.cover ? current : { cover })),
    liftSoon: () => setState((current) => ({ ...current, isLifting: !!current.cover })),
    liftNow() {
      setState({})
      setIsSending(false)
    },
  }
}

/** Calls `end` once it has been on for so long. */
function useLimit(isOn: boolean, duration: number, end: () => void) {
  const onEnd = useEffectEvent(end)
  useEffect(() => {
    if (!isOn) return
    const timer = setTimeout(() => onEnd(), duration)
    return () => clearTimeout(timer)
  }, [isOn, duration])
}
