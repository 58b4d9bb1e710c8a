import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { correctPaymentType, type PaymentType } from './paymentType'

test.each<[PaymentType, PaymentMethod[], PaymentType]>([
  ['PAYPAL', ['DIRECT_PAYMENT', 'STRIPE', 'PAYPAL'], 'PAYPAL'],
  ['STRIPE', ['DIRECT_PAYMENT', 'PAYPAL'], 'PAYPAL'],
  ['STRIPE', ['DIRECT_PAYMENT'], 'DIRECT_PAYMENT'],
  ['PAYPAL', ['DIRECT_PAYMENT', 'STRIPE'], 'STRIPE'],
  ['DIRECT_PAYMENT', ['STRIPE', 'PAYPAL'], 'STRIPE'],
  ['INGENICO', ['DIRECT_PAYMENT', 'PAYPAL'], 'INGENICO'],
  ['INGENICO', ['DIRECT_PAYMENT'], 'DIRECT_PAYMENT'],
  ['STRIPE', [], 'STRIPE'],
])('%s with %j offered is %s', (type, offered, corrected) => {
  expect(correctPaymentType(type, offered)).toBe(corrected)
})
