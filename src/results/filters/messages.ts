import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  clear: { id: 'SearchResultsPage.clearFilter', defaultMessage: 'Clear' },
  pricePerNight: { id: 'SearchResultsPage.pricePerNightTitle', defaultMessage: 'Price per night' },
  to: { id: 'SearchResultsPage.priceRangeTo', defaultMessage: 'to' },
  sort: { id: 'SearchResultsPage.sort', defaultMessage: 'Sort By' },
  recommended: {
    id: 'SearchResultsPage.sortDefaultScore',
    defaultMessage: 'Recommended by Voyaro',
  },
  priceAsc: { id: 'SearchResultsPage.sortPriceAscending', defaultMessage: 'Price low to high' },
  priceDesc: { id: 'SearchResultsPage.sortPriceDescending', defaultMessage: 'Price high to low' },
  starsAsc: {
    id: 'SearchResultsPage.sortStarsAscending',
    defaultMessage: 'Star Rating Low to High',
  },
  starsDesc: {
    id: 'SearchResultsPage.sortStarsDescending',
    defaultMessage: 'Star Rating High to Low',
  },
  reviewScoreAsc: {
    id: 'SearchResultsPage.sortReviewScoreAscending',
    defaultMessage: 'Rating Low to High',
  },
  reviewScoreDesc: {
    id: 'SearchResultsPage.sortReviewScoreDescending',
    defaultMessage: 'Rating High to Low',
  },
  starRating: { id: 'SearchResultsPage.starRating', defaultMessage: 'Star rating' },
  guestRatings: { id: 'SearchResultsPage.guestRatings', defaultMessage: 'Guest ratings' },
  any: { id: 'SearchResultsPage.guestRatingsAny', defaultMessage: 'Any' },
  fair: { id: 'SearchResultsPage.guestRatingsFair', defaultMessage: 'Fair 7+' },
  good: { id: 'SearchResultsPage.guestRatingsGood', defaultMessage: 'Good 8+' },
  excellent: { id: 'SearchResultsPage.guestRatingsExcellent', defaultMessage: 'Excellent 9+' },
  cancellationPolicy: {
    id: 'app.SearchFiltersScreen.cancellationPolicy',
    defaultMessage: 'Cancellation policy',
  },
  showRefundable: {
    id: 'app.SearchFiltersScreen.showRefundable',
    defaultMessage: 'Show only refundable rates',
  },
  deals: { id: 'SearchResultsPage.priceDeals', defaultMessage: 'Benefit deals' },
  amenities: { id: 'SearchResultsPage.hotelServices', defaultMessage: 'Amenities' },
  showResults: {
    id: 'app.SearchFiltersScreen.showResultsButton',
    defaultMessage: 'Show {count, plural, one {# result} other {# results}}',
  },
  showResultsGeneral: {
    id: 'app.SearchFiltersScreen.showResultsGeneralButton',
    defaultMessage: 'Show Results',
  },
} satisfies Record<string, MessageDescriptor>
