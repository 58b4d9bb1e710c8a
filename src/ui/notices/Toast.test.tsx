import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { createIntl, IntlProvider } from 'react-intl'
import { AccessibilityInfo } from 'react-native'
import { comeBack, leaveApp } from '../../../testing/appState'
import { CustomModal } from './CustomModal'
import { showDefaultErrorToastMessage } from './errorToast'
import { Toast } from './Toast'
import { ToastHost } from './ToastHost'

const app = (hasDialog = false) => (
  <IntlProvider locale="en">
    <CustomModal isVisible={hasDialog} />
    <ToastHost />
  </IntlProvider>
)

beforeEach(async () => {
  jest.useFakeTimers()
  await render(app())
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const isShown = (text: string) => screen.queryByText(text) !== null

test('a toast stays for four seconds', async () => {
  await act(() => Toast.showSuccess('Saved', 'See you soon.'))
  expect(isShown('Saved') && isShown('See you soon.')).toBe(true)

  await act(() => jest.advanceTimersByTime(3999))
  expect(isShown('Saved')).toBe(true)
  await act(() => jest.advanceTimersByTime(1))
  expect(isShown('Saved')).toBe(false)
})

test('its button closes it at once', async () => {
  await act(() => showDefaultErrorToastMessage(createIntl({ locale: 'en' })))
  expect(isShown('Something went wrong.') && isShown('Please try again.')).toBe(true)

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(isShown('Something went wrong.')).toBe(false)
})

test('it is drawn inside an open dialog, stays its time when that closes, and is read out once', async () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear()
  await screen.rerender(app(true))
  await act(() => Toast.showError('Not sent', 'Please try again.'))
  within(screen.getByTestId('CustomModal.backdrop').parent!.parent!).getByText('Not sent')

  await act(() => jest.advanceTimersByTime(1000))
  await screen.rerender(app(false))
  await act(() => jest.advanceTimersByTime(2900))
  expect(isShown('Not sent')).toBe(true)
  expect(announce.mock.calls).toEqual([['Not sent Please try again.']])
  await act(() => jest.advanceTimersByTime(200))
  expect(isShown('Not sent')).toBe(false)
})

test.each([
  ['came before', 3000],
  ['comes while the person is in another app', 0],
])('only the time in front counts for one that %s', async (_, timeSeen) => {
  const show = () => act(() => Toast.showError('Not sent', 'Please try again.'))
  if (timeSeen) await show()
  await act(() => jest.advanceTimersByTime(timeSeen))
  await leaveApp()
  if (!timeSeen) await show()
  await act(() => jest.advanceTimersByTime(10_000))
  await comeBack(60_000)
  await act(() => jest.advanceTimersByTime(3999 - timeSeen))
  expect(isShown('Not sent')).toBe(true)
  await act(() => jest.advanceTimersByTime(1))
  expect(isShown('Not sent')).toBe(false)
})
