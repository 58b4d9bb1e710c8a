declare module '#/navigation/routes' {
  interface Routes {
    RoomDetails: { room: unknown }
    RoomDetailsZantor: { groupedRooms: unknown[]; bookRoom?: () => void }
    PropertyPolicy: { offer: unknown; hideCancellationPolicies?: boolean }
  }
}

export {}
