export const reportContext = 'CheckoutDetailsPaymentScreen'
