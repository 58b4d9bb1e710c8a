/*
 * Fetches the user's email address. The query itself is exported too, because the password screen
 * runs it outside React's rendering.
 */
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

export const EmailSettingsScreenQuery = graphql(`
  query CurrentUserInfo {
    user {
      auth {
        current {
          email
        }
      }
    }
  }
`)

export const useEmailSettingsScreenQuery = () =>
  useAppQuery(EmailSettingsScreenQuery, { showsCachedData: true })
