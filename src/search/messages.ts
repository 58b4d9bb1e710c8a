/*
 * Holds the texts of the hotel search, its dates, guests, meal plan and deal filters, as
 * descriptors that pair a translation id with an English default. The table is plain data: code
 * that shows a text takes the descriptor by key and fills in the values that its placeholders
 * name.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * The two guest texts need `childrenCount`, `adultsCount`, `allCount` and `roomsCount`. Without
 * children the adults are named, otherwise all are guests: 2 adults in 1 room give "2 Adults · 1
 * Room" in `guestsNumber`, and a child with them gives "3 Guests · 1 Room".
 */
export const messages = {
  title: { id: 'HotelSearchScreen.title', defaultMessage: 'Hotel search' },
  searchButton: { id: 'SearchPanel.search', defaultMessage: 'Search' },
  hotelOrDestination: {
    id: 'SearchPanel.hotelOrDestination',
    defaultMessage: 'Hotel or Destination',
  },
  whereAreYouGoing: { id: 'SearchPanel.whereAreYouGoing', defaultMessage: 'Where are you going?' },
  checkin: { id: 'SearchPanel.checkin', defaultMessage: 'Check-In' },
  checkout: { id: 'SearchPanel.checkout', defaultMessage: 'Check-Out' },
  startDate: { id: 'app.SearchFieldDates.startDate', defaultMessage: 'Check-in' },
  endDate: { id: 'app.SearchFieldDates.endDate', defaultMessage: 'Check-out' },
  guestsAndRooms: { id: 'GuestHandler.guestsAndRooms', defaultMessage: 'Guests & Rooms' },
  guestsNumber: {
    id: 'GuestHandler.guestsNumber',
    defaultMessage:
      '{childrenCount, plural, =0 {{adultsCount, plural, =1 {{allCount} Adult} other {{allCount} Adults}}} other {{allCount, plural, =1 {{allCount} Guest} other {{allCount} Guests}}}} · {roomsCount} {roomsCount, plural, =1 {Room} other {Rooms}}',
  },
  mealType: { id: 'SearchPanel.mealType', defaultMessage: 'Meal Plan' },
  showPjDeals: { id: 'SearchResultsPage.showPjDeals', defaultMessage: 'Show only PJ Deals' },
  showVjDeals: { id: 'SearchResultsPage.showVjDeals', defaultMessage: 'Show only VJ Deals' },
  roomsAndGuests: {
    id: 'SearchResultsListView.roomsAndGuests',
    defaultMessage:
      '{roomsCount} {roomsCount, plural, =1 {Room} other {Rooms}}, {childrenCount, plural, =0 {{adultsCount, plural, =1 {{allCount} Adult} other {{allCount} Adults}}} other {{allCount, plural, =1 {{allCount} Guest} other {{allCount} Guests}}}}',
  },
} satisfies Record<string, MessageDescriptor>
