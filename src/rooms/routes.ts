import type { PricedZantorOffer, PropertyRoom } from './pricedRoomsFields'
import type { GroupedRoom } from './supplier/offerGroups'

declare module '#/navigation/routes' {
  interface Routes {
    RoomDetails: { room: PropertyRoom }
    RoomDetailsZantor: {
      groupedRooms: GroupedRoom[]
      /** Books the offer, where the rooms have only one. */
      bookRoom?: () => void
    }
    PropertyPolicy: { offer: PricedZantorOffer; hideCancellationPolicies?: boolean }
  }
}
