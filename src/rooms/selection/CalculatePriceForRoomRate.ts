/*
 * Defines the query that prices one room rate for a given input and answers with a status, the
 * total and a list of single prices.
 */
import { graphql } from '#/api/graphql'
import { PriceFields } from '#/display/priceFields'

export const CalculatePriceForRoomRate = graphql(
  `
    query CalculatePriceForRoomRate($input: CalculateRoomRatePriceInput!) {
      calculatePriceForRoomRate(input: $input) {
        status
        pricedRoomRate {
          totalPrice {
            ...PriceFields
          }
          prices {
            price {
              ...PriceFields
            }
          }
        }
      }
    }
  `,
  [PriceFields],
)
