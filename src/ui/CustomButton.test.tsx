/*
 * Covers which presses reach onPress and how a disabled button looks. Fake timers let the pause
 * after a press be measured to the millisecond.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { CustomButton } from './CustomButton'
import { Colors } from './theme'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a double tap counts once, also when both taps come before the next drawing', async () => {
  const onPress = jest.fn()
  await render(<CustomButton text="Pay" onPress={onPress} />)
  const pay = screen.getByRole('button', { name: 'Pay' })

  // Both calls use the same handler within one act, so no drawing comes between them. A guard kept
  // in React state alone would let the second one through.
  await act(() => {
    pay.props.onClick({ stopPropagation() {} })
    pay.props.onClick({ stopPropagation() {} })
  })
  expect(onPress).toHaveBeenCalledTimes(1)

  // The pause lasts 1000 ms: after 999 a press is still dropped, and one millisecond later it
  // counts.
  await act(() => jest.advanceTimersByTime(999))
  await fireEvent.press(pay)
  expect(onPress).toHaveBeenCalledTimes(1)

  await act(() => jest.advanceTimersByTime(1))
  await fireEvent.press(pay)
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each([{ disabled: true }, { showLoadingIndicator: true }])(
  'takes no press with %p',
  async (state) => {
    const onPress = jest.fn()
    await render(<CustomButton text="Pay" onPress={onPress} {...state} />)
    const pay = screen.getByRole('button', { name: 'Pay' })

    // The simulated user waits between its steps, which under fake timers ends only if it can
    // advance them itself.
    await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(pay)

    expect(onPress).not.toHaveBeenCalled()
    expect(pay).toBeDisabled()
  },
)

// Being disabled must win over the black of isAurelis.
test('a disabled club button is grey, not black', async () => {
  await render(<CustomButton text="Book" isAurelis disabled />)
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: Colors.lightGrey })
})
