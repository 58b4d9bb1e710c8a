/*
 * Frames the club's booking area and picks its content by kind of property and state of the dates.
 * A jet gets a flight inquiry, a passed check-in gets a button for new dates, and otherwise the
 * role and then the prices must arrive before the search form appears. Dates come from clubDates,
 * and the form's review step leads to navigateToCheckoutDetails.
 */
import { StyleSheet, View } from 'react-native'
import { HotelDetailsSearchAurelis } from '#/rooms/club/HotelDetailsSearchAurelis'
import { type ClubDates } from '#/rooms/club/useClubDates'
import { HotelDetailsRoomsSelectionLoading } from '#/rooms/HotelDetailsRoomsSelectionLoading'
import { Colors, Sizes } from '#/ui/theme'
import { CheckInPassed } from '../booking/CheckInPassed'
import { PricedRoomsView } from '../booking/PricedRoomsView'
import { type BookingControls } from '../booking/useBooking'
import { type GenericProperty } from '../GenericPropertyQuery'
import { type PageScroll } from '../scrolling/usePageScroll'
import { getPricedRooms, type PricedResult } from '../useHotel'
import { AurelisComponentWrapper } from './AurelisComponentWrapper'
import { FlightInquiry } from './FlightInquiry'

interface Props {
  property: Pick<GenericProperty, 'voyaroPropertyType' | 'isCheckoutEnabled'>
  pricedResult: PricedResult
  clubDates: ClubDates
  booking: Pick<
    BookingControls,
    'hasCheckInPassed' | 'chooseNewDates' | 'navigateToCheckoutDetails'
  >
  scroll: PageScroll
}

/** Where a member books a villa or a yacht, or asks for a flight. */
export function ClubBookingBlock({
  property: { voyaroPropertyType, isCheckoutEnabled },
  pricedResult,
  clubDates,
  booking,
  scroll: { setRoomBlock },
}: Props) {
  // Empty while prices are loading or have failed. The form is mounted only after PricedRoomsView
  // has found prices, so there an empty list means that no rooms came with them.
  const rooms = getPricedRooms(pricedResult)?.pricedRoomsVoyaro?.rooms ?? []
  // With rooms to show and checkout open, the form gets no outside date picker. Otherwise it is
  // handed chooseNewDates, which opens the calendar or the notice that checkout is not open yet.
  const canPickItself = isCheckoutEnabled && rooms.length > 0
  // Used for both waits, first for the role and then for the prices, so the block looks the same
  // throughout.
  const loading = <HotelDetailsRoomsSelectionLoading isAurelis aurelisBlockHeight={200} />

  // The frame surrounds every branch, so the page can scroll to it whatever it holds. The jet is
  // tested first, which means that passed dates do not hide the flight inquiry.
  return (
    <View ref={setRoomBlock} collapsable={false} style={styles.box}>
      {voyaroPropertyType === 'AURELIS_JET' ? (
        <AurelisComponentWrapper renderComponent={() => <FlightInquiry />} />
      ) : booking.hasCheckInPassed ? (
        <CheckInPassed chooseNewDates={booking.chooseNewDates} isAurelis />
      ) : (
        <AurelisComponentWrapper
          loadingComponent={loading}
          renderComponent={(role) => (
            <PricedRoomsView result={pricedResult} loading={loading}>
              {() => (
                <HotelDetailsSearchAurelis
                  rooms={rooms}
                  userAurelisRole={role}
                  propertyType={voyaroPropertyType}
                  onReviewPress={booking.navigateToCheckoutDetails}
                  onNavigateToDatePicker={canPickItself ? undefined : booking.chooseNewDates}
                  {...clubDates}
                />
              )}
            </PricedRoomsView>
          )}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: Sizes.gutter,
    padding: Sizes.gutter,
    borderWidth: 1,
    borderColor: Colors.grey,
  },
})
