import { useApolloClient } from '@apollo/client/react'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLatestAnswer } from '#/api/useLatestAnswer'
import { useIsAppInFront } from '#/platform/appState'
import { verifyOffer, type ChosenOffer, type Verdict } from './verifyOffer'

/** A request failed, so nothing is known. */
const notChecked = { kind: 'notChecked' } as const

/**
 * Verifies the offer each time the screen comes to the front; there is no verdict meanwhile. One that comes
 * when the person has gone elsewhere is not told.
 */
export function useVerdict(
  chosen: ChosenOffer,
  onVerdict: (verdict: Verdict | typeof notChecked) => void,
) {
  const client = useApolloClient()
  const isFocused = useIsFocused()
  const [visit, setVisit] = useState({ isFocused, number: 1 })
  if (isFocused !== visit.isFocused) {
    setVisit({ isFocused, number: visit.number + Number(isFocused) })
  }
  const { answer, status, askAgain } = useLatestAnswer(
    visit.number,
    () => verifyOffer(client, chosen),
    'VerifyAvailabilityScreen',
  )
  const answers = { pending: undefined, failed: notChecked, current: answer }
  const verdict = answers[status]

  const tell = useEffectEvent(onVerdict)
  const isSeen = useIsAppInFront() && isFocused
  const told = useRef(verdict)
  useEffect(() => {
    if (!isSeen) return
    if (verdict && verdict !== told.current) tell(verdict)
    told.current = verdict
  }, [verdict, isSeen])

  return { verdict, verifyAgain: askAgain }
}
