import { useEffect, useState } from 'react'
import { type Cover } from './judgeEngineAddress'

/** A page that has loaded needs a moment to hide what is not for the app. */
const liftDelay = 1000

/** What lies over the engine's page, if anything. */
export function useCover(first: Cover) {
  const [state, setState] = useState<{ cover?: Cover; isLifting?: boolean }>({ cover: first })

  useEffect(() => {
    if (!state.isLifting) return
    const timer = setTimeout(() => setState({}), liftDelay)
    return () => clearTimeout(timer)
  }, [state.isLifting])

  return {
    cover: state.cover,
    /** A cover that is up already stays as it is. */
    putUp: (cover: Cover) => setState((current) => (current.cover ? current : { cover })),
    liftSoon: () => setState(({ cover }) => ({ cover, isLifting: !!cover })),
    liftNow: () => setState({}),
  }
}
