import { type ApolloClient } from '@apollo/client'
import { graphql, type ResultOf } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'
import { PriceFields } from '#/display/priceFields'

/** Whether the user is a member of the cashback programme. A balance that is absent is empty. */
export const UserCashbackStatusQuery = graphql(
  `
    query UserCashbackStatus {
      user {
        auth {
          userCashbackStatus {
            isCashbackUser
            directCashbacknfo {
              eVoucherPrice {
                ...PriceFields
              }
              eVoucherOnBehalfOfMarketerPrice {
                ...PriceFields
              }
              cashbackTotalPrice {
                ...PriceFields
              }
              tessarinPrice {
                ...PriceFields
              }
              cashbackTotalPoints
            }
          }
        }
      }
    }
  `,
  [PriceFields],
)

export type CashbackStatusResponse = ResultOf<
  typeof UserCashbackStatusQuery
>['user']['auth']['userCashbackStatus']

export async function fetchUserCashbackStatus(client: ApolloClient) {
  const { data } = await client.query({ query: UserCashbackStatusQuery, ...askingAnew })
  return data?.user.auth.userCashbackStatus
}
