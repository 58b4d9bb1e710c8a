import { StyleSheet, View } from 'react-native'
import { BookingDatesDetails } from '#/display/booking/BookingDatesDetails'
import { PriceDivider } from '#/display/booking/PriceLine'
import { type Dayjs } from '#/i18n/dates'
import { type RoomGuests } from '#/search/roomGuests'
import { Sizes } from '#/ui/theme'
import { BookingDetailsBlock } from './BookingDetailsBlock'

export interface ShownStay {
  fromDate: Dayjs
  toDate: Dayjs
  checkInTime?: string | null
  checkOutTime?: string | null
  guests: RoomGuests[]
  isAurelis: boolean
}

interface Props extends ShownStay {
  roomsCount?: number
  guestsCount?: number
  isInquiry?: boolean
}

/** When, how long and for whom. */
export function StayLines({ checkInTime, checkOutTime, ...stay }: Props) {
  return (
    <>
      <View style={styles.cells}>
        <BookingDatesDetails
          fromDate={stay.fromDate}
          toDate={stay.toDate}
          checkInTime={checkInTime}
          checkOutTime={checkOutTime}
          orientation="rows"
        />
      </View>
      <PriceDivider />
      <View style={styles.cells}>
        <BookingDetailsBlock {...stay} orientation="row" />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // The cells bring a padding that the card has already.
  cells: { marginHorizontal: -Sizes.gutter / 2, marginVertical: -Sizes.gutter / 4 },
})
