import { useEffect, useEffectEvent } from 'react'
import { useIsConnected } from '#/api/connectivity'
import { keepConfiguration, useConfigurationQuery } from './ConfigurationQuery'

interface Props {
  onPassed: () => void
  onUpgradeNeeded: () => void
}

/**
 * After a start without a connection: asks the gate's question, unseen, once there is one. A newer
 * version that can wait is offered at the next start.
 */
export function BelatedGate({ onPassed, onUpgradeNeeded }: Props) {
  const result = useConfigurationQuery({ skip: !useIsConnected() })
  const answer = result.state === 'data' ? result.data : undefined

  const follow = useEffectEvent(() => {
    if (!answer) return
    if (answer.nativeAppVersion === 'MUST_UPDATE') return onUpgradeNeeded()
    keepConfiguration(answer)
    onPassed()
  })
  useEffect(() => follow(), [answer])

  return null
}
