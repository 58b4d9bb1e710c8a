import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { createBackend } from '../../../backend/schema'
import { customerOf, hotelWith, laterStayOf } from '../../../testing/checkout'
import { renderScreen } from '../../../testing/renderScreen'
import { type SearchDates } from '#/display/searchDates'
import { reportError } from '#/reporting/reportError'
import { beginCheckout } from '#/rooms/form/checkout'
import { checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import VerifyAvailabilityScreen from './VerifyAvailabilityScreen'

jest.mock('#/reporting/reportError')

/** The number of nights tells the backend what the supplier is to answer. */
async function verify(nights: number, name = 'anna', changed?: Partial<SearchDates>) {
  const { propertyId, dates, guests, zantorOfferSelection } = await customerOf(
    createBackend(),
    'ben',
  ).choose(hotelWith('ZANTOR'), laterStayOf(nights))
  const stay = { dates: { ...dates, ...changed }, guests: [...guests] }
  const selection = { ...zantorOfferSelection!, priceDealValueTotal: 12 }
  const checkout = beginCheckout(selection)
  const shown = await renderScreen('VerifyAvailability', VerifyAvailabilityScreen, {
    token: `session-of-${name}`,
    params: { ...stay, checkout, propertyId },
  })
  const reach = (route: string) => waitFor(() => expect(shown.getRoute()?.name).toBe(route))
  return { ...shown, checkout, reach, selection, stay }
}

test('a bookable offer opens the filled form in place of the screen', async () => {
  const { getRoute, goBack, reach, checkout, selection, stay } = await verify(3)
  await reach('CheckoutDetails')
  expect(getRoute()?.params).toMatchObject({ ...stay, checkout })
  expect(checkout.offer()).toMatchObject(selection)
  expect(checkout.form()).toMatchObject({
    firstName: 'Anna',
    termsAccepted: false,
    roomsGuestsDetails: [{ adultGuests: [{ firstName: 'Anna' }, { firstName: '' }] }],
  })
  await goBack()
  await reach('TabNavigator')
})

test('a changed offer goes on with its own rooms, and is checked again on the way back', async () => {
  const { goBack, reach, network, checkout, selection } = await verify(23)
  await screen.findByText(/Price changed\.\s+Cancellation policy changed\.\s+Note info changed\.$/)
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }))

  const updated = checkout.offer()!
  expect(updated).toMatchObject({ requestId: 'search-1-revised', priceDealValueTotal: 12 })
  expect(updated.offer.price.value).toBeGreaterThan(selection.offer.price.value)
  expect(checkout.form().firstName).toBe('Anna')

  checkoutFormSetters(checkout.form).setLastName('Typed')
  const asked = network.operations.length
  await goBack()
  await waitFor(() => expect(network.operations).toHaveLength(asked + 2))
  await userEvent.press(await screen.findByRole('button', { name: 'Continue' }))
  await reach('CheckoutDetails')
  expect(checkout.form().lastName).toBe('Typed')
})

test.each([
  [24, 'anna', /please choose a different travel offer/, 'OK', 'TabNavigator'],
  [25, 'anna', /please choose a different travel offer/, 'OK', 'TabNavigator'],
  [23, 'anna', /The offer has changed/, 'Cancel and make new search', 'TabNavigator'],
  [3, 'tom', /currently not allowed/, 'Close', 'TabNavigator'],
  [3, 'ulla', /members of Rebatica only/, 'Register on Rebatica', 'RegisterCashback'],
  [3, 'ulla', /members of Rebatica only/, 'Contact Customer Service', 'ContactOptions'],
])(
  '%i nights of %s are met with %s, and "%s" leads to %s',
  async (nights, name, text, way, route) => {
    const { reach } = await verify(nights, name)
    await screen.findByText(text)
    await userEvent.press(screen.getByText(way))
    await reach(route)
  },
)

test('an offer for a day that has passed is not checked: new dates are chosen for it', async () => {
  const { network } = await verify(3, 'anna', { checkIn: '2020-01-10' })
  await screen.findByText('The check-in date has passed.')
  expect(
    network.operations.filter(({ query }) => String(query).includes('verifyProperty')),
  ).toEqual([])
})

test('a check that failed can be tried again', async () => {
  const { network, cover, goBack } = await verify(23)
  await screen.findByText('Caution!')
  await cover('ContactOptions')
  network.isUp = false
  await goBack()
  const tryAgain = await screen.findByRole('button', { name: 'Try again' })
  expect(screen.queryByText('Continue')).toBeNull()
  network.isUp = true
  await userEvent.press(tryAgain)
  await screen.findByText('Caution!')
})

test.each(['userBookingProcessConditions', 'verifyPropertyAvailability'])(
  'the report tells that %s was answered without data',
  async (field) => {
    const { network, cover, goBack } = await verify(23)
    await screen.findByText('Caution!')
    await cover('ContactOptions')
    const { execute } = network.backend
    network.backend.execute = async (operation) =>
      String(operation.query).includes(`${field}(`) ? { data: {} } : execute(operation)
    await goBack()
    await screen.findByRole('button', { name: 'Try again' })
    expect(reportError).toHaveBeenCalledWith(
      `${field} - empty response`,
      'VerifyAvailabilityScreen',
    )
  },
)

test('an answer that comes when the person has gone elsewhere is dropped', async () => {
  const { network, cover, goBack, getRoute, checkout } = await verify(23)
  await screen.findByText('Caution!')
  await cover('ContactOptions')
  const { execute } = network.backend
  let answer: (() => void) | undefined
  network.backend.execute = async (operation) => {
    if (!String(operation.query).includes('verifyProperty')) return execute(operation)
    await new Promise<void>((go) => (answer = go))
    const result = await execute(operation)
    Object.assign(result.data!.verifyPropertyAvailability!, { status: 'OK' })
    return result
  }
  await goBack()
  await waitFor(() => expect(answer).toBeDefined())
  await cover('ContactOptions')
  await act(async () => {
    answer!()
    await new Promise((go) => setTimeout(go, 200))
  })
  expect(getRoute()?.name).toBe('ContactOptions')
  expect(checkout.form().firstName).toBe('')
})
