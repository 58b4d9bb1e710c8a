import { useRef, useState } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { areDefaultGuests, getNewRoomGuestsItem } from '../roomGuests'
import { useSearchFilters } from '../searchFilters'
import { messages } from './messages'
import { RoomAction } from './RoomAction'
import { RoomBlock } from './RoomBlock'
import { maxRooms, type RoomChange } from './roomChanges'

export default function GuestsSelectorScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const search = useSearchFilters()
  const { guests, setGuests } = useRouteParams<'GuestsSelector'>()
  const [rooms, setRooms] = useState(guests ?? [getNewRoomGuestsItem()])
  const { scrollPosY, scrollProps } = useScrollPosY()
  const list = useRef<ScrollView>(null)
  useStatusBar('DarkContentWhite')

  const changeRoom = (changed: number, change: RoomChange) =>
    setRooms((rooms) => rooms.map((room, index) => (index === changed ? change(room) : room)))

  const clear = () => {
    setRooms([getNewRoomGuestsItem()])
    list.current?.scrollTo({ y: 0, animated: false })
  }

  const save = () => {
    const handOver = setGuests ?? search.setGuests
    handOver(rooms)
    goBack()
  }

  return (
    <HeaderScreenContainer
      scrollPosY={scrollPosY}
      headerRight={
        <View style={styles.clear}>
          <NavBarTextButton
            intlText={messages.clear}
            onPress={clear}
            isActive={!areDefaultGuests(rooms)}
          />
        </View>
      }
    >
      <Animated.ScrollView ref={list} {...scrollProps} contentContainerStyle={styles.rooms}>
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
            <RoomAction
              icon={require('../../../assets/images/qz-icon-add.webp')}
              text={localize(messages.add)}
              onPress={() => setRooms([...rooms, getNewRoomGuestsItem()])}
            />
          </View>
        )}
      </Animated.ScrollView>
      <BottomBar>
        <CustomButton text={localize(messages.save)} onPress={save} />
      </BottomBar>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  clear: { marginEnd: Sizes.gutter },
  rooms: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingVertical: Sizes.gutter / 2 },
  add: { alignItems: 'flex-start', paddingVertical: Sizes.gutter * 0.75 },
})
