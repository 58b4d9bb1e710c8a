import type { PricedZantorOffer, PropertyRoom, ZantorRoom } from './pricedRoomsFields'

declare module '#/navigation/routes' {
  interface Routes {
    RoomDetails: { room: PropertyRoom }
    RoomDetailsZantor: {
      groupedRooms: { room: ZantorRoom; count: number }[]
      /** Books the offer, where the rooms have only one. */
      bookRoom?: () => void
    }
    PropertyPolicy: { offer: PricedZantorOffer; hideCancellationPolicies?: boolean }
  }
}
