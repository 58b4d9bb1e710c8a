/*
 * Drives the overview screen through the test backend, from the route's params to the step that
 * follows. Each test picks rooms or an offer, opens the screen with them and reads what a person
 * would see: the total, the button, or the way back. The `checkout` is shared between a test and
 * the screen, so the form can be inspected after a press, and it is begun anew before each test so
 * that no filled form leaks into the next.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { type Backend, createBackend } from '../../../backend/schema'
import { chooseOffer, couple, dates, roomsForTwo } from '../../../testing/chosenRooms'
import { stayOf } from '../../../testing/pricedRooms'
import { renderScreen } from '../../../testing/renderScreen'
import { type Routes } from '#/navigation/routes'
import { beginCheckout, type Checkout } from '#/rooms/form/checkout'
import { checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import { getPrice, type RoomSelection } from '#/rooms/selection/roomsSelections'
import CheckoutOverviewScreen from './CheckoutOverviewScreen'

const id = 'QZ:227575'
/**
 * Three people, one more than `couple`, so a room for two is too small for them.
 */
const family = [{ adults: 2, children: 1, childrenAge: [7] }]

/**
 * Assigned before each test, and read by `open` only when it is called, so a test may still change
 * it beforehand, as the one with the offer does.
 */
let checkout: Checkout
beforeEach(() => (checkout = beginCheckout()))

/**
 * `chosen` is spread last and so replaces any default, such as `dates` in the test of a passed
 * check-in. The session token makes the person logged in, which is why the form can be filled from
 * a profile.
 */
function open(chosen: Partial<Routes['CheckoutOverview']>, guests = couple, backend?: Backend) {
  return renderScreen('CheckoutOverview', CheckoutOverviewScreen, {
    params: {
      checkout,
      dates,
      guests,
      property: { id, aurelis: false },
      checkInTime: '15:00',
      ...chosen,
    },
    token: 'session-of-anna',
    backend,
  })
}

/**
 * Has to wait: while the profile loads, a button without this test ID stands in its place.
 */
const bookButton = () => screen.findByTestId('CheckoutOverviewSummary.bookButton')

/** As the hotel's page hands it on before the price has arrived. */
const withChildren = (entry: RoomSelection, childrenAges: number[]): RoomSelection => ({
  ...entry,
  roomsCount: 2,
  roomsWithChildren: [{ childrenAges, price: { state: 'calculating' } }],
})

// The two rooms hold 2 + 2 adults and 1 child, hence "5 Guests" although the family is three.
test('completes the total, and fills the form with the profile once', async () => {
  const entry = (await roomsForTwo(id)).at(-1)!
  const { getRoute, goBack } = await open({ roomsSelections: [withChildren(entry, [7])] }, family)
  expect(screen.getByText('3 nights')).toBeVisible()
  expect(screen.getByText('5 Guests')).toBeVisible()
  expect(screen.getByText(/From.15:00/)).toBeVisible()

  // The child's room starts as 'calculating', and the total can be read only once its price is in.
  await waitFor(async () => expect(await bookButton()).toBeEnabled())
  const total = screen.getByText(/^€/).props.children as string
  await userEvent.press(await bookButton())

  // The selections are taken out first, since their prices have been completed on the way; the
  // other params must match exactly.
  const { roomsSelections, ...stay } = getRoute()?.params as Routes['CheckoutDetails']
  expect(stay).toEqual({ checkout, propertyId: id, dates, guests: family })
  const withChild = getPrice(roomsSelections![0]!.roomsWithChildren[0]!.price).value
  expect(withChild).toBeGreaterThan(0)
  // `roomsCount` 2 includes the room with the child, so the sum is one plain room plus that one.
  // Commas are stripped because `Number('1,234.50')` is NaN, and `toBeCloseTo` allows for rounding
  // of floats.
  expect(Number(total.replace(/[€,]/g, ''))).toBeCloseTo(getPrice(entry.price).value + withChild)
  expect(checkout.form()).toMatchObject({
    firstName: 'Anna',
    confirmEmail: 'anna@voyaro.example',
  })

  // A second press must not put the profile over what was typed in the meantime.
  checkoutFormSetters(checkout.form).setPhone('+436641234567')
  await goBack()
  await userEvent.press(await bookButton())
  expect(checkout.form().phone).toBe('+436641234567')
})

// No price is to be had for six children in the room, so the known price of the other room must
// not pass for the total.
test('a total that leaves out a room is neither shown nor booked', async () => {
  const [entry] = await roomsForTwo(id)
  await open({ roomsSelections: [withChildren(entry!, [3, 4, 5, 6, 7, 8])] })
  expect(await screen.findByText('Price unavailable')).toBeVisible()
  expect(screen.queryByText(/^€/)).toBeNull()
  expect(await bookButton()).toBeDisabled()
})

test('a price that was lost on the way can be asked for again', async () => {
  const entry = (await roomsForTwo(id)).at(-1)!
  const lost = { childrenAges: [7], price: { state: 'unavailable' } } as const
  await open({ roomsSelections: [{ ...entry, roomsWithChildren: [lost] }] }, family)
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await waitFor(async () => expect(await bookButton()).toBeEnabled())
  expect(screen.queryByText('Price unavailable')).toBeNull()
})

// The room is priced by the default backend, the screen by one with an active campaign, so the old
// amount has to vanish.
test('rooms that were chosen at an outdated price are shown at the present one', async () => {
  const [entry] = await roomsForTwo(id)
  const { priceDisplay } = getPrice(entry!.price)
  const backend = createBackend({ campaignIsActive: true })
  await open({ roomsSelections: [entry!], arePricesOutdated: true }, couple, backend)
  await waitFor(() => expect(screen.queryByText(priceDisplay)).toBeNull())
  expect(screen.getByText(/^€/)).toBeVisible()
  expect(await bookButton()).toBeEnabled()
})

test('does not warn again of missing places, as the page of the hotel has', async () => {
  const roomsSelections = (await roomsForTwo(id)).slice(0, 1)
  const { getRoute } = await open({ roomsSelections }, family)
  await userEvent.press(await bookButton())
  expect(getRoute()?.name).toBe('CheckoutDetails')
})

test('a stay whose check-in has passed leads back to the hotel, whatever the rooms cost', async () => {
  const roomsSelections = (await roomsForTwo(id)).slice(0, 1)
  const { getRoute } = await open({ roomsSelections, dates: stayOf(2, -1) })
  expect(screen.getByText('The check-in date has passed.')).toBeVisible()
  expect(screen.queryByTestId('CheckoutOverviewSummary.bookButton')).toBeNull()
  await userEvent.press(screen.getByRole('button', { name: 'Choose new dates' }))
  expect(getRoute()?.name).toBe('HotelDetails')
})

test('without rooms it leads back to choosing them', async () => {
  const { getRoute } = await open({ roomsSelections: [] })
  await userEvent.press(screen.getByRole('button', { name: 'Select rooms' }))
  expect(getRoute()?.name).toBe('TabNavigator')
})

// The offer goes into the checkout and not into the params, so `roomsSelections` stays undefined
// here.
test("an offer shows its price and its rooms, and prepares the form for each room's guests", async () => {
  const zantorOfferSelection = await chooseOffer('ZT:221692', family)
  const { price, rooms } = zantorOfferSelection.offer
  checkout.offer(zantorOfferSelection)
  await open({}, family)
  expect(screen.getByText(price.priceDisplay)).toBeVisible()
  expect(screen.queryByText(rooms[0]!.name)).toBeNull()
  await userEvent.press(screen.getByRole('button', { name: 'Selected Rooms' }))
  expect(screen.getByText(rooms[0]!.name)).toBeVisible()

  await userEvent.press(await bookButton())
  // `toMatchObject` compares the length of arrays too: exactly one room with exactly one child.
  expect(checkout.form().roomsGuestsDetails).toMatchObject([{ childrenGuests: [{ age: 7 }] }])
})
