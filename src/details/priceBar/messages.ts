/*
 * Pairs the ids of the price bar's texts with fallback texts; the counting ones pick their plural
 * form from `count`.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * The nights text ends in a comma and a space, so another text can follow it directly: a count of
 * 2 gives "2 Nächte, ".
 */
export const messages = {
  nights: {
    id: 'SearchResultCard.nights',
    defaultMessage: '{count, plural, one {# Nacht} other {# Nächte}}, ',
  },
  guests: {
    id: 'SearchResultCard.guests',
    defaultMessage: '{count, plural, one {# Gast} other {# Gäste}}',
  },
  adult: {
    id: 'SearchResultCard.adult',
    defaultMessage: '{count, plural, one {# Erwachsene/r} other {# Erwachsene}}',
  },
  goToPriceDeal: { id: 'DetailPage.goToPriceDeal', defaultMessage: 'Go to Price Deals' },
  goToBenefitDeal: { id: 'DetailPage.goToBenefitDeal', defaultMessage: 'Go to Benefit Deals' },
  chooseRoom: { id: 'Sidebar.chooseRoom', defaultMessage: 'Select rooms' },
  review: { id: 'DetailPage.review', defaultMessage: 'Review' },
} satisfies Record<string, MessageDescriptor>
