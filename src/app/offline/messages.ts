export const offlineMessage = {
  id: 'app.OfflineModeMessage.message',
  defaultMessage: 'It seems you are offline, however you can still see your bookings.',
}
