import { graphql, type ResultOf } from '#/api/graphql'
import { useKeptTrue } from '#/api/keptTrue'
import { useAppQuery } from '#/api/useAppQuery'
import { type Dayjs } from '#/i18n/dates'
import { PriceFields } from '#/display/priceFields'
import { type RoomGuests, toRoomInputs } from '#/search/roomGuests'

/** The rooms and rates that are still offered. The hotel's page has a query of the same name. */
const PricedRoomsQuery = graphql(
  `
    query PricedRoomsQuery($id: String!, $from: String!, $to: String!, $rooms: [RoomInput!]!) {
      searchPropertyAvailabilities(
        input: { propertyId: $id, arrival: $from, departure: $to, rooms: $rooms }
      ) {
        data {
          property {
            id
          }
          pricedRoomsVoyaro {
            rooms {
              roomId
              quantity
              room {
                id
                name
                description
                occupancyMax
                photos {
                  id
                  url
                  position
                }
              }
              rates {
                rate {
                  id
                  name
                  description
                  position
                }
                aurelisRole
                price1Data {
                  ...PriceFields
                }
                price2Data {
                  ...PriceFields
                }
                price3Data {
                  ...PriceFields
                }
                price4Data {
                  ...PriceFields
                }
                price5Data {
                  ...PriceFields
                }
                price6Data {
                  ...PriceFields
                }
                currency
              }
            }
          }
        }
      }
    }
  `,
  [PriceFields],
)

export type PricedRooms = ResultOf<typeof PricedRoomsQuery>

export const usePricedRoomsQuery = (id: string, from: Dayjs, to: Dayjs, guests: RoomGuests[]) =>
  useKeptTrue(
    useAppQuery(PricedRoomsQuery, {
      variables: {
        id,
        from: from.format('YYYY-MM-DD'),
        to: to.format('YYYY-MM-DD'),
        rooms: toRoomInputs(guests),
      },
      fetchPolicy: 'no-cache',
    }),
  )
