/*
 * Drives the text field as a user and a form would, and checks its complaints, the text it hands
 * on, its hints for screen readers, the return key and the password switch. Most tests go through
 * `Form`, which keeps the typed text as a real form does. The error line is found by the field's
 * test ID with `.error` added.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { IntlProvider } from 'react-intl'
import { type TextInput } from 'react-native'
import { CustomTextInput } from './CustomTextInput'

type Props = ComponentProps<typeof CustomTextInput>

const required = 'This field is required.'
const input = () => screen.getByLabelText('Name')
const error = () => screen.queryByTestId('name.error')

/**
 * The props come last, so an `onChangeText` from a test takes the place of `setValue`. The text
 * then stays at its initial value.
 */
function Form({ value: initialValue = '', ...props }: Props) {
  const [value, setValue] = useState(initialValue)
  return (
    <CustomTextInput label="Name" testID="name" value={value} onChangeText={setValue} {...props} />
  )
}

const show = (props: Props) =>
  render(<Form {...props} />, {
    wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
  })

test('a required field complains when it is left or made blank, until it has a text', async () => {
  await show({ isRequired: true })
  expect(error()).toBeNull()

  await fireEvent(input(), 'blur')
  screen.getByText(required)
  await userEvent.type(input(), 'Anna')
  expect(error()).toBeNull()
  // Spaces alone count as no text, and this complaint comes without leaving the field.
  await fireEvent.changeText(input(), '   ')
  screen.getByText(required)
})

// In the address the direction marks, the zero-width space and the soft hyphen go, while the
// no-break space turns into a plain one and stays at the end.
test.each<[Props['keyboardType'], text: string, kept: string]>([
  ['email-address', '\u2068\u200Banna@\u00ADvoyaro.example\u2069\u00A0', 'anna@voyaro.example '],
  // Persian names are written with them.
  ['default', 'نوش\u200Cآفرین', 'نوش\u200Cآفرین'],
])('with the keyboard "%s", %j is taken as %j', async (keyboardType, text, kept) => {
  const onChangeText = jest.fn()
  await show({ keyboardType, onChangeText })
  await userEvent.paste(input(), text)
  expect(onChangeText).toHaveBeenCalledWith(kept)
})

test('a text that the form fills in ends the complaint', async () => {
  await show({ isRequired: true, value: '' })
  await fireEvent(input(), 'blur')
  const { rerender } = screen
  await rerender(<CustomTextInput label="Name" testID="name" isRequired value="Anna" />)
  expect(error()).toBeNull()
})

// A blank text brings up the message for required fields even if the form gives its own reason. A
// field that is not required shows nothing, though the form calls it invalid.
test.each<[string | null, Props]>([
  ['Too short', { isRequired: true, value: 'A', errorMessage: 'Too short' }],
  [required, { isRequired: true, value: 'A' }],
  [required, { isRequired: true, value: ' ', errorMessage: 'Too short' }],
  [null, { value: 'A', errorMessage: 'Too short' }],
])('shows %s below an invalid field with %o', async (text, props) => {
  await show({ ...props, isValid: false })
  if (text) screen.getByText(text)
  else expect(error()).toBeNull()
})

// The hint is there from the start, before anything is typed or left, and it goes once the field
// has a valid text.
test.each<[hint: string | undefined, Props]>([
  [required, { value: '' }],
  [undefined, { value: 'Anna' }],
  ['Too short', { value: 'A', isValid: false, errorMessage: 'Too short' }],
])('a screen reader says "%s" of a required field with %o', async (hint, props) => {
  await show({ ...props, isRequired: true })
  expect(input().props.accessibilityHint).toBe(hint)
})

test('the return key leads to the next field, unless the form does something else', async () => {
  // `focus` is all that the field calls on its neighbour, so the rest of a `TextInput` is left
  // out.
  const next = { current: { focus: jest.fn() } as unknown as TextInput }
  await show({ nextInputRef: next })
  expect(input()).toHaveProp('returnKeyType', 'next')
  await fireEvent(input(), 'submitEditing')
  expect(next.current.focus).toHaveBeenCalledTimes(1)

  await screen.unmount()
  const onSubmitEditing = jest.fn()
  await show({ nextInputRef: next, onSubmitEditing })
  await fireEvent(input(), 'submitEditing')
  expect(onSubmitEditing).toHaveBeenCalledTimes(1)
  // Still the one call from before: the form's own handler replaces the step to the next field.
  expect(next.current.focus).toHaveBeenCalledTimes(1)
})

// The word on the button names what a press will do, so it changes along with the field.
test('a password can be shown and hidden', async () => {
  await show({ secureTextEntry: true, value: 'secret' })
  expect(input()).toHaveProp('secureTextEntry', true)
  await userEvent.press(screen.getByText('Show'))
  expect(input()).toHaveProp('secureTextEntry', false)
  await userEvent.press(screen.getByText('Hide'))
  expect(input()).toHaveProp('secureTextEntry', true)
})
