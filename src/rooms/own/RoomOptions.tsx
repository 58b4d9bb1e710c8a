import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import type { PricedRate, PricedRoom } from '../pricedRoomsFields'
import { getPersonsEntries } from '../selection/personsEntries'
import { messages } from './messages'
import { RoomOptionsSelectors, countPickerSpace, type RoomsChoice } from './RoomOptionsSelectors'

interface Props {
  rate: PricedRate
  pricedRoom: PricedRoom
  choice: RoomsChoice
  testIDSuffix: string
}

/** One rate of a room, with a row for each number of persons that it has a price for. */
export function RoomOptions({ rate, pricedRoom, choice, testIDSuffix }: Props) {
  const localize = useLocalize()
  const { name, description } = rate.rate
  return (
    <View style={styles.rate}>
      <CustomText text={localize(messages.options)} color={Colors.textGreyLight} size="small" />
      <CustomText text={name} fontType="semiBold" size="small" />
      <CustomText text={description} size="small" />
      <View style={styles.columns}>
        <CustomText text={localize(messages.occupancy)} color={Colors.textGreyLight} size="small" />
        <CustomText text={localize(messages.roomPrice)} color={Colors.textGreyLight} size="small" />
      </View>
      {getPersonsEntries(rate).map((personsEntry) => (
        <RoomOptionsSelectors
          key={personsEntry.persons}
          rate={rate.rate}
          pricedRoom={pricedRoom}
          personsEntry={personsEntry}
          choice={choice}
          testIDSuffix={`${testIDSuffix}.${personsEntry.persons - 1}`}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  rate: {
    marginTop: Sizes.gutter,
    paddingTop: Sizes.gutter,
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
  },
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter * 0.75,
    paddingRight: countPickerSpace,
  },
})
