import { useEffect, useEffectEvent } from 'react'
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { appVersion } from '#/platform/device'
import { setConfiguration } from '#/session/localConfiguration'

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

export function keepConfiguration({ configuration }: ConfigurationAnswer) {
  setConfiguration({
    ...configuration,
    availableMealTypes: configuration.availableMealTypes.filter((code) => code !== null),
  })
}
