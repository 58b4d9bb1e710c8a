/*
 * Renders the head of a booking inside a navigation screen named "Bookings", so that a press can
 * be checked by the route it leads to. The first tests read the texts of a hotel stay and of a
 * journey, the table covers the saved percentage, and the last ones cover presses. All bookings
 * derive from one hotel fixture without a price calculation, which alone never shows a saving.
 */
import { screen, userEvent } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { renderScreen } from '../../../testing/renderScreen'
import { defaultPrice } from '../price/defaultPrice'
import { BookingPropertyOverview } from './BookingPropertyOverview'

type Props = ComponentProps<typeof BookingPropertyOverview>

const hotel: Props['booking'] = {
  staticPropertyData: {
    genericPropertyId: 'ZT:238786',
    propertyType: 'ZANTOR',
    images: ['http://localhost/1.svg'],
    name: 'Farrowby Hotel',
    stars: 4,
    address: { city: 'New York', country: 'United States' },
    checkinTime: '15:00',
    checkoutTime: '12:00',
    aurelis: false,
  },
  arrival: '2027-03-08',
  departure: '2027-03-18',
  isCancelled: false,
}

const price = (value: number) => ({ ...defaultPrice, value })
/**
 * Against the total of 200, points of 50 make 25% and vouchers of 80 make 40%, so the percentage
 * shows which of the two was used. The last argument overrides fields of the booking itself, such
 * as its cancellation.
 */
const withDiscount = (
  points: number,
  vouchers: number,
  change: Partial<Props['booking']> = {},
) => ({
  ...hotel,
  bookingPriceCalculation: {
    bookingTotalPrice: price(200),
    bookingDiscount: {
      nivoletsPrice: price(points),
      tessarinPrice: price(vouchers),
      dealClient: 'AURELIS' as const,
    },
  },
  ...change,
})

const show = (props: Props) =>
  renderScreen('Bookings', () => <BookingPropertyOverview {...props} />)

test('shows the hotel, its place and the days of the stay', async () => {
  await show({ booking: hotel })
  expect(screen.getByLabelText('4 stars')).toBeTruthy()
  expect(screen.getByText('Farrowby Hotel')).toBeTruthy()
  expect(screen.getByText('New York • United States')).toBeTruthy()
  expect(screen.getByText('Mon 8 Mar, From 15:00 - Thu 18 Mar 2027, To 12:00')).toBeTruthy()
})

test('shows a journey by its legs, and no stars for a property of the club', async () => {
  // The header texts and the legs come from different fields, so each gets its own expectation:
  // the title joins the headers with a slash, and the line below is built from the airports of the
  // leg.
  const leg = { departureAirport: 'VIE', arrivalAirport: 'LHR', segments: [] }
  const qwFlight = { images: [], headerTexts: ['Vienna – London', 'London – Vienna'], legs: [leg] }
  const staticPropertyData = { ...hotel.staticPropertyData, aurelis: true }
  await show({ booking: { ...hotel, staticPropertyData, qwFlight }, showTime: false })
  expect(screen.getByText('Vienna – London / London – Vienna')).toBeTruthy()
  expect(screen.getByText('VIE > LHR')).toBeTruthy()
  expect(screen.getByText('Mon 8 Mar - Thu 18 Mar 2027')).toBeTruthy()
  expect(screen.queryByLabelText('4 stars')).toBeNull()
})

// The third value is the expected percentage, or undefined where no badge may appear. One point of
// 200 is half a percent and shows as "0%", which still beats vouchers worth 40%: the choice
// depends on points being used, not on the larger saving. The compact case omits the flag, since
// compact is the default.
test.each<[string, Props, string | undefined]>([
  ['points win over vouchers', { booking: withDiscount(50, 80), compactView: false }, '25%'],
  ['however few they are', { booking: withDiscount(1, 80), compactView: false }, '0%'],
  ['vouchers alone', { booking: withDiscount(0, 80), compactView: false }, '40%'],
  ['nothing saved', { booking: withDiscount(0, 0), compactView: false }, undefined],
  ['no price calculation', { booking: hotel, compactView: false }, undefined],
  ['compact', { booking: withDiscount(50, 80) }, undefined],
  [
    'cancelled',
    { booking: withDiscount(50, 80, { isCancelled: true }), compactView: false },
    undefined,
  ],
])('what a deal has saved: %s', async (_, props, percentage) => {
  await show(props)
  const badge = screen.queryByText(/You saved/)
  // Both sides become undefined when no badge is expected and none is found, so one expectation
  // serves all rows. The children are joined because the text and the number may be separate
  // pieces.
  expect(badge?.children.join('')).toBe(percentage && `You saved ${percentage}`)
})

test.each([true, false])('a press opens the property (compact: %s)', async (compactView) => {
  const { getRoute } = await show({ booking: hotel, compactView })
  await userEvent.press(screen.getByText('Farrowby Hotel'))
  expect(getRoute()).toMatchObject({
    name: 'HotelDetails',
    params: { propertyId: 'ZT:238786', propertyType: 'ZANTOR' },
  })
})

test('a press does what the caller wants instead, or nothing', async () => {
  const onPress = jest.fn()
  const { getRoute } = await show({ booking: hotel, onPress })
  await userEvent.press(screen.getByText('Farrowby Hotel'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(getRoute()?.name).toBe('Bookings')

  // The first screen has to go before the second is rendered, otherwise its hotel name could be
  // found as well. The mock keeps its count of 1, which proves that the disabled press added no
  // call.
  await screen.unmount()
  await show({ booking: hotel, onPress, hotelDetailsLinkDisabled: true })
  await userEvent.press(screen.getByText('Farrowby Hotel'))
  expect(onPress).toHaveBeenCalledTimes(1)
})
