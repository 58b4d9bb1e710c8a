import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  searchTabTitle: { id: 'app.BottomTabNavigation.search', defaultMessage: 'Search' },
  bookingsTabTitle: { id: 'app.BottomTabNavigation.bookings', defaultMessage: 'Bookings' },
  accountTabTitle: { id: 'app.BottomTabNavigation.account', defaultMessage: 'Account' },
  moreTabTitle: { id: 'app.BottomTabNavigation.more', defaultMessage: 'More' },
  clean: { id: 'app.TopNavigation.clean', defaultMessage: 'Clean' },
} satisfies Record<string, MessageDescriptor>
