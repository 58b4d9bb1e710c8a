import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const AurelisRoleQuery = graphql(`
  query CurrentUserInfo {
    user {
      auth {
        current {
          aurelisRole
        }
      }
    }
  }
`)

/** The club role of the logged-in user. */
export const useAurelisRoleQuery = () => useAppQuery(AurelisRoleQuery)

export type AurelisRole = ReturnType<typeof graphql.scalar<'AurelisRole'>>

/** Only these two roles may book with the club. */
export function isClubMember(role?: AurelisRole | null): role is 'QO2_RISING_STAR' | 'QO2_VIP' {
  return role === 'QO2_RISING_STAR' || role === 'QO2_VIP'
}
