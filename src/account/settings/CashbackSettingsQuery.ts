/*
 * Fetches whether the user has a cashback connection, together with the balances in money and
 * points.
 */
import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'

/**
 * The price's fields come from a shared fragment, which must also be listed in the second argument
 * for the spread to resolve.
 */
const CashbackSettingsQuery = graphql(
  `
    query CurrentUserInfo {
      user {
        auth {
          current {
            hasCashbackConnection
          }
          userCashbackStatus {
            directCashbacknfo {
              cashbackTotalPrice {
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

export const useCashbackSettingsQuery = () =>
  useAppQuery(CashbackSettingsQuery, { showsCachedData: true })
