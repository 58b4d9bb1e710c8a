/*
 * Checks when the booking gate opens and when a price deal is usable. Each row names only what
 * differs from one member who can do everything, and the customer is built from that in the shape
 * of the query's answer.
 */
import { type PaymentFlow } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { defaultPrice } from '#/display/price/defaultPrice'
import { type DealType } from '#/display/property/deals'
import { canUsePriceDeal, getBookingGate } from './bookingGate'
import { type Customer } from './GetGenericPropertyQuery'
import { messages } from '../messages'

/**
 * With 25 on the e-voucher and 100 points, a row has to take something away to be refused.
 */
const member = {
  allowedToBook: true,
  validationMessage: '',
  methods: ['STRIPE', 'KELMORA_PSP'] as PaymentFlow[],
  isCashbackUser: true,
  evoucher: 25,
  points: 100,
}

/**
 * What is left after the named fields, the permission and its message, goes into the conditions
 * unchanged.
 */
function customer(change: Partial<typeof member>): Customer {
  const { methods, isCashbackUser, evoucher, points, ...conditions } = { ...member, ...change }
  const eVoucherPrice = { ...defaultPrice, value: evoucher }
  return {
    userBookingProcessConditions: { ...conditions, availablePaymentMethods: methods },
    userCashbackStatus: {
      isCashbackUser,
      directCashbacknfo: { cashbackTotalPoints: points, eVoucherPrice },
    },
  }
}

const noWayToPay = { reason: messages.paymentMethodsNotAvailable }

// KELMORA_PSP alone opens the gate only through the e-voucher: 25 on it passes, while 0, own rooms
// or no cashback membership leave no way to pay.
test.each<[Partial<typeof member> & { paysOwnRooms?: boolean }, object]>([
  [{}, { isOnlyEvoucherUsable: false }],
  [{ methods: ['DIRECT_PAYMENT'] }, { isOnlyEvoucherUsable: false }],
  [{ methods: ['KELMORA_PSP'] }, { isOnlyEvoucherUsable: true }],
  [{ methods: ['KELMORA_PSP'], paysOwnRooms: true }, noWayToPay],
  [{ methods: ['KELMORA_PSP'], evoucher: 0 }, noWayToPay],
  [{ methods: ['KELMORA_PSP'], isCashbackUser: false }, noWayToPay],
  [{ methods: ['INGENICO_HOSTED_CHECKOUT', 'INGENICO_PAYMENT'] }, noWayToPay],
  [{ allowedToBook: false }, { reason: messages.userCannotBookDescription }],
  [
    { allowedToBook: false, validationMessage: 'Not today.', methods: [] },
    { reason: 'Not today.' },
  ],
])('the gate for %j', ({ paysOwnRooms = false, ...change }, gate) => {
  // A row with a reason expects a closed gate, so isOpen need not be written in each.
  expect(getBookingGate(customer(change), paysOwnRooms)).toEqual({
    isOpen: !('reason' in gate),
    ...gate,
  })
})

// The balance may equal the need: 100 points cover 100 but not 120.
test.each<[Partial<typeof member>, DealType['type_'], number | undefined, boolean]>([
  [{}, 'PRICE_DEAL', 100, true],
  [{}, 'PRICE_DEAL', 120, false],
  [{ points: 0 }, 'PRICE_DEAL', undefined, true],
  [{}, 'BENEFIT_DEAL', 0, false],
  [{ isCashbackUser: false }, 'PRICE_DEAL', 0, false],
  [{ methods: ['STRIPE'] }, 'PRICE_DEAL', 0, false],
])('%j, a %s that needs %s points: usable is %s', (change, type_, needed, isUsable) => {
  expect(canUsePriceDeal(customer(change), [{ type_, client: 'VOYARO' }], needed)).toBe(isUsable)
})
