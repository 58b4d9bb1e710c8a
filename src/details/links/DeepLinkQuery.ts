import { graphql, type ResultOf } from '#/api/graphql'

export const DeepLinkQuery = graphql(`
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
