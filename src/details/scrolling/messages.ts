/*
 * Holds the id and fallback text of a room details label.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  showDetails: { id: 'app.HotelDetailsScreen.showRoomDetails', defaultMessage: 'Show details' },
} satisfies Record<string, MessageDescriptor>
