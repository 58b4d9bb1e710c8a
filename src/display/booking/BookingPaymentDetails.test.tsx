/*
 * Checks which lines the price breakdown shows, and in what order, for different discounts, fees,
 * deposits and kinds of booking. `show` renders a plain booking changed by the given props, and
 * `readTexts` flattens the screen into a list, so a missing, additional or misplaced line fails
 * the comparison. The last two tests cover the payment note of a club booking and the explanation
 * of the fees.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import type { TestInstance } from 'test-renderer'
import { dayjs } from '#/i18n/dates'
import { defaultPrice } from '../price/defaultPrice'
import type { BookingDiscount, BookingFeeType, BookingPriceCalculation } from './bookingData'
import { BookingPaymentDetails } from './BookingPaymentDetails'

type Props = ComponentProps<typeof BookingPaymentDetails>

/**
 * Number and display text come from the same value, so an expected "€ 20" leads back to
 * `euros(20)`.
 */
const euros = (value: number) => ({ ...defaultPrice, value, priceDisplay: `€ ${value}` })

/**
 * Without a hint or discount. The component shows these figures as given, so they need not add up
 * in each case.
 */
const calculation: BookingPriceCalculation = {
  clearingInEURHint: null,
  bookingTotalPrice: euros(200),
  bookingFinalPrice: euros(170),
  cashbackPrice: euros(4),
  cashbackPointsDisplay: '9',
  bookingDiscount: null,
}

/**
 * Reduces nothing by itself; the cases override single fields. The 180 is the total of 200 less
 * the 20 of `nivoletsDeal`, and appears as the subtotal of the first case.
 */
const noDiscount: BookingDiscount = {
  nivolets: 0,
  nivoletsPrice: euros(0),
  tessarinPrice: euros(0),
  cashbackPrice: euros(0),
  evoucherPrice: euros(0),
  evoucherOnBehalfOfMarketerPrice: euros(0),
  qzVoucherPrice: null,
  qzVoucherCode: null,
  bookingTotalMinusPjPrice: euros(180),
  bookingTotalMinusQzVoucherPrice: euros(0),
  bookingTotalMinusPjAndQzVoucherPrice: euros(0),
  bookingTotalMinusVjAndQzVoucherPrice: euros(0),
  dealClient: 'VOYARO',
}

/**
 * Brings the hint along, so that the cases also show which amount gets the asterisk. Its `&nbsp;`
 * must be decoded on the way to the screen, as the expected "*Paid in euros" requires.
 */
const withDiscount = (discount: Partial<BookingDiscount>): Partial<Props> => ({
  bookingPriceCalculation: {
    ...calculation,
    clearingInEURHint: 'Paid&nbsp;in euros',
    bookingDiscount: { ...noDiscount, ...discount },
  },
})
const nivoletsDeal = { nivolets: 50, nivoletsPrice: euros(20) }
/**
 * The amount follows the position, which makes each fee recognisable: the second of the list costs
 * € 2.
 */
const fees = (...types: BookingFeeType[]) =>
  types.map((feeType, index) => ({ feeType, amount: euros(index + 1) }))

/**
 * The total of 210 differs from the calculation's 170, so a case reveals which of the two was
 * used.
 */
async function show(props: Partial<Props>) {
  await render(
    <IntlProvider locale="en">
      <BookingPaymentDetails
        bookingPriceCalculation={calculation}
        isAurelis={false}
        cashbackInfo={{
          longText: '',
          shortText: '',
          cashbackPercentCoefficient: 0.02,
          nivoletCoefficient: 0.01,
        }}
        totalPrice={euros(210)}
        priceExcludingFees={euros(190)}
        fromDate={dayjs().startOf('day').add(30, 'day')}
        {...props}
      />
    </IntlProvider>,
  )
}

/** All texts from the top down, each label before its amount. */
function readTexts() {
  // Joins nested texts into one string, so an amount made of several parts counts as a single
  // entry.
  const textOf = (part: TestInstance | string): string =>
    typeof part === 'string' ? part : part.children.map(textOf).join('')
  // Takes outermost texts only, or nested ones would be listed twice. The replacement below also
  // turns non-breaking spaces into plain ones.
  return screen.container
    .queryAll(({ type, parent }) => type === 'Text' && parent?.type !== 'Text')
    .map((text) => textOf(text).replace(/\s+/g, ' ').trim())
}

// Some cases differ in one detail that decides a line. Nivolets worth nothing bring no deal line,
// yet still suppress the cashback. A voucher without a code has no line of its own but still
// causes a subtotal, which then takes the asterisk. With a room count of 0 the sales tax
// disappears, while the city tax remains. A deposit with nothing left to pay is not mentioned.
test.each<[string, Partial<Props>, string[]]>([
  [
    'Nivolets and a voucher code',
    withDiscount({ ...nivoletsDeal, qzVoucherPrice: euros(10), qzVoucherCode: 'TRIP10' }),
    [
      ...['PJ Deal 50', '- € 20'],
      ...['Subtotal*', '€ 180'],
      ...['TRIP10 Voucher Code', '- € 10'],
      ...['Total incl. VAT', '€ 170 + 50'],
      '*Paid in euros',
    ],
  ],
  [
    'Nivolets alone',
    withDiscount(nivoletsDeal),
    ['PJ Deal 50', '- € 20', 'Total incl. VAT*', '€ 170 + 50', '*Paid in euros'],
  ],
  [
    'Nivolets that paid nothing',
    withDiscount({ nivolets: 50 }),
    ['Total incl. VAT*', '€ 170', '*Paid in euros'],
  ],
  [
    'a voucher whose code is not known',
    withDiscount({ qzVoucherPrice: euros(10) }),
    [
      ...['Subtotal*', '€ 200'],
      ...['Total incl. VAT', '€ 170', '€ 4 Cashback + 9'],
      '*Paid in euros',
    ],
  ],
  [
    'all other reductions',
    {
      ...withDiscount({
        tessarinPrice: euros(1),
        evoucherPrice: euros(2),
        evoucherOnBehalfOfMarketerPrice: euros(3),
        cashbackPrice: euros(4),
      }),
      showClearingInEURHint: false,
    },
    [
      ...['Subtotal', '€ 200'],
      ...['Tessarin', '- € 1'],
      ...['Rebatica eVoucher', '- € 2'],
      ...['eVoucher (Marketer)', '- € 3'],
      ...['Cashback', '- € 4'],
      ...['Total incl. VAT', '€ 170'],
    ],
  ],
  [
    'fees of both kinds',
    {
      fees: fees('SALES_TAX', 'CITY_TAX', 'TAX_AND_SERVICE_FEE'),
      roomsCount: 2,
      nightsCount: 3,
      cashbackPrice: euros(5),
      cashbackPointsDisplay: '11',
    },
    [
      ...['2 rooms x 3 nights', '€ 190'],
      ...['Sales Taxes', '€ 1'],
      ...['Taxes and fees', '€ 3'],
      ...['Total incl. VAT', '€ 170', '€ 5 Cashback + 11'],
      ...['City tax due at the property', '€ 2'],
    ],
  ],
  [
    'fees without a count of rooms',
    { fees: fees('SALES_TAX', 'CITY_TAX'), roomsCount: 0, nightsCount: 3, showCashbackInfo: false },
    ['Total incl. VAT', '€ 170', 'City tax due at the property', '€ 2'],
  ],
  [
    'a deposit',
    { isAurelis: true, showDepositInfo: true, depositPrice: euros(51), remainingPrice: euros(119) },
    [
      ...['Total incl. VAT', '€ 170'],
      ...['Deposit', '€ 51'],
      ...['Remaining balance', '€ 119'],
      'Sie bezahlen den 30% Hint stattdessen beim Buchen.',
    ],
  ],
  [
    'a deposit that was all',
    {
      showDepositInfo: true,
      depositPrice: euros(170),
      remainingPrice: euros(0),
      cashbackInfo: null,
    },
    ['Total incl. VAT', '€ 170'],
  ],
  [
    'no calculation',
    { bookingPriceCalculation: null, fees: fees('CITY_TAX'), roomsCount: 1, nightsCount: 1 },
    ['Total incl. VAT', '€ 210'],
  ],
])('the breakdown with %s', async (_, props, texts) => {
  await show(props)
  expect(readTexts()).toEqual(texts)
})

// Arrival is five days away, near enough for the full amount to be due today. With the rules text
// switched off, the caller's own note takes its place.
test('a club booking soon to come names the day of payment, unless the caller has its own rules', async () => {
  const club = { isAurelis: true, fromDate: dayjs().startOf('day').add(5, 'day') }
  // Taken from the current day, like the arrival, so the test does not depend on when it runs.
  const today = dayjs().format('dddd, DD.MM.YYYY')
  await show(club)
  expect(readTexts().at(-1)).toBe(
    `Due to the near arrival date please transfer the full amount until ${today}.`,
  )

  await show({
    ...club,
    showPaymentRulesText: false,
    additionalRulesInfoText: <Text>Pay on arrival.</Text>,
  })
  expect(readTexts()).toEqual(['Total incl. VAT', '€ 170', 'Pay on arrival.'])
})

test('a press on the fees explains them until the explanation is closed', async () => {
  await show({ fees: fees('TAX_AND_SERVICE_FEE'), roomsCount: 1, nightsCount: 1 })
  // Looks anew at each call, since the explanation comes and goes.
  const explanation = () => screen.queryByText(/^This charge includes estimated amounts/)
  expect(explanation()).toBeNull()

  await fireEvent.press(screen.getByRole('button', { name: /Taxes and fees/ }))
  // A release on the backdrop must leave the explanation open; the button closes it.
  await fireEvent(screen.getByTestId('CustomModal.backdrop'), 'responderRelease')
  expect(explanation()).toBeOnTheScreen()

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(explanation()).toBeNull()
})
