/*
 * Renders the price summary of a booking and compares all the text inside one wrapping view with
 * the expected string. The fixtures start from one past, paid stay and change a single condition
 * per case, so a differing text points to that condition. Each total in the fixtures has its own
 * amount, which makes the number on screen reveal the field it was read from.
 */
import { render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { View } from 'react-native'
import { Colors } from '#/ui/theme'
import { defaultPrice } from '../price/defaultPrice'
import type { BookingDiscount } from './bookingData'
import { BookingPriceSummary } from './BookingPriceSummary'

type Booking = React.ComponentProps<typeof BookingPriceSummary>['booking']

const euros = (value: number) => ({ ...defaultPrice, value, priceDisplay: `€ ${value}` })

/**
 * No points and no vouchers are used here, yet the object itself is present, which is enough for
 * the summary to read its totals: 380, 300 or 250. The total of 1 belongs to a field that the
 * summary doesn't read, so it would stand out if it ever appeared.
 */
const discount: BookingDiscount = {
  nivolets: 0,
  nivoletsPrice: euros(0),
  tessarinPrice: euros(0),
  cashbackPrice: euros(0),
  evoucherPrice: euros(0),
  evoucherOnBehalfOfMarketerPrice: euros(0),
  qzVoucherPrice: null,
  qzVoucherCode: null,
  bookingTotalMinusPjPrice: euros(1),
  bookingTotalMinusQzVoucherPrice: euros(380),
  bookingTotalMinusPjAndQzVoucherPrice: euros(300),
  bookingTotalMinusVjAndQzVoucherPrice: euros(250),
  dealClient: 'VOYARO',
}

const property = {
  aurelis: false,
  cashbackInfo: {
    longText: '',
    shortText: '',
    cashbackPercentCoefficient: 0.05,
    nivoletCoefficient: 0.02,
  },
}

const stay: Booking = {
  isPast: true,
  isCancelled: false,
  staticPropertyData: property,
  cashbackPrice: euros(8),
  cashbackPointsDisplay: '20',
  price: euros(410),
  bookingPriceCalculation: { bookingFinalPrice: euros(400), bookingDiscount: null },
}

/**
 * The final price stays at 400 beside the discount, so a text with 400 would mean that the
 * discount's own totals were passed over.
 */
const withDiscount = (part: Partial<BookingDiscount>): Booking => ({
  ...stay,
  bookingPriceCalculation: {
    bookingFinalPrice: euros(400),
    bookingDiscount: { ...discount, ...part },
  },
})
/**
 * Leaves only the booking's own price of 410 to fall back on.
 */
const withoutCalculation = { ...stay, bookingPriceCalculation: null }

async function show(booking: Booking, hasCashbackConnection = true) {
  await render(
    <IntlProvider locale="en">
      <View testID="summary">
        <BookingPriceSummary {...{ booking, hasCashbackConnection }} />
      </View>
    </IntlProvider>,
  )
}

test.each<[string, string, Booking]>([
  ['a past stay', '€ 400€ 8 Cashback + 20', stay],
  ['a stay to come', '€ 400', { ...stay, isPast: false }],
  ['a cancelled stay', '€ 400', { ...stay, isCancelled: true }],
  [
    'a stay with the club',
    '€ 400',
    { ...stay, staticPropertyData: { ...property, aurelis: true } },
  ],
  ['a booking without calculation', '€ 410€ 8 Cashback + 20', withoutCalculation],
  ['a booking without price', '', { ...withoutCalculation, price: null }],
  ['a voucher code', '€ 380€ 8 Cashback + 20', withDiscount({})],
  ['Direvodiz', '€ 250 + € 50', withDiscount({ tessarinPrice: euros(50) })],
  [
    'Nivolets besides Direvodiz',
    '€ 300 + 200',
    withDiscount({ nivolets: 200, tessarinPrice: euros(50) }),
  ],
])('%s: "%s"', async (_, text, booking) => {
  await show(booking)
  expect(screen.getByTestId('summary')).toHaveTextContent(text)
})

test('who is not connected to the cashback programme reads nothing of it', async () => {
  await show(stay, false)
  expect(screen.getByTestId('summary')).toHaveTextContent('€ 400')
})

// The property itself is not marked as the club's here, so the grey colour can come only from the
// deal client.
test("the Nivolets of a club's deal are not green", async () => {
  await show(withDiscount({ nivolets: 200, dealClient: 'AURELIS' }))
  expect(screen.getByText('200')).toHaveStyle({ color: Colors.textGreyDark })
})
