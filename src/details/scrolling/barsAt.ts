import { getRoomPhotosHeight } from '#/rooms/supplier/roomPhotosHeight'

/** Where something lies in the list, from its upper to its lower edge. */
export interface Span {
  top: number
  bottom: number
}

export interface Layout<Room> {
  /** The block over which the price bar steps aside. */
  roomBlock?: Span
  rooms: readonly (Span & { room: Room })[]
}

export interface Screen {
  width: number
  height: number
  statusBarHeight: number
}

/**
 * The bars of a page that is scrolled to `y`. An offer group is named from where its photos and its
 * title have left the screen until shortly before its end.
 */
export function barsAt<Room>(y: number, { roomBlock, rooms }: Layout<Room>, screen: Screen) {
  const { height, statusBarHeight } = screen
  const isOverRoomBlock =
    roomBlock !== undefined &&
    y > roomBlock.top - 0.8 * height - statusBarHeight &&
    y < roomBlock.bottom - statusBarHeight
  const headerHeight = getRoomPhotosHeight(screen) + 60
  const active = rooms.find(({ top, bottom }) => y > top + headerHeight && y < bottom - 70)
  return {
    isPriceBarVisible: !isOverRoomBlock,
    activeRoom: isOverRoomBlock ? active?.room : undefined,
  }
}
