import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { HotelSwiper } from '#/display/pictures/HotelSwiper'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import type { ZantorRoom } from '../pricedRoomsFields'
import { sectionStyles } from '../sectionStyles'
import { messages } from './messages'
import { groupRooms } from './offerGroups'
import { getRoomPhotosHeight } from './roomPhotosHeight'

interface Props {
  rooms: readonly ZantorRoom[]
  title: string
  subtitle: string
  /** Without it there is no link to the rooms' details. */
  onRoomPress?: () => void
}

export function GroupedOffersZantorHeader({ rooms, title, subtitle, onRoomPress }: Props) {
  const localize = useLocalize()
  const [room] = rooms
  if (!room) return null

  const heading = (
    <CustomText
      text={title}
      fontType="semiBold"
      size="bigger"
      numberOfLines={1}
      role="heading"
      aria-level={3}
    />
  )
  return (
    <View>
      <RoomImages room={room} />
      <View style={[styles.texts, !onRoomPress && styles.withoutLink]}>
        {rooms.length > 1 ? <RoomNamesButton rooms={rooms}>{heading}</RoomNamesButton> : heading}
        <CustomText text={subtitle} color={Colors.textGreyLight} size="small" />
        {onRoomPress && (
          <Pressable
            role="button"
            onPress={onRoomPress}
            style={({ pressed }) => [sectionStyles.link, pressed && sectionStyles.pressed]}
          >
            <CustomText
              text={localize(messages.showDetails)}
              color={Colors.greenyBlue}
              size="small"
            />
          </Pressable>
        )}
      </View>
    </View>
  )
}

function RoomImages({ room }: { room: ZantorRoom }) {
  return (
    <HotelSwiper
      photos={room.images}
      height={getRoomPhotosHeight(useWindowDimensions())}
      placeholderImageType="Room"
      alt={room.name}
    />
  )
}

function RoomNamesButton({ rooms, children }: Pick<Props, 'rooms'> & { children: ReactNode }) {
  const localize = useLocalize()
  // Unset until the first press: a long list needs no dialog for each group.
  const [isOpen, setIsOpen] = useState<boolean>()
  return (
    <>
      <Pressable
        role="button"
        onPress={() => setIsOpen(true)}
        hitSlop={8}
        style={({ pressed }) => [styles.names, pressed && sectionStyles.pressed]}
      >
        {children}
        <CustomImage
          source={require('../../../assets/images/information-green.webp')}
          tintColor={Colors.textGreyDark}
          style={styles.icon}
        />
      </Pressable>
      {isOpen !== undefined && (
        <CustomModal
          isVisible={isOpen}
          onRequestClose={() => setIsOpen(false)}
          content={
            <>
              {groupRooms(rooms, 'name').map(({ room, count }) => (
                <CustomText key={room.name} text={`${count} x ${room.name}`} size="small" />
              ))}
            </>
          }
          buttons={[
            <ModalButton
              key="close"
              text={localize(messages.roomNamesModalCloseButton)}
              onPress={() => setIsOpen(false)}
            />,
          ]}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  texts: { paddingHorizontal: Sizes.gutter },
  withoutLink: { paddingBottom: Sizes.gutter * 0.75 },
  names: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  icon: { width: 16, height: 16 },
})
