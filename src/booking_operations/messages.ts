export const messages = {
  priceChanged: { id: 'app.ChechoutDetailsScreen.priceChanged', defaultMessage: 'Price changed.' },
  cancellationPolicyChanged: {
    id: 'app.ChechoutDetailsScreen.cancellationPolicyChanged',
    defaultMessage: 'Cancellation policy changed.',
  },
  noteInfoChanged: {
    id: 'app.ChechoutDetailsScreen.noteInfoChanged',
    defaultMessage: 'Note info changed.',
  },
}
