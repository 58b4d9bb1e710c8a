import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createIntl, IntlProvider } from 'react-intl'
import { showDefaultErrorToastMessage } from './errorToast'
import { Toast } from './Toast'
import { ToastHost } from './ToastHost'

beforeEach(async () => {
  jest.useFakeTimers()
  await render(
    <IntlProvider locale="en">
      <ToastHost />
    </IntlProvider>,
  )
})
afterEach(() => jest.useRealTimers())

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
