/*
 * Texts of the place search: the placeholder of its input, and the hint shown while the term is
 * too short.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  destination: { id: 'DestinationSuggestions.destination', defaultMessage: 'Destination' },
  startTypingTitle: {
    id: 'DestinationSuggestions.startTypingTitle',
    defaultMessage: 'Start typing',
  },
  startTypingText: {
    id: 'DestinationSuggestions.startTypingText',
    defaultMessage: 'to search for destinations',
  },
} satisfies Record<string, MessageDescriptor>
