import type { ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { outdate } from '#/api/client/cacheEra'
import { graphql, type ResultOf } from '#/api/graphql'
import { useKeptTrue } from '#/api/keptTrue'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'
import { CashbackInfoFields } from '#/display/property/propertyFields'
import { toRoomInputs } from '#/search/roomGuests'
import type { Stay } from '#/search/stay'
import { PricedRoomFields, PricedZantorOfferFields, ZantorRoomFields } from './pricedRoomsFields'

export const PricedRoomsQuery = graphql(
  `
    query PricedRoomsQuery(
      $id: String!
      $arrival: String!
      $departure: String!
      $requestId: String!
      $rooms: [RoomInput!]!
      $isZantor: Boolean!
    ) {
      searchPropertyAvailabilities(
        input: {
          propertyId: $id
          arrival: $arrival
          departure: $departure
          requestId: $requestId
          rooms: $rooms
        }
      ) {
        status
        data {
          property {
            id
            cashbackInfo {
              ...CashbackInfoFields
            }
            dealTypes {
              type_: type
              dealPercent
              dealValue
              client
            }
            voyaroProperty {
              id
              bonusesCount
              rooms {
                id
                name
                occupancyMax
                occupancyMin
                occupancyStd
                description
                photos {
                  url
                }
              }
            }
          }
          pricedRoomsZantor @include(if: $isZantor) {
            requestId
            cheapest {
              price {
                ...PriceFields
              }
              mode
            }
            offers {
              price {
                ...PriceFields
              }
              dealPrice {
                ...PriceFields
              }
              dealPriceDifference {
                ...PriceFields
              }
            }
            groupedRoomMealTypeOffers {
              rooms {
                ...ZantorRoomFields
              }
              roomMealTypeOffers {
                mealType
                offers {
                  ...PricedZantorOfferFields
                }
              }
            }
          }
          pricedRoomsVoyaro @skip(if: $isZantor) {
            cheapest {
              price {
                ...PriceFields
              }
              mode
            }
            rooms {
              ...PricedRoomFields
            }
          }
        }
      }
    }
  `,
  [CashbackInfoFields, PricedRoomFields, PricedZantorOfferFields, ZantorRoomFields, PriceFields],
)

/** What can be booked at a property for a stay. */
export type PricedRooms = NonNullable<
  ResultOf<typeof PricedRoomsQuery>['searchPropertyAvailabilities']['data']
>

/** The offers for one combination of rooms, by meal plan. */
export type GroupedRoomMealTypeOffers = NonNullable<
  PricedRooms['pricedRoomsZantor']
>['groupedRoomMealTypeOffers'][number]

interface Question extends Stay {
  id: string
  /** That of the search result that led to the property. */
  requestId?: string | null
  /** Asks for the supplier's offers, otherwise for rooms of the own inventory. */
  isZantor: boolean
}

/** No price is taken from an earlier visit. */
export const usePricedRoomsQuery = (question: Question) =>
  useKeptTrue(
    useAppQuery(PricedRoomsQuery, {
      variables: toVariables(question),
      fetchPolicy: 'no-cache',
    }),
  )

export async function fetchPricedRooms(client: ApolloClient, question: Question) {
  const answer = await ask(client, PricedRoomsQuery, toVariables(question))
  return answer?.searchPropertyAvailabilities.data
}

const toVariables = ({ id, dates, guests, requestId, isZantor }: Question) => ({
  id,
  arrival: dates.checkIn,
  departure: dates.checkOut,
  requestId: requestId ?? '',
  rooms: toRoomInputs(guests),
  isZantor,
})

/** After a room was sold to someone else or has changed its price: an open page asks again. */
export const outdatePricedRooms = () => outdate(PricedRoomsQuery)
