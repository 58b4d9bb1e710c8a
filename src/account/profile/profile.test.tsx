import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { type Backend, createBackend } from '../../../backend/schema'
import { answerWith, fillIn, sentTo } from '../../../testing/account'
import { loseAnswers } from '../../../testing/bookings'
import { holdAnswers, type Network } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import PersonalInfoSettingsScreen from './PersonalInfoSettingsScreen'
import RegisterThankYouScreen from './RegisterThankYouScreen'

const token = 'session-of-emil'
const emil = {
  firstName: 'Emil',
  gender: 'MALE',
  lastName: 'Quarnholt',
  street: 'Orvenweg 31',
  zip: '8001',
  city: 'Zurich',
  telephone: '+493023125105',
  birthDate: '1982-03-09',
  title: 'DR',
}
const switzerland = 43
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }))

/** As on the phone of somebody else who uses the account. */
const saveElsewhere = ({ backend }: Pick<Network, 'backend'>, changes: object) =>
  backend.execute({
    query: `mutation ($input: UpsertPrimaryUserAddressInput!) {
      user { auth { upsertPrimaryUserAddress(input: $input) { success } } }
    }`,
    variables: { input: { ...emil, countryId: switzerland, ...changes } },
    headers: { authorization: `Bearer ${token}` },
  })

describe.each([
  ['PersonalInfoSettings', PersonalInfoSettingsScreen, 'Save'],
  ['RegisterThankYou', RegisterThankYouScreen, 'Confirm'],
] as const)('%s', (name, Screen, button) => {
  test('saves what was changed there, on top of what was saved elsewhere meanwhile', async () => {
    const { network } = await renderScreen(name, Screen, { token })
    await fillIn({ 'First Name': 'Emilio', 'Last Name': '' })
    await fillIn({ 'Last Name': emil.lastName })
    const newer = { lastName: 'Varnholt', street: 'Ulmgasse 3', telephone: '+41446681800' }
    await saveElsewhere(network, newer)
    await press(button)
    await waitFor(() =>
      expect(sentTo('upsertPrimaryUserAddress', network)).toMatchObject([
        { input: { ...emil, ...newer, firstName: 'Emilio' } },
      ]),
    )
  })

  test('saves again what was sent without an answer, also when it was changed back', async () => {
    const { network } = await renderScreen(name, Screen, { token })
    const { execute } = network.backend
    loseAnswers(network)
    await fillIn({ 'First Name': 'Emilio' })
    await press(button)
    await screen.findByText('Something went wrong.')

    network.backend.execute = execute
    await fillIn({ 'First Name': emil.firstName })
    // The button takes one press a second.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1000)))
    await press(button)
    await waitFor(() =>
      expect(sentTo('upsertPrimaryUserAddress', network)).toMatchObject([
        { input: { firstName: 'Emilio' } },
        { input: emil },
      ]),
    )
  })

  test('saves nothing as long as it cannot ask how the profile stands', async () => {
    const { network } = await renderScreen(name, Screen, { token })
    await fillIn({ 'First Name': 'Emilio' })
    answerWith(network, { data: null })
    await press(button)
    await screen.findByText('Something went wrong.')
    expect(sentTo('upsertPrimaryUserAddress', network)).toEqual([])
    expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Emilio')
  })
})

describe('the personal details', () => {
  const open = (backend?: Backend) =>
    renderScreen('PersonalInfoSettings', PersonalInfoSettingsScreen, { token, backend })

  test('are saved as they stand at the press, with the title that is not shown', async () => {
    const { network } = await open()
    await fillIn({ 'Last Name': '', City: 'Basel' })
    await userEvent.press(screen.getByLabelText('Birthday'))
    const picker = screen.getByTestId('DayPicker')
    await fireEvent(picker, 'valueChange', {}, new Date(1990, 2, 5, 23, 30))
    // Android's dialog has buttons of its own.
    if (Platform.OS === 'ios') await press('Confirm')
    screen.getByText('5 March 1990')
    await press('Save')

    await screen.findByText('TabNavigator')
    const changes = { lastName: '', city: 'Basel', birthDate: '1990-03-05' }
    expect(sentTo('upsertPrimaryUserAddress', network)).toEqual([
      { input: { ...emil, ...changes, countryId: String(switzerland) } },
    ])
  })

  test('show a birthday that comes with a time as a day, and send it back as it came', async () => {
    const backend = createBackend()
    const birthDate = new Date(1982, 2, 9).toISOString()
    await saveElsewhere({ backend }, { birthDate })
    const { network } = await open(backend)
    await screen.findByText('9 March 1982')
    await press('Save')
    await screen.findByText('TabNavigator')
    expect(sentTo('upsertPrimaryUserAddress', network)).toMatchObject([{ input: { birthDate } }])
  })

  test('opened again while they are on their way, start from what was saved', async () => {
    const { network, goBack, cover } = await open()
    const release = holdAnswers(network, 'upsertPrimaryUserAddress')
    await fillIn({ 'First Name': 'Emilio' })
    await press('Save')
    await goBack()
    await cover('PersonalInfoSettings')
    await act(async () => release())
    expect(await screen.findByLabelText('First Name')).toHaveDisplayValue('Emilio')
  })

  test('stay when they are refused, and count as saved when the answer says nothing', async () => {
    const { network } = await open()
    await fillIn({ 'First Name': 'E'.repeat(61) })
    await press('Save')
    await screen.findByText('Something went wrong.')
    expect(screen.getByLabelText('First Name')).toHaveDisplayValue('E'.repeat(61))

    const { execute } = network.backend
    network.backend.execute = async (operation) =>
      String(operation.query).includes('upsertPrimaryUserAddress')
        ? { data: { user: { auth: { upsertPrimaryUserAddress: { success: null } } } } }
        : execute(operation)
    await press('Save')
    await screen.findByText('TabNavigator')
  })
})

describe('the greeting after the mail', () => {
  test('sends back the part of the address that it does not show', async () => {
    const { network } = await renderScreen('RegisterThankYou', RegisterThankYouScreen, { token })
    await fillIn({ 'First Name': 'Emilio' })
    await press('Confirm')
    await screen.findByText('Account')
    expect(sentTo('upsertPrimaryUserAddress', network)).toEqual([
      { input: { ...emil, firstName: 'Emilio', countryId: switzerland } },
    ])
  })

  test.each(['Confirm', 'I will do it later'])(
    'that was opened in the middle of a booking leads back to it, by %j',
    async (button) => {
      const { getRoute } = await renderScreen('RegisterThankYou', RegisterThankYouScreen, {
        token,
        below: [{ name: 'CheckoutDetails' }],
      })
      await screen.findByLabelText('First Name')
      await press(button)
      await waitFor(() => expect(getRoute()?.name).toBe('CheckoutDetails'))
    },
  )

  test('asks nothing of somebody who is not logged in', async () => {
    const { network } = await renderScreen('RegisterThankYou', RegisterThankYouScreen)
    expect(screen.queryByLabelText('First Name')).toBeNull()
    await press('I will do it later')
    screen.getByText('Account')
    expect(network.operations).toEqual([])
  })
})
