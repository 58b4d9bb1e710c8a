import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { NumberSelector } from '#/ui/forms/NumberSelector'
import { Colors, Sizes } from '#/ui/theme'
import { type RoomGuests } from '../roomGuests'
import { ChildrenAges } from './ChildrenAges'
import { messages } from './messages'
import { RoomAction } from './RoomAction'
import { type RoomChange, updateAdults, updateChildAge, updateChildren } from './roomChanges'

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
  const title = `${localize(messages.peopleInRoom)} ${number}`
  return (
    <View role="group" aria-label={title} style={styles.block}>
      <View style={[styles.row, styles.heading]}>
        <CustomText role="heading" aria-level={2} text={title} fontType="semiBold" />
        {number > 1 && (
          <RoomAction
            icon={require('../../../assets/images/qz-icon-delete.webp')}
            text={localize(messages.deleteRoom)}
            onPress={onDelete}
          />
        )}
      </View>
      <Count
        label={localize(messages.adults)}
        value={room.adults}
        onStep={(direction) => onChange(updateAdults(direction))}
      />
      <Count
        label={localize(messages.children)}
        value={room.children}
        onStep={(direction) => onChange(updateChildren(direction))}
      />
      {room.children > 0 && (
        <ChildrenAges
          ages={room.childrenAge}
          onChange={(child, age) => onChange(updateChildAge(child, age))}
        />
      )}
    </View>
  )
}

interface CountProps {
  label: string
  value: number
  onStep: (direction: 'up' | 'down') => void
}

function Count({ label, value, onStep }: CountProps) {
  return (
    <View style={styles.row}>
      <CustomText text={label} size="small" />
      <NumberSelector
        label={label}
        value={value}
        onDecrementPress={() => onStep('down')}
        onIncrementPress={() => onStep('up')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    paddingVertical: Sizes.gutter * 0.75,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Sizes.gutter,
  },
  heading: { flexWrap: 'wrap', alignContent: 'center' },
})
