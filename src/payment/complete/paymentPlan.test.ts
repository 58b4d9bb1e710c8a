import { type Discount } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { defaultPrice as nothing } from '#/display/price/defaultPrice'
import { type PaymentType } from '../method/paymentType'
import { planPayment } from './paymentPlan'

const some = { ...nothing, value: 20 }

const discounts = {
  points: { nivolets: 30 },
  direvodiz: { tessarinPrice: some },
  evoucher: { evoucherPrice: some },
  marketer: { evoucherOnBehalfOfMarketerPrice: some },
  cashback: { cashbackPrice: some },
  code: { qzVoucherPrice: some },
}

type Fact = keyof typeof discounts | 'club' | 'covered' | 'no e-payment' | 'no other way'

test.each<[PaymentType, Fact[], string | undefined]>([
  ['DIRECT_PAYMENT', ['club', 'points'], 'KELMORA_PSP DIRECT_PAYMENT'],
  ['DIRECT_PAYMENT', ['club', 'points', 'no e-payment'], 'DIRECT_PAYMENT'],
  ['DIRECT_PAYMENT', ['club'], 'DIRECT_PAYMENT'],
  ['DIRECT_PAYMENT', ['club', 'covered', 'evoucher'], 'KELMORA_PSP'],
  ['DIRECT_PAYMENT', [], 'INGENICO'],
  ['STRIPE', ['covered', 'evoucher', 'no other way'], 'KELMORA_PSP'],
  ['STRIPE', ['covered', 'code', 'no e-payment'], undefined],
  ['STRIPE', ['direvodiz'], 'KELMORA_PSP STRIPE'],
  ['STRIPE', ['evoucher'], 'KELMORA_PSP STRIPE'],
  ['STRIPE', ['code'], 'STRIPE'],
  ['STRIPE', ['evoucher', 'no other way'], undefined],
  ['STRIPE', ['club'], 'STRIPE'],
  ['PAYPAL', ['marketer'], 'KELMORA_PSP PAYPAL'],
  ['PAYPAL', ['cashback'], 'KELMORA_PSP PAYPAL'],
  ['PAYPAL', [], 'PAYPAL'],
  ['INGENICO', ['points'], 'INGENICO'],
  ['INGENICO', ['no other way'], undefined],
])('%s with %j pays by: %s', (paymentType, facts, ways) => {
  const bookingDiscount: Discount = Object.assign(
    {
      nivolets: 0,
      tessarinPrice: nothing,
      evoucherPrice: nothing,
      evoucherOnBehalfOfMarketerPrice: nothing,
      cashbackPrice: nothing,
    },
    ...facts.map((fact) => discounts[fact as keyof typeof discounts]),
  )
  const plan = planPayment({
    calculation: { bookingFinalPrice: facts.includes('covered') ? nothing : some, bookingDiscount },
    paymentType,
    isAurelis: facts.includes('club'),
    kelmoraPspAvailable: !facts.includes('no e-payment'),
    otherMethodAvailable: !facts.includes('no other way'),
  })
  expect(plan?.join(' ')).toBe(ways)
})
