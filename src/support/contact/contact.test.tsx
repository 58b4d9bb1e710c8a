/*
 * Drives the contact screens through a simulated network and navigator, following a message from
 * the form to its confirmation or failure. Most checks read what is on the screen, the current
 * route and the operations the network recorded. Where timing matters, answers are held back
 * before sending and released later, so that the form can be closed, covered or reopened in
 * between. The question text 'outage' stands for a message that support does not accept, while
 * other questions go through.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { checkConnectivity } from '#/api/connectivity'
import { answerWith, fillIn, sentTo } from '../../../testing/account'
import { holdAnswers, type Network } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import ContactOptionsScreen from './ContactOptionsScreen'
import ContactScreen from './ContactScreen'

/**
 * The default text of this label in messages.ts is German, so finding it depends on the English
 * translation being in use.
 */
const question = 'No answer found? Ask your question here'
/**
 * Looks the button up again at each call, so a check made after a re-render sees its current
 * state.
 */
const sendButton = () => screen.getByTestId('ContactForm.sendButton')
const send = () => userEvent.press(sendButton())

async function openAboutBooking() {
  const shown = await renderScreen('Contact', ContactScreen, {
    params: { bookingNumber: 'B1' },
    token: 'session-of-anna',
  })
  await screen.findByLabelText('Your question')
  return shown
}

/**
 * The flag alone tells the app nothing. It has to be set before the check runs, and act lets the
 * resulting renders finish before the test goes on.
 */
async function connect(network: Network, isUp: boolean) {
  network.isUp = isUp
  await act(checkConnectivity)
}

// With the callback unavailable, a single button named 'Select' is left, so the lookup by name is
// unambiguous. Pressing it must hand the booking number on to the form.
test('a callback is not for everybody, and a message takes the booking along', async () => {
  const { getRoute } = await renderScreen('ContactOptions', ContactOptionsScreen, {
    params: { bookingNumber: 'B1' },
  })
  expect(screen.getByText('Currently unavailable')).toBeVisible()
  await userEvent.press(screen.getByRole('button', { name: 'Select' }))
  expect(getRoute()).toMatchObject({ name: 'Contact', params: { bookingNumber: 'B1' } })
})

// The spaces around the first name and the email reach support untrimmed, an empty question is
// accepted, and the gender is MALE unless changed. The chosen subject is missing from the input.
// Going back from the confirmation must lead to the tabs, which shows that the form was replaced
// and not left underneath.
test('a general question is sent as typed, without its subject, and is confirmed in place of the form', async () => {
  const { network, getRoute, goBack } = await renderScreen('Contact', ContactScreen)
  await fillIn({ 'First Name': 'Zoe ', 'Last Name': 'Lind', Email: ' zoe@mail.example ' })
  await userEvent.press(screen.getByTestId('FormSelect.subject'))
  await userEvent.press(screen.getByText('Questions about payment'))
  await send()
  await waitFor(() => expect(getRoute()?.name).toBe('ContactConfirmation'))
  expect(sentTo('userContactForm', network)).toEqual([
    {
      input: {
        gender: 'MALE',
        firstName: 'Zoe ',
        lastName: 'Lind',
        email: ' zoe@mail.example ',
        bookingSite: '',
        bookingNumber: '',
        question: '',
      },
    },
  ])
  await goBack()
  expect(getRoute()?.name).toBe('TabNavigator')
})

// The three required marks belong to first name, last name and subject; the email has its own
// message because it is filled but malformed. Typing a first name clears that one mark at once,
// without another attempt to send, which leaves two.
test('what is missing is marked until it is edited, and nothing is sent', async () => {
  const { network } = await renderScreen('Contact', ContactScreen)
  await fillIn({ Email: 'zoe@' })
  await send()
  expect(screen.getByText('The email address is invalid.')).toBeVisible()
  expect(screen.getAllByText('This field is required.')).toHaveLength(3)
  await fillIn({ 'First Name': 'Z' })
  expect(screen.getAllByText('This field is required.')).toHaveLength(2)
  expect(network.operations).toEqual([])
})

// A value of 1999 characters is kept. The following one of 2000 is ignored as a whole rather than
// cut to fit, so the field still shows the letters a.
test('a change that reaches 2000 characters is dropped whole', async () => {
  await renderScreen('Contact', ContactScreen)
  await fillIn({ [question]: 'a'.repeat(1999) })
  await fillIn({ [question]: 'b'.repeat(2000) })
  expect(screen.getByLabelText(question)).toHaveDisplayValue('a'.repeat(1999))
})

test('a question about a booking comes from the profile, needs no subject and is sent once', async () => {
  const { network, getRoute } = await openAboutBooking()
  expect(screen.queryByTestId('FormSelect.subject')).toBeNull()
  expect(screen.getByLabelText('Booking Number')).toBeDisabled()
  // Answers must be held before sending; otherwise the request could finish before the disabled
  // button is observed.
  const release = holdAnswers(network)
  await send()
  expect(sendButton()).toBeDisabled()
  await act(async () => release())
  await waitFor(() => expect(getRoute()?.name).toBe('ContactConfirmation'))
  expect(sentTo('userContactForm', network)).toMatchObject([
    {
      input: {
        gender: 'FEMALE',
        firstName: 'Anna',
        email: 'anna@voyaro.example',
        bookingNumber: 'B1',
      },
    },
  ])
})

// Both cases end with the toast, and the route in front stays what the person moved to: the tabs
// after closing, ContactOptions after covering. A confirmation that pushed itself to the front
// would fail the last check.
test.each(['closed', 'covered'])(
  'whose form is %s when the message arrives is told so all the same',
  async (place) => {
    const { network, getRoute, goBack, cover } = await openAboutBooking()
    const release = holdAnswers(network)
    await send()
    await (place === 'closed' ? goBack() : cover('ContactOptions'))
    await act(async () => release())
    expect(await screen.findByText('Thank you!')).toBeOnTheScreen()
    expect(screen.getByText(/contact you soon/)).toBeOnTheScreen()
    expect(getRoute()?.name).toBe(place === 'closed' ? 'TabNavigator' : 'ContactOptions')
  },
)

// The first case changes nothing on the network, because the question 'outage' is enough to be
// refused. The second is an answer that arrives with a null status, which counts as not accepted.
// The third cuts the connection before sending.
test.each<[string, (network: Network) => void]>([
  ['a refusal', () => {}],
  [
    'an answer without a status',
    (network) =>
      answerWith(network, {
        data: { userContactForm: { __typename: 'UserContactFormResponse', status: null } },
      }),
  ],
  ['a failed request', (network) => (network.isUp = false)],
])('after %s the message can be sent again', async (_, spoil) => {
  const { network } = await openAboutBooking()
  await fillIn({ 'Your question': 'outage' })
  spoil(network)
  await send()
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  // While offline the form is hidden, so the failed request needs its connection back before the
  // fields can be inspected. For the other two cases this changes nothing.
  await connect(network, true)
  expect(screen.getByLabelText('Your question')).toHaveDisplayValue('outage')
  expect(sendButton()).toBeEnabled()
})

/**
 * Anna is logged in and her details come from her profile, so there is nothing to type for her.
 */
const contactOf = {
  nobody: { 'First Name': 'Zoe', 'Last Name': 'Lind', Email: 'zoe@mail.example' },
  anna: {},
}

// Entries are kept when sending fails, not when the form closes. A form reopened before the
// failure therefore starts with an empty question and receives the kept text once the failure
// arrives; one opened afterwards shows it from the start.
test.each([
  ['nobody', 'before it fails'],
  ['nobody', 'after it has failed'],
  ['anna', 'before it fails'],
  ['anna', 'after it has failed'],
] as const)(
  'a message of %s whose form was closed stands there again, opened %s',
  async (person, moment) => {
    const params = { bookingNumber: 'B1' }
    const token = person === 'anna' ? 'session-of-anna' : undefined
    const { network, goBack, cover } = await renderScreen('Contact', ContactScreen, {
      params,
      token,
    })
    await fillIn({ ...contactOf[person], 'Your question': 'outage' })
    // Holds this operation alone, so that other requests, such as those a reopened form makes for
    // the profile, are still answered.
    const release = holdAnswers(network, 'userContactForm')
    await send()
    await goBack()
    if (moment === 'before it fails') {
      await cover('Contact', params)
      expect(await screen.findByLabelText('Your question')).toHaveDisplayValue('')
    }
    await act(async () => release())
    await screen.findByText('Please try again.')
    if (moment === 'after it has failed') await cover('Contact', params)
    expect(await screen.findByLabelText('Your question')).toHaveDisplayValue('outage')
    screen.getByText(/^We have kept your entries/)

    // Sending successfully must also discard the kept entries: the form opened next has an empty
    // question again.
    await fillIn({ 'Your question': 'Is there a lift?' })
    await send()
    await screen.findByText('ContactConfirmation')
    await cover('Contact', params)
    expect(await screen.findByLabelText('Your question')).toHaveDisplayValue('')
  },
)

// The offline notice takes the place of the form, so its values have to survive the form being
// hidden. The edited first name must come back as 'Annie' and not be reset from the profile.
test('what was typed outlasts a lost connection', async () => {
  const { network } = await openAboutBooking()
  await fillIn({ 'First Name': 'Annie', 'Your question': 'Is there a lift?' })
  await connect(network, false)
  expect(screen.getByText(/only with active internet connection/)).toBeVisible()
  expect(screen.queryByTestId('ContactForm.sendButton')).toBeNull()
  await connect(network, true)
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Annie')
  expect(screen.getByLabelText('Your question')).toHaveDisplayValue('Is there a lift?')
})
