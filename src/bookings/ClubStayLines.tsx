import { View } from 'react-native'
import { BookingRoomDetailsBlock } from '#/display/booking/BookingRoomDetailsBlock'
import { PriceLine } from '#/display/booking/PriceLine'
import type { Booking } from './BookingDetailsGetQuery'
import { getNights } from './bookingFacts'

interface Props {
  booking: Booking
  isCrossedOut?: boolean
}

/** What the price of a club stay is made of: its rates and its fees. */
export function ClubStayLines({ booking, isCrossedOut }: Props) {
  return (
    <View>
      {booking.rooms.map((room, index) => (
        <BookingRoomDetailsBlock
          key={index}
          room={room}
          showGuests={false}
          isAurelis
          isCancelled={isCrossedOut}
          nights={getNights(booking)}
        />
      ))}
      {booking.fees.items.map(({ feeName, amount }, index) => (
        <PriceLine
          key={index}
          label={feeName}
          amount={amount.priceDisplay}
          isCrossedOut={isCrossedOut}
        />
      ))}
    </View>
  )
}
