/*
 * Shows one room under a numbered heading and leaves the counting to `GuestCounts`. It keeps no
 * state: changes and deletion go to the screen, which knows the room by its place in the list.
 * What it adds is the question about ages, with the highest age taken from the local
 * configuration.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { IconAction } from '#/ui/IconAction'
import { Colors, Sizes } from '#/ui/theme'
import { type RoomGuests } from '../roomGuests'
import { GuestCounts } from './GuestCounts'
import { messages } from './messages'
import { type RoomChange } from './roomChanges'

interface Props {
  room: RoomGuests
  /** Counted from 1. The first room cannot be deleted. */
  number: number
  onChange: (change: RoomChange) => void
  onDelete: () => void
}

/** Who sleeps in one room. */
export function RoomBlock({ room, number, onChange, onDelete }: Props) {
  const localize = useLocalize()
  const { maxChildrenAge } = useLocalConfiguration()
  // Names the group as well as the heading, so a screen reader can tell apart the same buttons in
  // several rooms.
  const title = `${localize(messages.peopleInRoom)} ${number}`
  return (
    <View role="group" aria-label={title} style={styles.block}>
      <View style={styles.heading}>
        <CustomText role="heading" aria-level={2} text={title} fontType="semiBold" />
        {number > 1 && (
          <IconAction
            icon={require('../../../assets/images/qz-icon-delete.webp')}
            text={localize(messages.deleteRoom)}
            onPress={onDelete}
          />
        )}
      </View>
      <GuestCounts
        guests={room}
        onChange={onChange}
        ageHint={messages.specifyAgeOfChildren}
        maxAge={maxChildrenAge}
      />
    </View>
  )
}

/**
 * The heading is at least 48 high also in the first room, where the delete button is absent.
 */
const styles = StyleSheet.create({
  block: {
    paddingVertical: Sizes.gutter * 0.75,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  heading: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Sizes.gutter,
    flexWrap: 'wrap',
    alignContent: 'center',
  },
})
