/*
 * Holds the labels of the two entry buttons and the texts of the built-in banner, each with an id
 * and an English default.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * The satisfies clause checks the entries yet keeps their exact keys, so a misspelt key fails to
 * compile.
 */
export const messages = {
  hotelsButton: { id: 'HomeSearch.hotelsButton', defaultMessage: 'Hotels' },
  transportsButton: { id: 'SearchPanel.transports', defaultMessage: 'Transport' },
  specialBanner4Title1: {
    id: 'FirstPage.HeaderContent.specialBanner4Title1',
    defaultMessage: 'Your journey,',
  },
  specialBanner4Title2: {
    id: 'FirstPage.HeaderContent.specialBanner4Title2',
    defaultMessage: 'Now with train & bus',
  },
  specialBanner4Subtitle1: {
    id: 'FirstPage.HeaderContent.specialBanner4Subtitle1',
    defaultMessage: 'Find the best way to get from A to B with the Voyaro transport search',
  },
} satisfies Record<string, MessageDescriptor>
