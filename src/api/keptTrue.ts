import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { followAppState, isAppInFront } from '#/platform/appState'
import { untilReleased } from '#/ui/forms/heldForm'
import { untilAwake, untilConnected } from './connectivity'
import type { QueryResult } from './useAppQuery'

/** In milliseconds. After it others may have changed what is on view. */
const longAbsence = 15 * 60_000

interface Rule {
  /** Gives nothing when it has failed: it is then tried again at the next return or visit. */
  askAnew: () => unknown
  /** Whose question it is. Without a screen the whole app has asked. */
  screen?: Screen
  /** Whether there is no answer to show. */
  hasFailed?: () => boolean
  /** Tells what else makes an answer out of date. Gives back how to stop. */
  alsoOutdatedBy?: (outdate: () => void) => () => void
  /** Whether the screen got an answer that was out of date. */
  beginsOutdated?: boolean
  /** Called as the person comes back from a long absence: asking anew may have to wait. */
  onOutdated?: () => void
}

interface Screen {
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>
  route: string
}

/**
 * Asks anew after a long absence: as soon as there is a connection, the screen is in front, and no order
 * holds its form. Gives back how to stop.
 */
export function keepTrue({
  askAnew,
  screen,
  hasFailed,
  alsoOutdatedBy,
  beginsOutdated = false,
  onOutdated,
}: Rule): () => void {
  let isOutdated = false
  let leftAt = Date.now()
  let latestLook = 0

  const look = async () => {
    const thisLook = ++latestLook
    await untilAwake()
    await untilConnected()
    await untilReleased(screen?.route)
    if (thisLook !== latestLook || !isAppInFront() || screen?.navigation.isFocused() === false)
      return
    if (!isOutdated && !hasFailed?.()) return
    isOutdated = false
    if (!(await askAnew())) isOutdated = true
  }
  const outdate = () => {
    isOutdated = true
    void look()
  }

  const stops = [
    followAppState((isInFront) => {
      if (!isInFront) leftAt = Date.now()
      else if (Date.now() - leftAt >= longAbsence) {
        onOutdated?.()
        outdate()
      } else void look()
    }),
    screen?.navigation.addListener('focus', look),
    alsoOutdatedBy?.(outdate),
  ]
  // What is followed may begin with its present state, for which the screen asks by itself.
  isOutdated = beginsOutdated
  if (isOutdated) void look()
  return () => {
    latestLook++
    stops.forEach((stop) => stop?.())
  }
}

/** Keeps true what lies outside of a query's result, such as a long answer or prices that were handed on. */
export function useRenewal(rule: Omit<Rule, 'screen'>) {
  const screen = useScreen()
  const askAnew = useEffectEvent(rule.askAnew)
  const hasFailed = useEffectEvent(() => rule.hasFailed?.() ?? false)
  const keep = useEffectEvent(() =>
    keepTrue({ ...rule, askAnew: () => askAnew(), hasFailed: () => hasFailed(), screen }),
  )
  useEffect(() => keep(), [])
}

/**
 * For a query whose answer others can change. The former one stays on view until there is a new one, also
 * after a failure. Until then it `isOutdated`, which a page that is handed its prices has to know.
 */
export function useKeptTrue<Data>(
  result: QueryResult<Data>,
  alsoOutdatedBy?: Rule['alsoOutdatedBy'],
): QueryResult<Data> & { isOutdated: boolean } {
  const [isOutdated, setIsOutdated] = useState(false)
  useRenewal({
    async askAnew() {
      const answer = await result.refetch()
      if (answer) setIsOutdated(false)
      return answer
    },
    hasFailed: () => result.state === 'error',
    alsoOutdatedBy,
    onOutdated: () => setIsOutdated(true),
  })
  return { ...result, isOutdated }
}

export function useScreen(): Screen {
  return { navigation: useNavigation(), route: useRoute().key }
}
