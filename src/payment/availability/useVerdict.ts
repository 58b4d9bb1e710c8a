import { useApolloClient } from '@apollo/client/react'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { verifyOffer, type ChosenOffer, type Verdict } from './verifyOffer'

/**
 * Verifies the offer each time the screen comes to the front; there is no verdict meanwhile. An answer
 * that comes when the person has gone elsewhere is dropped.
 */
export function useVerdict(chosen: ChosenOffer, onVerdict: (verdict: Verdict) => void) {
  const client = useApolloClient()
  const isFocused = useIsFocused()
  const [wasFocused, setWasFocused] = useState(isFocused)
  const [verdict, setVerdict] = useState<Verdict>()
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused)
    if (isFocused) setVerdict(undefined)
  }

  const verify = useEffectEvent(() => verifyOffer(client, chosen))
  const tell = useEffectEvent(onVerdict)
  const isWanted = isFocused && !verdict
  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    void verify().then((answer) => {
      if (!isCurrent) return
      setVerdict(answer)
      tell(answer)
    })
    return () => {
      isCurrent = false
    }
  }, [isWanted])

  return { verdict, verifyAgain: () => setVerdict(undefined) }
}
