/*
 * Texts of the deal blocks and the deal page, each a pair of a translation id and an English
 * default. Components hand an entry to the function they get from `useLocalize`, together with the
 * values for the placeholders in braces. Code refers to an entry by its key; the id is what ties
 * it to its translations, and its prefix need not match the component that shows the text.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks each entry against `MessageDescriptor` but keeps the exact keys, so a
 * mistyped `messages.…` fails at compile time. The plural texts need a numeric `count`: 1 gives "1
 * city to explore", 3 gives "3 cities to explore".
 */
export const messages = {
  titlePjAndVj: {
    id: 'FirstPage.DealsSection.titlePjAndVj',
    defaultMessage: 'PJ Benefit & VJ Benefit',
  },
  titlePj: { id: 'FirstPage.DealsSection.titlePj', defaultMessage: 'PJ Benefit' },
  titleVj: { id: 'FirstPage.DealsSection.titleVj', defaultMessage: 'VJ Benefit' },
  showPjDeals: { id: 'DealsLink.showPjDeals', defaultMessage: 'Show PJ deals' },
  showVjDeals: { id: 'DealsLink.showVjDeals', defaultMessage: 'Show VJ deals' },
  pjBannerTitle: {
    id: 'BenefitsLandingPage.pjBannerTitle',
    defaultMessage: 'Redeem your Nivolets in 1 place, no extra logins.',
  },
  pjBannerDescription: {
    id: 'BenefitsLandingPage.pjBannerDescription',
    defaultMessage:
      'Get your hands on incredible discounts up to 40%. New deals made available weekly!',
  },
  vjBannerTitle: {
    id: 'BenefitsLandingPage.vjBannerTitle',
    defaultMessage: 'Redeem your Nivolets in 1 place, no extra logins.',
  },
  vjBannerDescription: {
    id: 'BenefitsLandingPage.vjBannerDescription',
    defaultMessage:
      'Get your hands on incredible discounts up to 40%. New deals made available weekly!',
  },
  countriesTitle: { id: 'DealsSearch.countriesTitle', defaultMessage: 'Explore countries' },
  citiesTitle: { id: 'DealsSearch.citiesTitle', defaultMessage: 'Top cities around the world' },
  citiesText: {
    id: 'DealsSearch.citiesText',
    defaultMessage: 'Check out top hotels across great destinations',
  },
  citiesInCountry: {
    id: 'DealCountriesSlider.citiesInCountry',
    defaultMessage: 'Cities in {country}',
  },
  citiesCount: {
    id: 'DealCountriesSlider.citiesCount',
    defaultMessage: '{count, plural, one {# city} other {# cities}} to explore',
  },
  propertiesCount: {
    id: 'DealCountriesSlider.propertiesCount',
    defaultMessage: '{count, plural, one {# property} other {# properties}}',
  },
} satisfies Record<string, MessageDescriptor>
