import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { Platform, Text } from 'react-native'
import { ComingSoonModal } from './ComingSoonModal'
import { CustomModal } from './CustomModal'

const backdrop = () => screen.getByTestId('CustomModal.backdrop')

afterEach(() => jest.restoreAllMocks())

test('a press beside the dialog and the back button do the same', async () => {
  const close = jest.fn()
  await render(<CustomModal isVisible onBackdropPress={close} content={<Text>Sure?</Text>} />)

  await fireEvent(backdrop(), 'responderRelease')
  expect(close).toHaveBeenCalledTimes(1)
  await fireEvent(backdrop(), 'requestClose')
  expect(close).toHaveBeenCalledTimes(2)
})

test('its button and the back press close the notice of what is to come, a press beside it does not', async () => {
  const hide = jest.fn()
  await render(<ComingSoonModal isVisible hide={hide} />, {
    wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
  })
  expect(screen.getByText('Coming soon')).toBeTruthy()
  expect(screen.getByText('This feature is currently under construction')).toBeTruthy()

  await fireEvent(backdrop(), 'responderRelease')
  expect(hide).not.toHaveBeenCalled()

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(hide).toHaveBeenCalledTimes(1)
  await fireEvent(backdrop(), 'requestClose')
  expect(hide).toHaveBeenCalledTimes(2)
})

test('tells once when the dialog has gone, also on Android, which is silent about it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const onModalHide = jest.fn()
  const dialog = (isVisible: boolean) => (
    <CustomModal {...{ isVisible, onModalHide }} content={<Text>Sure?</Text>} />
  )
  await render(dialog(false))
  await screen.rerender(dialog(true))
  expect(onModalHide).not.toHaveBeenCalled()

  await screen.rerender(dialog(false))
  await waitFor(() => expect(onModalHide).toHaveBeenCalledTimes(1))
})
