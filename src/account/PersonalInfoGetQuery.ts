import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

export const PersonalInfoGetQuery = graphql(`
  query CurrentUserInfo {
    user {
      auth {
        current {
          newsletter
          email
          locale
          preferredCurrency {
            currency
          }
          primaryAddress {
            firstName
            gender
            lastName
            street
            zip
            city
            countryId
            telephone
            birthDate
            createdAt
            modifiedAt
            title
          }
        }
      }
    }
  }
`)

export type PersonalInfo = ResultOf<typeof PersonalInfoGetQuery>['user']['auth']['current']
export type PrimaryAddress = NonNullable<PersonalInfo['primaryAddress']>

/** The profile of the logged-in user, asked for anew by every screen: it may have changed elsewhere. */
export const usePersonalInfoGetQuery = (options?: { skip?: boolean }) =>
  useAppQuery(PersonalInfoGetQuery, { ...options, fetchPolicy: 'no-cache' })
