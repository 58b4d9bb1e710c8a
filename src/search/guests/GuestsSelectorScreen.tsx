/*
 * Lets the user put together the rooms of a search and their guests. The rooms live in local state
 * while they are edited: a `RoomBlock` reports a change or a deletion, and the state gets a new
 * array. Only saving hands it on, to the `setGuests` of the route or else to the current search.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { IconAction } from '#/ui/IconAction'
import { Sizes } from '#/ui/theme'
import { areDefaultGuests, getNewRoomGuestsItem } from '../roomGuests'
import { useSearchFilters } from '../searchFilters'
import { GuestsPage } from './GuestsPage'
import { messages } from './messages'
import { RoomBlock } from './RoomBlock'
import { maxRooms, type RoomChange } from './roomChanges'

export default function GuestsSelectorScreen() {
  const localize = useLocalize()
  const search = useSearchFilters()
  const { guests, setGuests } = useRouteParams<'GuestsSelector'>()
  // Read on the first render only; later changes of the params do not reset what is being edited.
  const [rooms, setRooms] = useState(guests ?? [getNewRoomGuestsItem()])

  // The updater form applies `change` to the latest rooms, so presses that come before a render
  // add up.
  const changeRoom = (changed: number, change: RoomChange) =>
    setRooms((rooms) => rooms.map((room, index) => (index === changed ? change(room) : room)))

  return (
    <GuestsPage
      canClear={!areDefaultGuests(rooms)}
      onClear={() => setRooms([getNewRoomGuestsItem()])}
      onSave={() => (setGuests ?? search.setGuests)(rooms)}
    >
      {rooms.map((room, index) => (
        <RoomBlock
          key={index}
          room={room}
          number={index + 1}
          onChange={(change) => changeRoom(index, change)}
          onDelete={() => setRooms(rooms.filter((_, other) => other !== index))}
        />
      ))}
      {rooms.length < maxRooms && (
        <View style={styles.add}>
          <IconAction
            icon={require('../../../assets/images/qz-icon-add.webp')}
            text={localize(messages.add)}
            onPress={() => setRooms([...rooms, getNewRoomGuestsItem()])}
          />
        </View>
      )}
    </GuestsPage>
  )
}

const styles = StyleSheet.create({
  add: { alignItems: 'flex-start', paddingVertical: Sizes.gutter * 0.75 },
})
