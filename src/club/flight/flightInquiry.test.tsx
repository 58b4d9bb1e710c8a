/*
 * Runs the planner and the inquiry form against a test backend, from picking airports to the
 * answer of the club. The helpers build on each other: openPlanner renders the planner,
 * priceRoundTrip fills in a trip and waits for its prices, and openForm goes on to the form. Rows
 * that open a picker are answered by calling the callback in the route's parameters, so no picker
 * has to be operated. The later tests hold back or replace the server's answer to check what
 * happens around sending.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { Linking } from 'react-native'
import { checkConnectivity } from '#/api/connectivity'
import { type Routes } from '#/navigation/routes'
import { answerWith, fillIn, sentTo } from '../../../testing/account'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import AurelisFlightInquiryScreen from './AurelisFlightInquiryScreen'
import AurelisFlightInquiryFormScreen from './inquiry/AurelisFlightInquiryFormScreen'

const member = { token: 'session-of-emil' }
const patiently = { timeout: 15_000 }
/**
 * Waits for the text before pressing it, for up to 15 seconds, since prices and routes appear
 * asynchronously.
 */
const press = async (text: string | RegExp) =>
  fireEvent.press(await screen.findByText(text, {}, patiently))
/**
 * Lets 1.1 seconds of real time pass inside act, so that state updates from timers are applied
 * before the button is pressed again.
 */
const afterTheButtonsGuard = () => act(() => new Promise((resolve) => setTimeout(resolve, 1100)))

/**
 * The home airport's name appears after the countries have been loaded, so waiting for it means
 * that the form is ready.
 */
async function openPlanner() {
  const shown = await renderScreen('AurelisFlightInquiry', AurelisFlightInquiryScreen, member)
  await screen.findByText('Graz (GRZ)')
  async function pick<Name extends keyof Routes>(
    row: string | RegExp,
    choose: (params: Required<Routes[Name]>) => void,
  ) {
    // The press must come first: it puts the picker's route in place, and its parameters carry the
    // callback. Going back then returns to the planner with the choice made.
    await press(row)
    await act(() => choose(shown.getRoute()!.params as Required<Routes[Name]>))
    await shown.goBack()
  }
  // The airports are grouped by country, so they are flattened before the search by code. The code
  // must exist in the test data, as the result is asserted to be found.
  const flyTo = (row: string, code: string) =>
    pick<'AurelisFlightDestination'>(row, ({ airports, setAirport }) =>
      setAirport(
        airports.flatMap((country) => country.airports).find(({ iataCode }) => iataCode === code)!,
      ),
    )
  return { ...shown, pick, flyTo }
}

async function priceRoundTrip(passengers: string) {
  const planner = await openPlanner()
  // Dates are counted from today, so the trip lies ahead whenever the test runs.
  const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD')
  await planner.flyTo('Destination', 'NCE')
  await planner.pick<'AurelisFlightDatePicker'>(/Departure Date/, ({ updateDates }) =>
    updateDates(inDays(5), inDays(9)),
  )
  await planner.pick<'AurelisOptionPicker'>('Select Passengers', ({ setValue }) =>
    setValue(passengers),
  )
  await press('Calculate')
  await screen.findByText('Corvenna Nine', {}, patiently)
  return planner
}

async function openForm() {
  const planner = await priceRoundTrip('2')
  await press('Valorian Six')
  await press('Make inquiry')
  const params = planner.getRoute()!.params as Routes['AurelisFlightInquiryForm']
  // The planner is taken down after its last route's parameters have been read; the form is then
  // rendered on its own with the same legs and jet.
  await screen.unmount()
  return renderScreen('AurelisFlightInquiryForm', AurelisFlightInquiryFormScreen, {
    ...member,
    params,
  })
}

test('an incomplete trip is not priced, and the team can be called', async () => {
  const { network } = await openPlanner()
  await press('Calculate')
  await screen.findByText('Please fill out all required fields')
  await press('Close')
  await screen.findByText('Calculate')
  // No price request may have left the app, as the missing fields are caught beforehand.
  expect(sentTo('aurelisFlightPrice', network)).toEqual([])

  // The stub keeps the test from really opening the dialler and records the address.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await press(/^\+44/)
  expect(openURL).toHaveBeenCalledWith('tel:+442079460456')
})

test('a stopover brings a further leg, and a round trip starts afresh', async () => {
  const { flyTo } = await openPlanner()
  await press('Multi-city')
  await flyTo('To Graz (GRZ) or Stopover', 'NCE')
  await screen.findByLabelText('Flight 2')
  // Once as the arrival of the first flight and once as the departure of the second.
  expect(screen.getAllByText(/\(NCE\)/)).toHaveLength(2)
  await press('Round trip')
  expect(screen.queryByText(/\(NCE\)/)).toBeNull()
})

test('only jets with seats enough are offered, and an edit hides the prices', async () => {
  // Seven passengers rule out the smaller jet, while the helper still finds the larger one and so
  // waits for the prices.
  await priceRoundTrip('7')
  expect(screen.queryByText('Valorian Six')).toBeNull()
  await press('Select offer for Enquiry')
  await screen.findByText('Please pick an offer.')
  await press('Close')
  // Catering is part of a leg, so switching it counts as an edit and the old prices must go.
  await press('Catering')
  expect(screen.queryByText('Corvenna Nine')).toBeNull()
})

test('the form outlives a lost connection and a refusal, and a double press sends once', async () => {
  const { network, getRoute } = await openForm()
  await fillIn({ 'Your Last Name': 'Berg' })
  // Drops the connection and restores it after the name was typed; the later check for 'Berg'
  // shows that the input survived both.
  for (const isUp of [false, true]) {
    network.isUp = isUp
    await act(checkConnectivity)
  }
  // An answer without success makes the mutation's function throw, so the form must stay open.
  answerWith(network, { data: { user: { auth: { aurelisFlightInquiry: { success: null } } } } })
  await press('Request Inquiry')
  await screen.findByText('Something went wrong.')
  expect(getRoute()?.name).toBe('AurelisFlightInquiryForm')

  // Ends the refusal, so that the next inquiry gets the test backend's usual answer.
  jest.mocked(network.backend.execute).mockRestore()
  await afterTheButtonsGuard()
  const button = screen.getByText('Request Inquiry')
  await fireEvent.press(button)
  await fireEvent.press(button)
  await screen.findByText('AurelisFlightInquiryConfirmation')
  const inquiry = {
    userInquiryData: { planeType: 'QJC_JET_6_PAX', userLastName: 'Berg' },
    flights: [{ flightIndex: 0 }, { flightIndex: 1 }],
  }
  // Two requests in all: the refused one and a single one for the double press. The round trip has
  // become two flights, numbered 0 and 1.
  expect(sentTo('aurelisFlightInquiry', network)).toMatchObject([inquiry, inquiry])
}, 40_000)

test('who has left before the answer is told that the inquiry has arrived', async () => {
  const { network, goBack, getRoute } = await openForm()
  // Holds the answer until release is called, which leaves time to go away while the inquiry is
  // under way.
  const release = holdAnswers(network, 'aurelisFlightInquiry')
  await press('Request Inquiry')
  await goBack()
  await act(async () => release())
  await screen.findByText('Thank you for your inquiry')
  expect(getRoute()?.name).toBe('TabNavigator')
}, 40_000)

test('who comes back before the answer cannot send the same inquiry again', async () => {
  const { network, goBack, cover, getRoute } = await openForm()
  const release = holdAnswers(network, 'aurelisFlightInquiry')
  // Kept before leaving, so that the second visit has the same legs and jet and hence the same
  // order key.
  const { params } = getRoute()!
  await press('Request Inquiry')
  await goBack()
  await cover('AurelisFlightInquiryForm', params)
  await screen.findByLabelText('Your Last Name')
  await press('Request Inquiry')
  await act(async () => release())
  await screen.findByText('Thank you for your inquiry')
  expect(sentTo('aurelisFlightInquiry', network)).toHaveLength(1)
}, 40_000)
