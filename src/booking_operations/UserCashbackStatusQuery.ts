import { type ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { graphql, type ResultOf } from '#/api/graphql'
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
  const data = await ask(client, UserCashbackStatusQuery, {})
  return data?.user.auth.userCashbackStatus
}
