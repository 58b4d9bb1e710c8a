import { type ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { graphql, type ResultOf } from '#/api/graphql'
import { PriceCalculationFields } from '#/bookings/bookingFields'
import { PriceFields } from '#/display/priceFields'
import { type BookingInput } from './bookingInput'

/** What a booking costs with its deals, code and balances. The app works out none of this itself. */
export const CheckoutRecalculateFinalPriceQuery = graphql(
  `
    query RecalculateFinalPrice($input: BookingInput!) {
      user {
        auth {
          payment {
            recalculateFinalPrice(input: $input) {
              ...PriceCalculationFields
              depositPrice {
                ...PriceFields
              }
              remainingPrice {
                ...PriceFields
              }
              bookingDiscount {
                qzVoucherMinPrice {
                  ...PriceFields
                }
                bookingTotalMinusVjPrice {
                  ...PriceFields
                }
                calculationWarning {
                  qzVoucher
                }
              }
            }
          }
        }
      }
    }
  `,
  [PriceCalculationFields, PriceFields],
)

export type BookingPriceCalculation = ResultOf<
  typeof CheckoutRecalculateFinalPriceQuery
>['user']['auth']['payment']['recalculateFinalPrice']

export type Discount = NonNullable<BookingPriceCalculation['bookingDiscount']>

export type QzVoucherInfo = NonNullable<NonNullable<Discount['calculationWarning']>['qzVoucher']>

export async function fetchFinalPrice(client: ApolloClient, input: BookingInput) {
  const data = await ask(client, CheckoutRecalculateFinalPriceQuery, { input })
  return data?.user.auth.payment.recalculateFinalPrice
}
