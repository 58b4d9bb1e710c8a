import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  priceFailed: {
    id: 'app.CheckoutDetailsPaymentScreen.priceFailed',
    defaultMessage: 'We could not get the current price of your booking.',
  },
  dealFailed: {
    id: 'app.CheckoutDetailsPaymentScreen.dealFailed',
    defaultMessage: 'We could not get the price of the deal.',
  },
  offline: {
    id: 'app.CheckoutDetailsPaymentScreen.offline',
    defaultMessage: 'There is no connection. Your price is updated as soon as it is back.',
  },
} satisfies Record<string, MessageDescriptor>
