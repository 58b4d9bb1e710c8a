/*
 * Holds the texts of a result card as message descriptors, each with an id and a default text, for
 * `localize` to fill in. The plural texts choose their form by the number passed in and print it
 * where the `#` stands.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * Most plurals read `count`, but `reviews` reads `counter`, so a caller must pass the matching
 * name. `nights` ends in a comma and a space: a count of 2 gives "2 Nächte, ", ready for the
 * guests to follow.
 */
export const messages = {
  nights: {
    id: 'SearchResultCard.nights',
    defaultMessage: '{count, plural, one {# Nacht} other {# Nächte}}, ',
  },
  adults: {
    id: 'SearchResultCard.adult',
    defaultMessage: '{count, plural, one {# Erwachsene/r} other {# Erwachsene}}',
  },
  guests: {
    id: 'SearchResultCard.guests',
    defaultMessage: '{count, plural, one {# Gast} other {# Gäste}}',
  },
  rooms: {
    id: 'SearchResultCard.numberOfRooms',
    defaultMessage: '{count, plural, one {# Room} other {# Rooms}}',
  },
  reviews: {
    id: 'DetailPagePropertyReviews.reviews',
    defaultMessage: '{counter, plural, one {# Review} other {# Reviews}}',
  },
  freeCancellation: {
    id: 'SearchResultCard.freeCancellation',
    defaultMessage: 'Free cancellation',
  },
  nonRefundable: { id: 'SearchResultCard.nonRefundable', defaultMessage: 'Non refundable' },
  partiallyRefundable: {
    id: 'SearchResultCard.partiallyRefundable',
    defaultMessage: 'Partially refundable',
  },
  refundableRatesAvailable: {
    id: 'SearchResultCard.refundableRatesAvailable',
    defaultMessage: 'Refundable rates available',
  },
  showInMap: { id: 'SearchResultCard.showInMap', defaultMessage: 'Show in map' },
  youMissedIt: { id: 'SearchResultCard.youMissedIt', defaultMessage: 'You missed it.' },
  noMoreRooms: { id: 'SearchResultCard.noMoreRooms', defaultMessage: 'No free rooms available.' },
} satisfies Record<string, MessageDescriptor>
