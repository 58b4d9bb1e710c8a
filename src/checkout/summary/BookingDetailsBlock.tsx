import { View } from 'react-native'
import { type Dayjs } from '#/i18n/dates'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import {
  getAdultsCount,
  getChildrenCount,
  getGuestsCount,
  type RoomGuests,
} from '#/search/roomGuests'
import { TextCell } from '#/ui/TextCell'
import { getNightsBetween } from '#/display/searchDates'
import { messages } from './messages'

interface Props {
  fromDate: Dayjs
  toDate: Dayjs
  guests: RoomGuests[]
  /** Where other rooms are booked than those that the guests were grouped in. */
  roomsCount?: number
  /** What the chosen rooms are priced for; it is told where the guests are more or fewer. */
  guestsCount?: number
  bookingNumber?: string | null
  supplierNumber?: string | null
  showBookingNumberOnly?: boolean
  isAurelis?: boolean
  isInquiry?: boolean
  isFlight?: boolean
  orientation?: 'column' | 'row' | 'rowAlt'
}

/** The numbers of a booking, and for how long, how many people and how many rooms it is. */
export function BookingDetailsBlock({
  fromDate,
  toDate,
  guests,
  roomsCount = guests.length,
  guestsCount = getGuestsCount(guests),
  bookingNumber,
  supplierNumber,
  showBookingNumberOnly = false,
  isAurelis = false,
  isInquiry = false,
  isFlight = false,
  orientation = 'column',
}: Props) {
  const localize = useLocalize()
  const adults = getAdultsCount(guests)
  const children = getChildrenCount(guests)
  const guestsText =
    guestsCount === adults + children
      ? localize(messages.adults, { count: adults }) +
        (children > 0 ? ` · ${localize(messages.children, { count: children })}` : '')
      : localize(messages.guestsOfRooms, { count: guestsCount })
  const nightsText = localize(messages.nights, { count: getNightsBetween(fromDate, toDate) })

  const line = (title: MessageDescriptor, text?: string | null, layout = orientation) => (
    <TextCell title={localize(title)} text={text} orientation={layout} />
  )
  return (
    <View>
      {line(messages.bookingNumber, bookingNumber, 'rowAlt')}
      {line(messages.supplierNumber, supplierNumber)}
      {!showBookingNumberOnly && isFlight && line(messages.numberOfPassengers, guestsText)}
      {!showBookingNumberOnly && !isFlight && (
        <>
          {line(messages.durationOfStay, nightsText)}
          {!isInquiry && line(messages.numberOfPeople, isAurelis ? String(adults) : guestsText)}
          {!isAurelis && line(messages.numberOfRooms, String(roomsCount))}
        </>
      )}
    </View>
  )
}
