import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { IntlProvider } from 'react-intl'
import { AccessibilityInfo, Platform, Text } from 'react-native'
import { comeBack, leaveApp } from '../../../testing/appState'
import { system } from '../../../testing/fakeModal'
import { renderScreen } from '../../../testing/renderScreen'
import { FormFieldError } from '../forms/FormFieldError'
import { ComingSoonModal } from './ComingSoonModal'
import { CustomModal } from './CustomModal'

const backdrop = () => screen.getByTestId('CustomModal.backdrop')

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
  system.isSilent = false
})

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

test('dialogs come one at a time, in their order, and only while their screen is in front', async () => {
  const names = ['First', 'Second', 'Third']
  const onModalHide = jest.fn()
  const { cover, goBack } = await renderScreen('HotelDetails', () => {
    const [open, setOpen] = useState(names)
    return names.map((name) => (
      <CustomModal
        key={name}
        isVisible={open.includes(name)}
        onBackdropPress={() => setOpen(open.filter((other) => other !== name))}
        onModalHide={() => onModalHide(name)}
        content={<Text>{name}</Text>}
      />
    ))
  })
  const onView = () => names.filter((name) => screen.queryByText(name))
  const seeOnly = (...expected: string[]) => waitFor(() => expect(onView()).toEqual(expected))

  await seeOnly('First')
  await fireEvent(backdrop(), 'responderRelease')
  expect(onView()).toEqual([])
  await seeOnly('Second')
  await cover('DeepLink')
  await seeOnly()
  await goBack()
  await seeOnly('Second')
  // Nobody has closed what a link has covered.
  expect(onModalHide.mock.calls).toEqual([['First']])
})

test('what comes below a dialog is read out once that has gone, what comes in it at once', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
  const mistake = (text: string) => <FormFieldError key={text} customMessage={text} />
  const page = (isVisible: boolean, inDialog?: string, below?: string) => (
    <IntlProvider locale="en">
      <CustomModal isVisible={isVisible} content={inDialog ? mistake(inDialog) : <></>} />
      {below && mistake(below)}
    </IntlProvider>
  )
  await render(page(true))
  await screen.rerender(page(true, 'Wrong PIN', 'No street'))
  expect(announce.mock.calls).toEqual([['Wrong PIN']])
  await screen.rerender(page(false, 'Wrong PIN', 'No street'))
  await waitFor(() => expect(announce.mock.calls).toEqual([['Wrong PIN'], ['No street']]))
})

test('a dialog that iOS refuses is tried again, but never taken from one who has been away', async () => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'ios')
  system.isSilent = true
  const staysFor = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await act(() => jest.advanceTimersByTimeAsync(1000))
      if (!screen.queryByText('Sure?')) return false
    }
    return true
  }
  await render(<CustomModal isVisible content={<Text>Sure?</Text>} />)
  await leaveApp()
  expect(await staysFor(60)).toBe(true)
  await comeBack()
  expect(await staysFor(4)).toBe(true)
  expect(await staysFor(4)).toBe(false)

  system.isSilent = false
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(await staysFor(60)).toBe(true)
})
