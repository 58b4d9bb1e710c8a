import { HttpLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native'
import { getLocales } from 'expo-localization'
import { type ComponentProps, useState } from 'react'
import { IntlProvider } from 'react-intl'
import { TextInput } from 'react-native'
import { createNetwork } from '../../testing/network'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { config } from '#/config'
import { reportError } from '#/reporting/reportError'
import { PhoneNumberField } from './PhoneNumberField'

jest.mock('#/reporting/reportError')

const input = () => screen.getByLabelText('Phone')
const setCountryCode = jest.fn()
const setPhone = jest.fn()

function Form({ phone: initialPhone, ...props }: Partial<ComponentProps<typeof PhoneNumberField>>) {
  const [phone, setOwnPhone] = useState(initialPhone ?? '')
  setPhone.mockImplementation(setOwnPhone)
  return <PhoneNumberField label="Phone" {...{ phone, setPhone, setCountryCode }} {...props} />
}

async function show(props: ComponentProps<typeof Form>, isUp = true) {
  createNetwork().isUp = isUp
  const transport = new HttpLink({ uri: config.API_URL })
  const client = createClient({ cache: new AppCache(), transport, onRefusal: () => {} })
  await render(
    <ApolloProvider client={client}>
      <IntlProvider locale="en">
        <Form {...props} />
      </IntlProvider>
    </ApolloProvider>,
  )
  await waitFor(() => expect(setCountryCode).toHaveBeenCalled())
}

async function chooseCountry(name: string) {
  await userEvent.press(screen.getByTestId('FormSelect.phoneCountry'))
  await userEvent.type(await screen.findByTestId('FormSelect.search'), name)
  await userEvent.press(screen.getByText(name))
}

/** One character at a time, as a thumb deletes. */
async function deleteAll() {
  for (let text = input().props.value; text; text = input().props.value) {
    await fireEvent.changeText(input(), text.slice(0, -1))
  }
}

const [device] = getLocales()

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(getLocales).mockReturnValue([{ ...device!, regionCode: 'DE' }])
})

test('writes the number while it is typed, and tells its country', async () => {
  await show({ phone: '+43' })
  expect(setCountryCode).toHaveBeenLastCalledWith('AT')

  await userEvent.type(input(), '06641234567')
  expect(setPhone).toHaveBeenLastCalledWith('+436641234567')
  expect(input()).toHaveDisplayValue('+43 664 1234567')

  await userEvent.clear(input())
  await userEvent.type(input(), '0044 20')
  expect(setPhone).toHaveBeenLastCalledWith('+4420')
  expect(setCountryCode).toHaveBeenLastCalledWith('GB')
})

test.each(['+491711234567', '+49 171 1234567', '0049 171 1234567', '(0049) 171/1234567'])(
  '%s typed behind the calling code of the form is a number of its own',
  async (text) => {
    await show({ phone: '+43' })
    await userEvent.type(input(), text)
    expect(setPhone).toHaveBeenLastCalledWith('+491711234567')
    expect(input()).toHaveDisplayValue('+49 171 1234567')
  },
)

test('a number without calling code belongs to the country that was chosen', async () => {
  await show({ phone: '+43' })
  await chooseCountry('Italy')
  await deleteAll()
  await userEvent.type(input(), '0471')
  expect(setPhone).toHaveBeenLastCalledWith('+390471')
})

test('a calling code that was deleted tells nothing of the next number', async () => {
  await show({ phone: '+43' })
  await deleteAll()
  await userEvent.type(input(), '0171 1234567')
  expect(setPhone).toHaveBeenLastCalledWith('+491711234567')
})

test('a number in place of another one belongs to the same country', async () => {
  await show({ phone: '+436641234567' })
  await userEvent.paste(input(), '0664 7654321')
  expect(setPhone).toHaveBeenLastCalledWith('+436647654321')
  await deleteAll()
  await userEvent.type(input(), '0664 1234567')
  expect(setPhone).toHaveBeenLastCalledWith('+436641234567')
})

test('a change within the number does not move what stands behind the cursor', async () => {
  await show({ phone: '+436641234567' })
  await userEvent.paste(input(), '+43 664 12934567')
  expect(setPhone).toHaveBeenLastCalledWith('+4366412934567')
  expect(input()).toHaveDisplayValue('+43 664 12934567')
})

test.each(['', '+43'])(
  'in place of "%s" a number from home gets its calling code',
  async (phone) => {
    await show({ phone })
    // The system fills in a field without the focus.
    await fireEvent.changeText(input(), '0171 1234567')
    expect(setPhone).toHaveBeenLastCalledWith('+491711234567')
    expect(setCountryCode).toHaveBeenLastCalledWith('DE')
    expect(input()).toHaveDisplayValue('+49 171 1234567')
  },
)

test('up to 5 characters it says that the field is required, whatever the form says', async () => {
  await show({ isRequired: true, errorMessage: 'Unknown number', testID: 'phone' })
  expect(screen.queryByTestId('phone.error')).toBeNull()

  await userEvent.type(input(), '+4366')
  screen.getByText('This field is required.')
  await userEvent.type(input(), '4')
  expect(screen.queryByTestId('phone.error')).toBeNull()

  await screen.unmount()
  await show({ phone: '+43664', isRequired: true, isValid: false, errorMessage: 'Unknown number' })
  screen.getByText('Unknown number')
})

test('choosing a country changes the calling code and keeps the rest, to be typed on', async () => {
  await show({ phone: '+436641234567' })
  await chooseCountry('Germany')
  expect(setPhone).toHaveBeenLastCalledWith('+496641234567')
  expect(setCountryCode).toHaveBeenLastCalledWith('DE')
  await waitFor(() => expect(TextInput.prototype.focus).toHaveBeenCalled())
})

test.each([
  ['US', '0171 1234567', 'Germany', '+49 171 1234567'],
  ['DE', '0471 123456', 'Italy', '+39 0471 123456'],
  ['US', '11 91234-5678', 'Brazil', '+55 11 91234 5678'],
])(
  'on a phone set to %s, %s is right once %s is chosen',
  async (regionCode, text, country, shown) => {
    jest.mocked(getLocales).mockReturnValue([{ ...device!, regionCode }])
    await show({ phone: '+43' })
    await userEvent.clear(input())
    await userEvent.type(input(), text)
    await chooseCountry(country)
    expect(input()).toHaveDisplayValue(shown)
    expect(setPhone).toHaveBeenLastCalledWith(shown.replaceAll(' ', ''))
  },
)

test('without the list of countries the number can be typed all the same', async () => {
  await show({ phone: '+43' }, false)
  await waitFor(() =>
    expect(reportError).toHaveBeenCalledWith(
      expect.any(String),
      'PhoneNumberField - CountriesQuery',
    ),
  )
  await userEvent.clear(input())
  await userEvent.type(input(), '+39')
  expect(setCountryCode).toHaveBeenLastCalledWith('IT')
})
