import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  genericErrorMessage: {
    id: 'app.ErrorMessage.genericErrorMessage',
    defaultMessage: 'Something went wrong...',
  },
  tryAgain: { id: 'app.ErrorMessage.tryAgain', defaultMessage: 'Try again' },
  offline: {
    id: 'app.OfflineModeText.message',
    defaultMessage: 'This content is available only with active internet connection.',
  },
  comingSoon: { id: 'ComingSoonModal.comingSoon', defaultMessage: 'Coming soon' },
  underConstruction: {
    id: 'ComingSoonModal.underConstruction',
    defaultMessage: 'This feature is currently under construction',
  },
  close: { id: 'ComingSoonModal.closeModal', defaultMessage: 'Close' },
  defaultErrorTitle: {
    id: 'ToastMessage.defaultErrorTitle',
    defaultMessage: 'Something went wrong.',
  },
  defaultErrorText: { id: 'ToastMessage.defaultErrorText', defaultMessage: 'Please try again.' },
  loading: { id: 'LoadingIndicator.loading', defaultMessage: 'Loading' },
  page: { id: 'app.PageIndicator.page', defaultMessage: 'Page' },
  bestPrice: { id: 'Lottie.bestPrice', defaultMessage: 'Fetching the best prices' },
  minimum: { id: 'app.RangeSelector.minimum', defaultMessage: 'Minimum' },
  maximum: { id: 'app.RangeSelector.maximum', defaultMessage: 'Maximum' },
} satisfies Record<string, MessageDescriptor>
