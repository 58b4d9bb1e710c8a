/*
 * Holds the texts of the overview's title and its bar; `total` and `vatIncluded` are shown as one
 * line, and the space between them is added by the component.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  title: { id: 'Sidebar.reviewSelectionModalHeader', defaultMessage: 'Review Selection' },
  chooseRoom: { id: 'Sidebar.chooseRoom', defaultMessage: 'Select rooms' },
  total: { id: 'RoomOverview.total', defaultMessage: 'Total' },
  vatIncluded: { id: 'CheckoutOverview.vatIncluded', defaultMessage: 'incl. VAT' },
  priceUnavailable: { id: 'RoomOverview.priceUnavailable', defaultMessage: 'Price unavailable' },
  book: { id: 'Sidebar.book', defaultMessage: 'Book Now' },
} satisfies Record<string, MessageDescriptor>
