/**
 * Holds the destination picker's texts; `destination` has the same id as in the trip form, so both
 * should keep the same default.
 */
export const messages = {
  destination: { id: 'AurelisFlightInquiryForm.destination', defaultMessage: 'Destination' },
  returnFlight: { id: 'AurelisFlightInquiryForm.returnFlight', defaultMessage: 'Return flight' },
  noResultsTitle: {
    id: 'app.AurelisFlightDestinationScreen.noResultsTitle',
    defaultMessage: 'No results',
  },
  noResultsText: {
    id: 'app.AurelisFlightDestinationScreen.noResultsText',
    defaultMessage:
      'We couldn’t find anything that corresponds to your search. Try to search other keywords.',
  },
}
