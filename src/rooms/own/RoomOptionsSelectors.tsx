import { StyleSheet, View } from 'react-native'
import { Price } from '#/display/price/Price'
import { useLocalize } from '#/i18n/localization'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Colors, Sizes } from '#/ui/theme'
import { useHasLargeText } from '#/ui/useHasLargeText'
import type { PricedRoom } from '../pricedRoomsFields'
import type { PersonsEntry } from '../selection/personsEntries'
import {
  countChosenRooms,
  findSelection,
  type RoomSelection,
  type RoomsSelections,
  type SetRoomsSelections,
  withoutSelection,
  withSelection,
} from '../selection/roomsSelections'
import { ChildrenPlacement } from './ChildrenPlacement'
import { GuestsCountIcon } from './GuestsCountIcon'
import { messages } from './messages'
import { withChildrenAges, withRoomsCount } from './roomChanges'

/** What all rows of the list work on. */
export interface RoomsChoice {
  selections: RoomsSelections
  setSelections: SetRoomsSelections
  childrenRemaining: readonly number[]
  onPickerDismiss?: () => void
}

interface Props {
  rate: { id: number; name: string }
  pricedRoom: PricedRoom
  personsEntry: PersonsEntry
  choice: RoomsChoice
  testIDSuffix: string
}

/** A rate for one number of persons: its price, how many such rooms, and the children in them. */
export function RoomOptionsSelectors({
  rate,
  pricedRoom: { room, roomId, quantity },
  personsEntry: { persons, price, netPrice, fee },
  choice: { selections, setSelections, childrenRemaining, onPickerDismiss },
  testIDSuffix,
}: Props) {
  const localize = useLocalize()
  const hasLargeText = useHasLargeText()
  const key = { roomId, rateId: rate.id, rateName: rate.name, persons }
  const unchosen: RoomSelection = {
    key,
    price: { state: 'known', price },
    roomsCount: 0,
    roomsWithChildren: [],
    netPrice,
    fee,
  }
  const entry = findSelection(selections, key) ?? unchosen
  // All rows of a room share its quantity.
  const mostRooms = entry.roomsCount + quantity - countChosenRooms(selections, roomId)
  const row = [room.name, rate.name, localize(messages.persons, { count: persons })].join(', ')

  // Made on the newest entry: a price may have arrived in it since this drawing.
  const change = (update: (entry: RoomSelection) => RoomSelection) =>
    setSelections((current) => {
      const changed = update(findSelection(current, key) ?? unchosen)
      return changed.roomsCount > 0
        ? withSelection(current, changed)
        : withoutSelection(current, key)
    })

  return (
    <View>
      <View style={[styles.row, hasLargeText && styles.wrappingRow]}>
        <GuestsCountIcon number={persons} />
        <View style={[styles.price, hasLargeText && styles.wholePrice]}>
          <Price
            priceDisplay={price.priceDisplay}
            textColor={entry.roomsCount > 0 ? Colors.greenyBlue : Colors.textGreyDark}
          />
        </View>
        <View style={styles.count}>
          <FormSelect
            value={String(entry.roomsCount)}
            items={Array.from({ length: mostRooms + 1 }, (_, count) => ({
              key: String(count),
              label: String(count),
            }))}
            placeholder={localize(messages.roomsCount)}
            accessibilityLabel={`${row}: ${localize(messages.roomsCount)}`}
            onValueChange={(count) => change((current) => withRoomsCount(current, Number(count)))}
            onPickerDismiss={onPickerDismiss}
            testIDSuffix={testIDSuffix}
          />
        </View>
      </View>
      <ChildrenPlacement
        entry={entry}
        childrenPerRoom={(room.occupancyMax ?? Infinity) - persons}
        childrenRemaining={childrenRemaining}
        updateAges={(roomIndex, ages) =>
          change((current) => withChildrenAges(current, roomIndex, ages))
        }
        testIDSuffix={testIDSuffix}
      />
    </View>
  )
}

const gap = Sizes.gutter * 0.75
const countWidth = 72

/** What lies to the right of the prices. */
export const countPickerSpace = countWidth + gap

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap, marginTop: Sizes.gutter / 2 },
  wrappingRow: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  price: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'flex-end' },
  // Rather than break within its digits, it sends the number of rooms to the next line.
  wholePrice: { flexShrink: 0, flexBasis: 'auto' },
  count: { width: countWidth },
})
