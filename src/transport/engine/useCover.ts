import { useEffect, useState } from 'react'
import { type Cover } from './judgeEngineAddress'

/** A page that has loaded needs a moment to hide what is not for the app. */
const liftDelay = 1000
/** Nothing may follow the page on which the engine works: then the person has to get away from it. */
const patience = 15_000

/** What lies over the engine's page, if anything. */
export function useCover(first: Cover) {
  const [state, setState] = useState<{ cover?: Cover; isLifting?: boolean }>({ cover: first })

  useEffect(() => {
    if (!state.isLifting) return
    const timer = setTimeout(() => setState({}), liftDelay)
    return () => clearTimeout(timer)
  }, [state.isLifting])

  const isSpinning = state.cover === 'spinner'
  const [isStuck, setIsStuck] = useState(false)
  useEffect(() => {
    if (!isSpinning) return
    const timer = setTimeout(() => setIsStuck(true), patience)
    return () => {
      clearTimeout(timer)
      setIsStuck(false)
    }
  }, [isSpinning])

  return {
    cover: state.cover,
    /** Nobody leaves while the engine works, unless it takes too long. */
    canLeave: !isSpinning || isStuck,
    /** A cover that is up already stays as it is. */
    putUp: (cover: Cover) => setState((current) => (current.cover ? current : { cover })),
    liftSoon: () => setState(({ cover }) => ({ cover, isLifting: !!cover })),
    liftNow: () => setState({}),
  }
}
