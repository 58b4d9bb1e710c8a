import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { getChildrenAge, type RoomGuests } from '#/search/roomGuests'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import type { PricedRoom, PropertyRoom } from '../pricedRoomsFields'
import { sectionStyles } from '../sectionStyles'
import {
  getPlacedAges,
  type RoomsSelections,
  type SetRoomsSelections,
} from '../selection/roomsSelections'
import { getChildrenRemaining } from './getChildrenRemaining'
import { messages } from './messages'
import { RoomOptions } from './RoomOptions'

interface Props {
  pricedRooms: readonly PricedRoom[]
  /** Those that were priced: their children are the ones to place. */
  guests: readonly RoomGuests[]
  selections: RoomsSelections
  setSelections: SetRoomsSelections
  /** Called when the list of a room count has closed after a choice. */
  onPickerDismiss?: () => void
}

/** The rooms of the own inventory, to choose how many of which, at which rate and for whom. */
export function HotelDetailsRoomsSelection({
  pricedRooms,
  guests,
  selections,
  setSelections,
  onPickerDismiss,
}: Props) {
  const localize = useLocalize()
  const childrenRemaining = getChildrenRemaining(getChildrenAge(guests), getPlacedAges(selections))
  const choice = { selections, setSelections, childrenRemaining, onPickerDismiss }

  return (
    <View style={sectionStyles.ground}>
      <View style={sectionStyles.cards}>
        <CustomText
          text={localize(messages.chooseRoom)}
          fontType="semiBold"
          size="header"
          role="heading"
          aria-level={2}
        />
        {pricedRooms.map((pricedRoom, roomIndex) => (
          <View key={pricedRoom.roomId} style={sectionStyles.card}>
            <RoomHeader room={pricedRoom.room} />
            {[...pricedRoom.rates]
              .sort((one, other) => one.rate.position - other.rate.position)
              .map((rate, rateIndex) => (
                <RoomOptions
                  key={rate.rate.id}
                  rate={rate}
                  pricedRoom={pricedRoom}
                  choice={choice}
                  testIDSuffix={`${roomIndex}.${rateIndex}`}
                />
              ))}
          </View>
        ))}
      </View>
    </View>
  )
}

function RoomHeader({ room }: { room: PropertyRoom }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const photo = room.photos.find((each) => each !== null)
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <CustomText text={room.name} fontType="semiBold" role="heading" aria-level={3} />
        <Pressable
          role="button"
          aria-label={`${localize(messages.showDetails)}: ${room.name}`}
          onPress={() => navigate('RoomDetails', { room })}
          style={({ pressed }) => [sectionStyles.link, pressed && sectionStyles.pressed]}
        >
          <CustomText
            text={localize(messages.showDetails)}
            color={Colors.greenyBlue}
            size="small"
          />
        </Pressable>
      </View>
      {photo && (
        <View style={styles.frame}>
          <CustomImage
            source={photo.url}
            resizeMode="cover"
            placeholderImageType="Room"
            style={styles.photo}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: Sizes.gutter * 0.75 },
  texts: { flex: 1 },
  // On the narrowest phones the name needs the room more.
  frame: {
    width: 155,
    maxWidth: '48%',
    borderRadius: Sizes.inputBorderRadius,
    overflow: 'hidden',
    alignSelf: 'flex-start',
  },
  photo: { width: '100%', height: 105 },
})
