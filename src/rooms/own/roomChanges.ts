import type { RoomSelection, RoomWithChildren } from '../selection/roomsSelections'

/** The children of the rooms that go are without a room again. */
export function withRoomsCount(entry: RoomSelection, roomsCount: number): RoomSelection {
  return { ...entry, roomsCount, roomsWithChildren: entry.roomsWithChildren.slice(0, roomsCount) }
}

/**
 * Other children for one of the rooms with children, which then needs a new price. The index after
 * the last one starts another such room; without children the room is an ordinary one again.
 */
export function withChildrenAges(
  entry: RoomSelection,
  roomIndex: number,
  childrenAges: readonly number[],
): RoomSelection {
  const changed: RoomWithChildren[] = childrenAges.length
    ? [{ price: { state: 'notCalculated' }, childrenAges }]
    : []
  const roomsWithChildren = [...entry.roomsWithChildren]
  roomsWithChildren.splice(roomIndex, 1, ...changed)
  return { ...entry, roomsWithChildren }
}
