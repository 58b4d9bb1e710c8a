import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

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

export type ConfigurationAnswer = ResultOf<typeof ConfigurationQuery>

/** Asks whether this version of the app may still be used, once there is somebody to ask. */
export const useConfigurationQuery = (version: string, { skip }: { skip: boolean }) =>
  useAppQuery(ConfigurationQuery, { variables: { version }, fetchPolicy: 'no-cache', skip })
