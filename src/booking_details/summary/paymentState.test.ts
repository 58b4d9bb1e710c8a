/*
 * Checks which payment sentence and which transfer amount belong to each state of a booking. Every
 * case fetches a complete booking from the test data and overrides just the fields that matter, so
 * the remaining fields keep realistic values. The first table covers club bookings, the second an
 * own hotel outside the club.
 */
import { fetchBooking, ofAnna, ofDora } from '../../../testing/bookings'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { defaultPrice } from '#/display/price/defaultPrice'
import { messages } from './messages'
import { getAmountToTransfer, getPaymentText } from './paymentState'

/**
 * Keys of the real messages, so a misspelt or removed key fails type checking. Undefined means
 * that no sentence is expected.
 */
type Text = keyof typeof messages | undefined
/** As a subtraction can leave it. */
const nothing = { ...defaultPrice, value: 1e-9 }
/**
 * A final price in the calculation would take precedence over price, so it has to go before a
 * row's own price can have any effect.
 */
const withoutCalculation = { bookingPriceCalculation: null }

// Each row gives a name, the changed fields, the expected sentence and the amount to transfer,
// where leaving out the amount means none. The row 'free' uses 1e-9, which must count as nothing
// left although it is above zero. Without a price there is still a sentence about the deposit, but
// no amount.
test.each<[string, Partial<Booking>, Text, ('deposit' | 'rest' | 'total')?]>([
  ['unpaid', {}, 'depositInfoAurelisWithDueDate', 'deposit'],
  ['cancelled', { isCancelled: true, isFullyPaid: true }, 'cancelledBookingsSummarySubtext'],
  ['paid', { isFullyPaid: true }, 'depositInfoAurelisFullyPaid'],
  ['free', { ...withoutCalculation, price: nothing }, 'depositInfoAurelisFullyPaid'],
  ['without a price', { ...withoutCalculation, price: null }, 'depositInfoAurelisWithDueDate'],
  ['with its deposit paid', { isDepositPaid: true }, 'depositInfoAurelisDepositPaid', 'rest'],
  [
    'with no day for the rest',
    { isDepositPaid: true, fullPaymentDueDate: null },
    undefined,
    'rest',
  ],
  [
    'soon to come',
    { depositPaymentDueDate: null },
    'depositInfoAurelisFullPaymentRequired',
    'total',
  ],
  ['all deposit', { depositRestPrice: nothing }, 'fullAmountInfoAurelisWithDueDate', 'deposit'],
  [
    'without due days',
    { depositPaymentDueDate: null, fullPaymentDueDate: null },
    'depositInfoAurelis',
    'total',
  ],
  ['without a percentage', { depositPercent: null }, undefined, 'deposit'],
])('a club booking that is %s', async (_, changes, text, amount = undefined) => {
  const booking = { ...(await fetchBooking(ofDora.token, ofDora.depositDue)), ...changes }
  // The total is read from price, while the code under test prefers the calculated final price.
  // Rows expecting 'total' thus rely on both having the same value in the fetched booking.
  const amounts = {
    deposit: booking.depositPrice,
    rest: booking.depositRestPrice,
    total: booking.price,
  }
  // Descriptors are compared by identity, so an equal wording under another key would fail.
  expect(getPaymentText(booking)?.message).toBe(text && messages[text])
  expect(getAmountToTransfer(booking)?.value).toBe(amount && amounts[amount]?.value)
})

test.each<[Partial<Booking>, Text]>([
  [{ isDepositPaid: false, isFullyPaid: false }, 'depositInfoAurelis'],
  [{ isDepositPaid: false, isFullyPaid: false, depositPercent: null }, undefined],
  [{ isDepositPaid: true, isFullyPaid: false }, undefined],
  [{ isDepositPaid: false, isFullyPaid: true }, 'payableDirectlyAttheProperty'],
])('an own hotel with %j', async (changes, text) => {
  // The changes are spread last, so the row with a depositPercent of null overrides the 30 set
  // here.
  const booking = {
    ...(await fetchBooking(ofAnna.token, ofAnna.london)),
    depositPercent: 30,
    ...changes,
  }
  expect(getPaymentText(booking)?.message).toBe(text && messages[text])
})
