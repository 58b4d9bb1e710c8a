import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { FormSelect } from './FormSelect'
import { searchOptions } from './searchOptions'

const titles = [
  { key: 'm', label: 'Mr.' },
  { key: 'f', label: 'Mrs.' },
]
const onValueChange = jest.fn()
const field = () => screen.getByTestId('FormSelect.title')

const select = (props: Partial<ComponentProps<typeof FormSelect>>) => (
  <FormSelect
    label="Title"
    placeholder="Select"
    testIDSuffix="title"
    items={titles}
    {...{ onValueChange }}
    {...props}
  />
)
const show = (props: Partial<ComponentProps<typeof FormSelect>>) =>
  render(select(props), {
    wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
  })

/** Only then can the list open again. */
const fade = () => act(() => jest.advanceTimersByTime(1000))

beforeEach(() => {
  jest.useFakeTimers()
  onValueChange.mockClear()
})
afterEach(() => jest.useRealTimers())

test('shows the chosen option, or the placeholder when none has the key', async () => {
  await show({ value: 'f' })
  expect(field()).toHaveAccessibilityValue({ text: 'Mrs.' })
  await screen.rerender(select({ value: 'x' }))
  expect(field()).toHaveAccessibilityValue({ text: 'Select' })
})

test('a choice tells its key at once and, a moment later, that the list has gone', async () => {
  const [before, after] = [jest.fn(), jest.fn()]
  await show({ onPickerDismiss: before })
  await fireEvent.press(field())
  await fireEvent.press(screen.getByTestId('FormSelect.option.f'))
  expect(onValueChange.mock.calls).toEqual([['f']])
  expect(screen.queryByText('Cancel')).toBeNull()

  await screen.rerender(select({ value: 'f', onPickerDismiss: after }))
  expect(after).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTime(5000))
  expect(after).toHaveBeenCalledTimes(1)
  expect(before).not.toHaveBeenCalled()
})

test('the cancel button and a press beside the list choose nothing', async () => {
  const onPickerDismiss = jest.fn()
  await show({ onPickerDismiss })
  const leave = [
    () => fireEvent.press(screen.getByText('Cancel')),
    () => fireEvent(screen.getByTestId('FormSelect.backdrop'), 'responderRelease'),
  ]
  for (const close of leave) {
    await fireEvent.press(field())
    await close()
    expect(screen.queryByText('Cancel')).toBeNull()
    await fade()
  }
  expect(onValueChange).not.toHaveBeenCalled()
  expect(onPickerDismiss).not.toHaveBeenCalled()
})

test('only a long list can be searched', async () => {
  await show({})
  await fireEvent.press(field())
  expect(screen.queryByTestId('FormSelect.search')).toBeNull()
  await screen.unmount()

  const numbers = Array.from({ length: 100 }, (_, index) => ({
    key: `${index}`,
    label: `${index}`,
  }))
  await show({ items: numbers })
  await fireEvent.press(field())
  await fireEvent.changeText(screen.getByTestId('FormSelect.search'), '99')
  await fireEvent.press(screen.getByText('99'))
  expect(onValueChange).toHaveBeenCalledWith('99')

  await fade()
  await fireEvent.press(field())
  await fireEvent.changeText(screen.getByTestId('FormSelect.search'), 'x')
  screen.getByText('Nothing found')
})

test.each([
  ['aland', 'Åland Islands'],
  ['IVOIRE', 'Côte d’Ivoire'],
  ['bissau', 'Guinea-Bissau'],
  ['united st', 'United States'],
])('"%s" finds %s', (text, name) => {
  const countries = ['Åland Islands', 'Côte d’Ivoire', 'Guinea-Bissau', 'Finland', 'United States']
  const found = searchOptions(
    countries.map((label) => ({ label })),
    text,
  )
  expect(found).toEqual([{ label: name }])
})
