import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  beInspired: { id: 'SearchResultsListView.beInspired', defaultMessage: 'Your Next Destination' },
  sorry: { id: 'SearchResultsListView.sorry', defaultMessage: 'Oops...' },
  noResults: {
    id: 'SearchResultsListView.noResults',
    defaultMessage: "Sorry, we couldn't find any results matching your search request.",
  },
  tryAgain: {
    id: 'SearchResultsListView.tryAgain',
    defaultMessage: 'Please refine your search criteria',
  },
  dealsNoResultsTitle: {
    id: 'SearchResults.dealsNoResultsTitle',
    defaultMessage: 'Sorry no hotels available.',
  },
  dealsNoResultsText: {
    id: 'SearchResults.dealsNoResultsText',
    defaultMessage: 'Start your search again with different dates',
  },

  searchedFor: {
    id: 'SearchResultsListView.searchedForThisAccomodation',
    defaultMessage: 'You searched for',
  },
  closeBy: {
    id: 'SearchResultsListView.closeAccomodation',
    defaultMessage: 'More Hotels in the Surrounding Area',
  },
  hotelNotMatchingFilters: {
    id: 'app.PropertiesList.hotelNotMatchingFilters',
    defaultMessage: 'The hotel is available in our database but is not matching your set filters.',
  },
  startExploring: {
    id: 'UserBookingsListLocale.startExploring',
    defaultMessage: 'Start exploring ideas for your next trip.',
  },
  resultsCount: {
    id: 'SearchResultsPage.resultsCount',
    defaultMessage: '{count, plural, one {# result} other {# results}}',
  },

  filter: { id: 'SearchResultsPage.filterButton', defaultMessage: 'Filter' },
  map: { id: 'SearchResultsPage.map', defaultMessage: 'Map' },
  list: { id: 'app.SearchScreen.list', defaultMessage: 'List' },
  centerOfLocation: { id: 'SearchMap.centerOfLocation', defaultMessage: 'Center of {location}' },
} satisfies Record<string, MessageDescriptor>
