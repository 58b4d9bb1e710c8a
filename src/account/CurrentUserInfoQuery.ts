import type { WatchQueryFetchPolicy } from '@apollo/client'
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

/** The flags of the logged-in user by which screens show or hide things. */
export const CurrentUserInfoQuery = graphql(`
  query CurrentUserInfo {
    user {
      auth {
        current {
          aurelisRole
          isMarketer
          hasCashbackConnection
          source
          isBetaTester
        }
      }
    }
  }
`)

export const useCurrentUserInfoQuery = (options?: {
  fetchPolicy?: WatchQueryFetchPolicy
  showsCachedData?: boolean
}) => useAppQuery(CurrentUserInfoQuery, options)
