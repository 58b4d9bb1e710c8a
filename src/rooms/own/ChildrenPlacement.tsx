import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Colors, Sizes } from '#/ui/theme'
import { sectionStyles } from '../sectionStyles'
import type { RoomSelection } from '../selection/roomsSelections'
import { messages } from './messages'

interface Props {
  entry: RoomSelection
  /** How many children fit into one room beside its persons. */
  childrenPerRoom: number
  childrenRemaining: readonly number[]
  updateAges: (roomIndex: number, ages: readonly number[]) => void
  testIDSuffix: string
}

/** The children in the chosen rooms of one row, and a way to add those that have no room yet. */
export function ChildrenPlacement({
  entry: { roomsCount, roomsWithChildren },
  childrenPerRoom,
  childrenRemaining,
  updateAges,
  testIDSuffix,
}: Props) {
  const localize = useLocalize()
  const takesAnother = (ages: readonly number[]) =>
    childrenRemaining.length > 0 && ages.length < childrenPerRoom
  const rooms = roomsWithChildren.map(({ childrenAges }) => childrenAges)
  const blocks = rooms.length < roomsCount && takesAnother([]) ? [...rooms, []] : rooms

  // Twins are offered twice, and each option needs a key of its own.
  const toOptions = (ages: readonly number[]) =>
    ages.map((age, index) => ({
      key: ages.indexOf(age) === index ? String(age) : `${age}-${index}`,
      label: localize(messages.childrenAge, { age: String(age) }),
    }))

  return blocks.map((ages, roomIndex) => (
    <View key={roomIndex} style={styles.block}>
      {blocks.length > 1 && (
        <CustomText
          text={`${localize(messages.room)} ${roomIndex + 1}`}
          fontType="semiBold"
          size="small"
        />
      )}
      {ages.map((age, place) => (
        <View key={place} style={styles.child}>
          <View style={styles.age}>
            <FormSelect
              value={String(age)}
              items={toOptions([age, ...childrenRemaining])}
              placeholder={localize(messages.childrenAge, { age: String(age) })}
              onValueChange={(key) =>
                updateAges(
                  roomIndex,
                  ages.map((other, index) => (index === place ? parseInt(key) : other)),
                )
              }
              testIDSuffix={`child.${testIDSuffix}.${roomIndex}.${place}`}
            />
          </View>
          <Pressable
            role="button"
            aria-label={localize(messages.removeChild, { age: String(age) })}
            onPress={() =>
              updateAges(
                roomIndex,
                ages.filter((_, index) => index !== place),
              )
            }
            style={({ pressed }) => [styles.remove, pressed && sectionStyles.pressed]}
          >
            <CustomText text="×" size="headerBigger" color={Colors.darkGrey} />
          </Pressable>
        </View>
      ))}
      {takesAnother(ages) && (
        <FormSelect
          items={[
            { key: noChild, label: localize(messages.addChild) },
            ...toOptions(childrenRemaining),
          ]}
          placeholder={localize(messages.addChild)}
          onValueChange={(key) =>
            key !== noChild && updateAges(roomIndex, [...ages, parseInt(key)])
          }
          testIDSuffix={`addChild.${testIDSuffix}.${roomIndex}`}
        />
      )}
    </View>
  ))
}

const noChild = 'none'

const styles = StyleSheet.create({
  block: {
    gap: Sizes.gutter / 2,
    marginVertical: Sizes.gutter / 2,
    paddingLeft: Sizes.gutter * 0.75,
    borderLeftWidth: 2,
    borderLeftColor: Colors.greenWhite,
  },
  child: { flexDirection: 'row', alignItems: 'center' },
  age: { flex: 1 },
  remove: {
    width: 44,
    height: 44,
    marginRight: -Sizes.gutter / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
