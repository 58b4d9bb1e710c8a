/*
 * Runs the toasts against a fake clock: how long one stays, and that its button closes it early.
 * The host is mounted before each test, and the toasts are then shown by plain calls from outside
 * the tree, which is why those calls are wrapped in `act`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createIntl, IntlProvider } from 'react-intl'
import type { ToastConfigParams } from 'react-native-toast-message'
import { showDefaultErrorToastMessage } from './errorToast'
import { Toast } from './Toast'
import { ToastMessage } from './ToastMessage'

/**
 * Passes the fields of the toast library on to `ToastMessage`; the type is fixed beforehand, one
 * renderer for each.
 */
const renderer =
  (messageType: 'success' | 'error') =>
  ({ text1 = '', text2 = '', isVisible }: ToastConfigParams<unknown>) => (
    <ToastMessage {...{ messageType, isVisible }} title={text1} subtitle={text2} />
  )

// The fake clock has to be there before the host is drawn, so that no timer starts on the real
// one.
beforeEach(async () => {
  jest.useFakeTimers()
  await render(
    <IntlProvider locale="en">
      <Toast.make config={{ success: renderer('success'), error: renderer('error') }} />
    </IntlProvider>,
  )
})
afterEach(() => jest.useRealTimers())

const isShown = (text: string) => screen.queryByText(text) !== null

test('a toast stays for four seconds', async () => {
  await act(() => Toast.showSuccess('Saved', 'See you soon.'))
  expect(isShown('Saved') && isShown('See you soon.')).toBe(true)

  // One millisecond short of the four seconds, then the last one.
  await act(() => jest.advanceTimersByTime(3999))
  expect(isShown('Saved')).toBe(true)
  await act(() => jest.advanceTimersByTime(1))
  expect(isShown('Saved')).toBe(false)
})

test('its button closes it at once', async () => {
  await act(() => showDefaultErrorToastMessage(createIntl({ locale: 'en' })))
  expect(isShown('Something went wrong.') && isShown('Please try again.')).toBe(true)

  // The clock is not moved here, so the press alone has to close the toast.
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(isShown('Something went wrong.')).toBe(false)
})
