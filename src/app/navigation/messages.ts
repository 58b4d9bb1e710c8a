import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  searchTabTitle: { id: 'app.BottomTabNavigation.search', defaultMessage: 'Search' },
  bookingsTabTitle: { id: 'app.BottomTabNavigation.bookings', defaultMessage: 'Bookings' },
  accountTabTitle: { id: 'app.BottomTabNavigation.account', defaultMessage: 'Account' },
  moreTabTitle: { id: 'app.BottomTabNavigation.more', defaultMessage: 'More' },
  clean: { id: 'app.TopNavigation.clean', defaultMessage: 'Clean' },
  tryAgain: { id: 'ToastMessage.defaultErrorText', defaultMessage: 'Please try again.' },
} satisfies Record<string, MessageDescriptor>
