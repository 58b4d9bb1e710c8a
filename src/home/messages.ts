/*
 * Texts of the home page's own blocks, chiefly their titles. Each entry pairs a translation id
 * with an English default, and components look entries up by key.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * Key and id may differ, as in `topDestinationsTitle`. A key can be renamed along with its uses,
 * but a changed id loses the link to its translations.
 */
export const messages = {
  title1: { id: 'FirstPageTopRecommendedProperties.title1', defaultMessage: 'Your Voyaro' },
  title2: {
    id: 'FirstPageTopRecommendedProperties.title2',
    defaultMessage: 'including Cashback and Nivolets',
  },
  accomodationTypesTitle: {
    id: 'FirstPageAccommodationTypes.title',
    defaultMessage: 'Our Accommodation World',
  },
  aurelisTitle: { id: 'FirstPageAurelis.title', defaultMessage: 'Aurelis Luxury Voyaro' },
  topDestinationsTitle: {
    id: 'HomePage.todayMostSearched',
    defaultMessage: 'Frequently Searched Destinations',
  },
} satisfies Record<string, MessageDescriptor>
