/*
 * Sends one press release and one close request to the dialog through its backdrop, and expects
 * each to call `onBackdropPress` once more.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Modal, Platform, Text } from 'react-native'
import { CustomModal } from './CustomModal'

const backdrop = () => screen.getByTestId('CustomModal.backdrop')

test('a press beside the dialog and the back button do the same', async () => {
  const close = jest.fn()
  await render(<CustomModal isVisible onBackdropPress={close} content={<Text>Sure?</Text>} />)

  await fireEvent(backdrop(), 'responderRelease')
  expect(close).toHaveBeenCalledTimes(1)
  // `fireEvent` climbs from the backdrop to an ancestor that handles the event.
  await fireEvent(backdrop(), 'requestClose')
  expect(close).toHaveBeenCalledTimes(2)
})
