import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const DeepLinkQuery = graphql(`
  query DeepLinkQuery($id: String!) {
    deepLinkHotelDetail(id: $id) {
      hotelId
      checkInDate
      checkOutDate
      rooms {
        adultsCount
        childrenAges
      }
    }
  }
`)

export type DeepLinkHotelDetail = NonNullable<ResultOf<typeof DeepLinkQuery>['deepLinkHotelDetail']>

export const useDeepLinkQuery = (id: string) =>
  useAppQuery(DeepLinkQuery, { variables: { id }, fetchPolicy: 'cache-first' })
