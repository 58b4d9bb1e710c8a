import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { File } from 'expo-file-system'
import { printAsync } from 'expo-print'
import { type Backend, createBackend } from '../../../backend/schema'
import { answerWith } from '../../../testing/account'
import { comeBack, leaveApp } from '../../../testing/appState'
import { ofAnna } from '../../../testing/bookings'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import type { Routes } from '#/navigation/routes'
import { logEvent, logTransportBookedEvent } from '#/reporting/analytics'
import BookingConfirmationScreen from './BookingConfirmationScreen'

jest.mock('expo-print', () => ({ printAsync: jest.fn() }))
jest.mock('#/reporting/analytics')
beforeEach(() => jest.clearAllMocks())

const download = jest
  .spyOn(File, 'downloadFileAsync')
  .mockImplementation(async (_, to) => to as File)

const { pendingFlight } = ofAnna
const show = (params: Routes['BookingConfirmation'], backend?: Backend) =>
  renderScreen('BookingConfirmation', BookingConfirmationScreen, {
    params,
    token: ofAnna.token,
    backend,
  })

test.each<[Routes['BookingConfirmation'], string]>([
  [
    { bookingNumber: ofAnna.rome, isTimeoutError: true, isFlightImportError: true },
    'Verification not possible',
  ],
  [{ bookingNumber: ofAnna.rome, isFlightImportError: true }, 'Your booking is confirmed'],
  [
    { bookingNumber: pendingFlight, isZantorUnknownError: true },
    "Temporary technical problem, but don't worry.",
  ],
  [{ bookingNumber: pendingFlight }, 'Your booking confirmation is pending.'],
  [{ bookingNumber: ofAnna.rome }, 'Your booking has been completed successfully.'],
])('%j is told as "%s"', async (params, title) => {
  await show(params)
  expect(await screen.findByText(title)).toBeOnTheScreen()
  expect(jest.mocked(logEvent).mock.calls).toEqual([['booked']])
})

test('a stay is summed up, with its rooms behind a toggle, and leads to its details', async () => {
  const { getRoute } = await show({ bookingNumber: ofAnna.rome })
  expect(await screen.findByText(/via email at anna@voyaro.example/)).toBeOnTheScreen()
  expect(screen.getByText('Join the Rebatica for free')).toBeOnTheScreen()
  expect(screen.queryByText(/^Guests: /)).toBeNull()
  await userEvent.press(screen.getByText('Room Details'))
  expect(screen.getByText(/^Guests: Anna/)).toBeOnTheScreen()
  expect(logTransportBookedEvent).not.toHaveBeenCalled()

  await userEvent.press(screen.getByText('Go to your booking'))
  expect(getRoute()).toMatchObject({
    name: 'BookingDetails',
    params: { bookingNumber: ofAnna.rome },
  })
})

test('a booking counts as told once it stands there, in front', async () => {
  const onTold = jest.fn()
  const backend = createBackend()
  const release = holdAnswers({ backend }, ofAnna.rome)
  const { cover, goBack } = await show({ bookingNumber: ofAnna.rome, onTold }, backend)
  await letAnswersArrive()
  await cover('HotelDetails')
  release()
  await letAnswersArrive()
  expect(onTold).not.toHaveBeenCalled()
  await goBack()
  expect(onTold).toHaveBeenCalledTimes(1)
})

test('a booking does not count as told if its confirmation goes while the app is away', async () => {
  const onTold = jest.fn()
  const backend = createBackend()
  const release = holdAnswers({ backend }, ofAnna.rome)
  await show({ bookingNumber: ofAnna.rome, onTold }, backend)
  await letAnswersArrive()
  await leaveApp()
  release()
  await letAnswersArrive()
  await screen.unmount()
  await comeBack()
  expect(onTold).not.toHaveBeenCalled()
})

test('who has paid learns so even when the booking cannot be loaded', async () => {
  const onTold = jest.fn()
  const onClose = jest.fn()
  const { getRoute } = await show({ bookingNumber: 'not there yet', onTold, onClose })
  expect(await screen.findByText('Your booking is confirmed')).toBeOnTheScreen()
  expect(onTold).toHaveBeenCalledTimes(1)
  await userEvent.press(screen.getByText('Go to Bookings'))
  expect(getRoute()?.name).toBe('Bookings')
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('a journey is counted once, and its voucher goes to the printer', async () => {
  await show({ bookingNumber: ofAnna.flight })
  await userEvent.press(await screen.findByLabelText('Print voucher'))
  await waitFor(() =>
    expect(printAsync).toHaveBeenCalledWith({ uri: expect.stringMatching(/^file:.*\.pdf$/) }),
  )
  expect(download.mock.lastCall?.[0]).toMatch(/voucher\.pdf$/)
  expect(logTransportBookedEvent).toHaveBeenCalledTimes(1)
})

test('a voucher that cannot be fetched is not printed', async () => {
  download.mockRejectedValueOnce(new Error('offline'))
  await show({ bookingNumber: ofAnna.flight })
  await userEvent.press(await screen.findByLabelText('Print voucher'))
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  expect(printAsync).not.toHaveBeenCalled()
})

test('a journey that awaits its confirmation has no voucher yet', async () => {
  await show({ bookingNumber: pendingFlight })
  expect(await screen.findByText(/^Need an? invoice/)).toBeOnTheScreen()
  expect(screen.queryByLabelText('Print voucher')).toBeNull()
})

test('a voucher that cannot be made is not printed', async () => {
  const { network } = await show({ bookingNumber: ofAnna.flight })
  const printing = await screen.findByLabelText('Print voucher')
  const bookingVoucher = { success: false, flightLiveVoucher: null, flightPdfVoucher: null }
  answerWith(network, { data: { user: { auth: { bookingVoucher } } } })
  await userEvent.press(printing)
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  expect(printAsync).not.toHaveBeenCalled()
})
