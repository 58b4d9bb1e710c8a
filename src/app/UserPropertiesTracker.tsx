import { useApolloClient } from '@apollo/client/react'
import { useEffect } from 'react'
import { CurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import * as Analytics from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { useUser } from '#/session/userSession'

/**
 * Tells the analytics what kind of user is logged in, anew after every change of the session. The answer
 * also renews the cache, from which the home reads whether to show the club.
 */
export function UserPropertiesTracker() {
  const client = useApolloClient()
  const [user] = useUser()

  useEffect(() => {
    if (user.kind !== 'LoggedIn') return
    client
      .query({ query: CurrentUserInfoQuery, fetchPolicy: 'network-only' })
      .then(({ data }) => {
        const current = data?.user.auth.current
        if (!current) return
        Analytics.setUserProperty({
          userType: current.isMarketer
            ? 'marketeer'
            : current.hasCashbackConnection
              ? 'cb_user'
              : 'qz_user',
          aurelis: !!current.aurelisRole,
        })
      })
      .catch((error: Error) =>
        reportError(error.message, 'UserPropertiesTracker - fetch current user info failed'),
      )
  }, [client, user])

  return null
}
