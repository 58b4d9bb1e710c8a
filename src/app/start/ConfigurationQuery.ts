import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent } from 'react'
import { ask } from '#/api/ask'
import { graphql, type ResultOf } from '#/api/graphql'
import { keepTrue } from '#/api/keptTrue'
import { useAppQuery } from '#/api/useAppQuery'
import { appVersion } from '#/platform/device'
import { setConfiguration } from '#/session/localConfiguration'
import { untilReleased } from '#/ui/forms/heldForm'

export const ConfigurationQuery = graphql(`
  query ($version: String!) {
    nativeAppVersion(version: $version)
    configuration {
      maxBookableDays
      emailCustomerCare
      maxChildrenAge
      campaignIsActive
      availableMealTypes
    }
  }
`)

type ConfigurationAnswer = ResultOf<typeof ConfigurationQuery>

const askAgainAfter = 5000

/** Asks whether this version of the app may still be used, and goes on asking while that fails. */
export function useConfigurationQuery({ skip }: { skip: boolean }) {
  const result = useAppQuery(ConfigurationQuery, {
    variables: { version: appVersion },
    fetchPolicy: 'no-cache',
    skip,
  })

  const hasFailed = result.state === 'error'
  const askAgain = useEffectEvent(result.refetch)
  useEffect(() => {
    if (!hasFailed) return
    const timer = setInterval(askAgain, askAgainAfter)
    return () => clearInterval(timer)
  }, [hasFailed])

  return result
}

/** Once it is known, only what it says is taken over: a version that is needed waits for the next start. */
export function useKeptConfiguration({ isKnown }: { isKnown: boolean }) {
  const client = useApolloClient()
  useEffect(() => {
    if (!isKnown) return
    const askAnew = async () => {
      const variables = { version: appVersion }
      const answer = await ask(client, ConfigurationQuery, variables).catch(() => undefined)
      // An order may have been sent meanwhile.
      await untilReleased()
      if (answer) keepConfiguration(answer)
      return answer
    }
    return keepTrue({ askAnew })
  }, [isKnown, client])
}

export function keepConfiguration({ configuration }: ConfigurationAnswer) {
  setConfiguration({
    ...configuration,
    availableMealTypes: configuration.availableMealTypes.filter((code) => code !== null),
  })
}
