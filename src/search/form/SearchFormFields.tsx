/*
 * Lays out the form and sends presses back to its owner, without changing the search itself. The
 * parts of `search` are handed to the fields, so they show this search and not the current one
 * they would fall back to. The fields get no `onPress`, because the `Labelled` around them is the
 * button. The boxes stand below one another unless `isRow` is set; then the window's width decides
 * how many share a line.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Sizes } from '#/ui/theme'
import { mealTypeToMessage } from '../mealTypes'
import { messages } from '../messages'
import { type Search } from '../searchFilters'
import { FieldBox, Labelled } from './FieldBox'
import { FieldText } from './FieldText'
import { SearchFieldDates } from './SearchFieldDates'
import { SearchFieldGuests } from './SearchFieldGuests'
import { SearchFieldLocation } from './SearchFieldLocation'

interface Props {
  search: Search
  onLocationPress: () => void
  /**
   * Called for check-in and check-out alike.
   */
  onDatesPress: () => void
  onGuestsPress: () => void
  onMealTypePress: () => void
  /** Side by side: all four, or two and two where the window is narrower. */
  isRow?: boolean
  locationTestID?: string
}

/** The four values of a hotel search, each in a box that opens its picker. */
export function SearchFormFields({
  search: { location, dates, guests, mealType },
  onLocationPress,
  onDatesPress,
  onGuestsPress,
  onMealTypePress,
  isRow = false,
  locationTestID,
}: Props) {
  const localize = useLocalize()
  const fitsOneRow = useWindowDimensions().width >= 1000
  // In one row the basis of 0 leaves the whole width to the shares 5 + 6 + 5 + 4 = 20, so the
  // dates get 6/20, or 30% of what the gaps leave. Otherwise two boxes of 45% fill a line to 90%,
  // a third would need 135% and wraps, and growing takes up the rest.
  const inRow = (share: number) => {
    if (!isRow) return undefined
    return fitsOneRow
      ? { flexGrow: share, flexBasis: 0 }
      : { flexGrow: 1, flexBasis: '45%' as const }
  }
  return (
    <View style={[styles.fields, isRow && styles.row]}>
      <FieldBox size={inRow(5)}>
        <Labelled
          label={messages.hotelOrDestination}
          onPress={onLocationPress}
          testID={locationTestID}
        >
          <SearchFieldLocation
            location={location}
            customPlaceholder={localize(messages.whereAreYouGoing)}
            showIcon={false}
          />
        </Labelled>
      </FieldBox>
      <FieldBox size={inRow(6)}>
        <Labelled label={messages.checkin} onPress={onDatesPress}>
          <SearchFieldDates dates={dates} showCheckOut={false} showIcon={false} />
        </Labelled>
        <Labelled label={messages.checkout} onPress={onDatesPress} isSecondHalf>
          <SearchFieldDates dates={dates} showCheckIn={false} showIcon={false} />
        </Labelled>
      </FieldBox>
      <FieldBox size={inRow(5)}>
        <Labelled label={messages.guestsAndRooms} onPress={onGuestsPress}>
          <SearchFieldGuests guests={guests} showIcon={false} />
        </Labelled>
      </FieldBox>
      <FieldBox size={inRow(4)}>
        <Labelled label={messages.mealType} onPress={onMealTypePress}>
          <FieldText text={localize(mealTypeToMessage(mealType))} size="small" />
        </Labelled>
      </FieldBox>
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: Sizes.gutter * 0.75 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.gutter / 2 },
})
