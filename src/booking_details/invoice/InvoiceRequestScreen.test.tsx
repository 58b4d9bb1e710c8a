import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { ofAnna, ordersSent } from '../../../testing/bookings'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import InvoiceRequestScreen from './InvoiceRequestScreen'

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text)
const submit = () => userEvent.press(screen.getByRole('button', { name: 'Request Invoice' }))

async function fillIn(bookingNumber: string, companyName: string) {
  const setInvoiceRequested = jest.fn()
  const params = { bookingNumber, setInvoiceRequested }
  const shown = await renderScreen('InvoiceRequest', InvoiceRequestScreen, {
    params,
    token: ofAnna.token,
  })
  await screen.findByTestId('FormSelect.')
  await type('Company Name', companyName)
  await type('VAT number', 'ATU1')
  await type('Street Address 2', '  ')
  return { ...shown, setInvoiceRequested }
}

test('a blank field is marked until it is edited, and nothing is sent', async () => {
  const { network } = await fillIn(ofAnna.rome, '  ')
  await submit()
  expect(screen.getAllByText('This field is required.')).toHaveLength(1)
  await type('Company Name', 'Alpine Ltd')
  expect(screen.queryByText('This field is required.')).toBeNull()
  expect(ordersSent(network)).toEqual([])
})

test.each([
  [ofAnna.rome, 'Invoice Request was sent!'],
  [ofAnna.withInvoice, 'Invoice Request was already sent before!'],
])('the request for %s ends with "%s" and marks the booking', async (bookingNumber, toast) => {
  const { network, setInvoiceRequested, getRoute } = await fillIn(bookingNumber, 'Alpine Ltd')
  await submit()
  expect(await screen.findByText(toast)).toBeOnTheScreen()
  expect(ordersSent(network)[0]?.variables?.input).toEqual({
    bookingNumber,
    name: expect.stringMatching(/^Anna \S+$/),
    companyName: 'Alpine Ltd',
    companyVat: 'ATU1',
    street1: expect.any(String),
    city: expect.any(String),
    zip: expect.any(String),
    countryId: expect.stringMatching(/^\d+$/),
  })
  expect(setInvoiceRequested).toHaveBeenCalledWith(true)
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('after a failure the form stays as it was typed', async () => {
  const { setInvoiceRequested } = await fillIn(ofAnna.rome, 'outage')
  await submit()
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  expect(screen.getByLabelText('Company Name')).toHaveDisplayValue('outage')
  expect(setInvoiceRequested).not.toHaveBeenCalled()
})

test('a form that was sent is not found again below the page of a link', async () => {
  const { network, goBack, cover, getRoute } = await fillIn(ofAnna.rome, 'Alpine Ltd')
  const release = holdAnswers(network, 'requestBookingInvoice')
  await submit()
  await cover('HotelDetails')
  await act(async () => release())
  expect(await screen.findByText('Invoice Request was sent!')).toBeOnTheScreen()
  expect(getRoute()?.name).toBe('HotelDetails')
  await goBack()
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('a late answer marks the booking and closes no other screen', async () => {
  const { network, setInvoiceRequested, goBack, cover, getRoute } = await fillIn(
    ofAnna.rome,
    'Alpine Ltd',
  )
  const release = holdAnswers(network, 'requestBookingInvoice')
  await submit()
  await goBack()
  await cover('ContactOptions')
  await act(async () => release())
  expect(await screen.findByText('Invoice Request was sent!')).toBeOnTheScreen()
  expect(setInvoiceRequested).toHaveBeenCalledWith(true)
  expect(getRoute()?.name).toBe('ContactOptions')
})
