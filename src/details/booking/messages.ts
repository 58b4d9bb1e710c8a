/*
 * Holds the wording for logging in, repeating the search and rooms that cannot be had. An id need
 * not resemble its key: notAvailable, for instance, has an id ending in
 * notAvailableForSelectedDates.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * searchAnother and checkAvailability label the same button, the first while nothing waits to be
 * applied. notAvailable fills the room area when an answer holds nothing, whereas
 * noLongerAvailable heads the toast about chosen rooms that have gone.
 */
export const messages = {
  signUp: { id: 'DetailPage.signUp', defaultMessage: 'Register for a better experience' },
  signUpText: {
    id: 'DetailPage.signUpText',
    defaultMessage: 'Register for the best deals and get Cashback in every booking!',
  },
  loginOrRegister: { id: 'UserEntry.loginAndRegister', defaultMessage: 'Login/Register' },
  youSearched: { id: 'DetailPage.youSearched', defaultMessage: 'Your Searched For' },
  checkinAndCheckout: {
    id: 'SearchPanel.checkinAndCheckout',
    defaultMessage: 'Check-In & Check-Out',
  },
  guestsAndRooms: { id: 'GuestHandler.guestsAndRooms', defaultMessage: 'Guests & Rooms' },
  searchAnother: { id: 'DetailPage.searchAnother', defaultMessage: 'Change Search Entry' },
  checkAvailability: { id: 'Sidebar.checkAvailability', defaultMessage: 'Check Availability' },
  notAvailable: {
    id: 'app.HotelDetailsSearchAurelis.notAvailableForSelectedDates',
    defaultMessage: 'Property is not available for selected dates.',
  },
  noLongerAvailable: {
    id: 'app.ChechoutDetailsScreen.offerNotAvailable',
    defaultMessage: 'Sorry, offer is no longer available.',
  },
} satisfies Record<string, MessageDescriptor>
