import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  hotelOrDestination: {
    id: 'SearchAutocomplete.hotelOrDestination',
    defaultMessage: 'Hotel or Destination',
  },
  enterDestination: {
    id: 'app.SearchSuggestionsScreen.enterDestination',
    defaultMessage: 'Enter travel destination',
  },
  startTypingTitle: {
    id: 'app.SearchSuggestions.startTypingTitle',
    defaultMessage: 'Start typing',
  },
  startTypingText: {
    id: 'app.SearchSuggestions.startTypingText',
    defaultMessage: 'to search for hotels or destinations',
  },
  noResultsTitle: { id: 'app.SearchSuggestions.noResultsTitle', defaultMessage: 'No results' },
  noResultsText: {
    id: 'app.SearchSuggestions.noResultsText',
    defaultMessage:
      'We couldn’t find anything that corresponds to your search. Try to search other keywords.',
  },
  showMore: { id: 'SearchAutocomplete.showMore', defaultMessage: 'Show more' },
} satisfies Record<string, MessageDescriptor>
