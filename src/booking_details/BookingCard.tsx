import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { BookingDetailsBlock } from '#/checkout/summary/BookingDetailsBlock'
import { BookingPropertyOverview } from '#/display/booking/BookingPropertyOverview'
import { PriceDivider } from '#/display/booking/PriceLine'
import { readDay } from '#/i18n/dates'
import { Sizes } from '#/ui/theme'
import { BookingDetailsSection, SectionCells } from './BookingDetailsSection'

interface Props {
  booking: Booking
  showBookingNumberOnly?: boolean
  children?: ReactNode
}

/** What was booked, under which number and for whom. */
export function BookingCard({ booking, showBookingNumberOnly, children }: Props) {
  const isConnected = useIsConnected()
  const { adults, childAges } = booking
  const isFlight = booking.bookingType === 'QW_FLIGHT'
  return (
    <BookingDetailsSection>
      <View style={styles.overview}>
        <BookingPropertyOverview
          booking={booking}
          showTime={false}
          hotelDetailsLinkDisabled={!isConnected || isFlight}
        />
      </View>
      <CardDivider />
      <SectionCells>
        <BookingDetailsBlock
          fromDate={readDay(booking.arrival)}
          toDate={readDay(booking.departure)}
          guests={[{ adults, children: childAges.length, childrenAge: childAges }]}
          roomsCount={booking.roomsCount}
          bookingNumber={booking.bookingNumber}
          supplierNumber={booking.supplierId}
          showBookingNumberOnly={showBookingNumberOnly}
          isAurelis={booking.staticPropertyData.aurelis}
          isFlight={isFlight}
        />
      </SectionCells>
      {children}
    </BookingDetailsSection>
  )
}

export function CardDivider() {
  return (
    <View style={styles.divider}>
      <PriceDivider />
    </View>
  )
}

const styles = StyleSheet.create({
  overview: { flexDirection: 'row' },
  divider: { marginHorizontal: Sizes.gutter, marginBottom: (Sizes.gutter * 3) / 4 },
})
