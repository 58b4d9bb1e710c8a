import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { type Routes } from '#/navigation/routes'
import { logTransportSearchedEvent } from '#/reporting/analytics'
import TransportSearchScreen from './TransportSearchScreen'

jest.mock('#/reporting/analytics')
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 12) }))
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

const buttons = (name: string | RegExp) => screen.queryAllByRole('button', { name })
const button = (name: string | RegExp) => screen.getByRole('button', { name })
const place = (name: string) => ({ name, code: `AIRPORT::${name}`, typeExperimental: 'AIRPORT' })

type Picker = Routes['DestinationSuggestionsGlobal'] &
  Routes['TransportDatePicker'] &
  Routes['TravellersSelector']

async function open(token?: string) {
  const shown = await renderScreen('TransportSearch', TransportSearchScreen, { token })
  /** Opens the picker of a field, answers in its place and comes back. */
  async function pick(field: RegExp, answer: (picker: Picker) => void, leg = 0) {
    await fireEvent.press(buttons(field)[leg]!)
    await act(async () => answer(shown.getRoute()!.params as Picker))
    await shown.goBack()
  }
  const choose = (field: RegExp, name: string, leg = 0) =>
    pick(field, ({ setLocation }) => setLocation!(place(name)), leg)
  return { ...shown, pick, choose }
}

test('hands a complete search to the engine', async () => {
  const { choose, pick, getRoute } = await open('session-of-anna')
  await choose(/Origin/, 'Vienna')
  expect(button('Search')).toBeDisabled()
  await choose(/Destination/, 'Rome')
  await fireEvent.press(screen.getByText('One way'))
  await pick(/Departing/, ({ updateDates }) => updateDates!('2030-01-31'))
  await fireEvent.press(screen.getByText('Business Class'))
  expect(screen.queryByText('Multi-transport')).toBeNull()
  await fireEvent.press(button('Search'))

  const days = { departureDate: '2030-01-31', returnDate: '2030-02-01' }
  expect(getRoute()?.params).toEqual({
    searchFilters: {
      tripType: 'ONE_WAY',
      transports: [{ origin: place('Vienna'), destination: place('Rome'), ...days }],
      travellers: { adultsCount: 2, childrenCount: 0, childrenAge: [] },
      businessClass: true,
    },
  })
  const { searchFilters } = getRoute()!.params as Routes['TransportWebView']
  expect(jest.mocked(logTransportSearchedEvent).mock.calls).toEqual([[searchFilters]])
})

test('sends an anonymous person to register, and asks the backend nothing', async () => {
  const { choose, getRoute, network } = await open()
  await choose(/Origin/, 'Vienna')
  await choose(/Destination/, 'Rome')
  await fireEvent.press(button('Search'))
  expect(getRoute()).toMatchObject({ name: 'Register', params: { referer: 'transportSearch' } })
  expect(network.operations).toEqual([])
  expect(logTransportSearchedEvent).not.toHaveBeenCalled()
})

test('"Clean" is active once the travellers were touched, and counts the days from today', async () => {
  const { pick } = await open()
  await pick(/Travellers/, ({ travellers, setTravellers }) => setTravellers!(travellers!))
  expect(button('Clean')).toBeDisabled()
  await pick(/Travellers/, ({ travellers, setTravellers }) => setTravellers!({ ...travellers! }))
  jest.setSystemTime(new Date(2030, 0, 13, 12))
  await fireEvent.press(button('Clean'))
  expect(screen.getByText('14 Jan 30')).toBeOnTheScreen()
  expect(button('Clean')).toBeDisabled()
})

test('a form that is left open overnight moves the whole trip ahead, and searches what it shows', async () => {
  const { choose, pick, getRoute } = await open('session-of-ida')
  await choose(/Origin/, 'Vienna')
  await choose(/Destination/, 'Rome')
  await fireEvent.press(await screen.findByText('Multi-transport'))
  await choose(/Destination/, 'Athens', 1)
  await pick(/Departing/, ({ updateDates }) => updateDates!('2030-01-15'), 1)

  await act(() => jest.advanceTimersByTimeAsync(24 * 3_600_000))
  expect(buttons(/Departing/)[0]).toHaveTextContent(/11 Jan 30/)
  await act(() => jest.advanceTimersByTimeAsync(24 * 3_600_000))
  expect(buttons(/Departing/)[0]).toHaveTextContent(/13 Jan 30/)
  expect(buttons(/Departing/)[1]).toHaveTextContent(/17 Jan 30/)
  await fireEvent.press(button('Search'))
  const { searchFilters } = getRoute()!.params as Routes['TransportWebView']
  expect(searchFilters.transports).toMatchObject([
    { departureDate: '2030-01-13' },
    { departureDate: '2030-01-17' },
  ])
})

test('what is left of several legs is a round trip that returns after it departs', async () => {
  const { pick } = await open('session-of-ida')
  await pick(/Departing/, ({ updateDates }) => updateDates!('2030-02-15'))
  await fireEvent.press(await screen.findByText('Multi-transport'))
  await fireEvent.press(button('Add transport'))
  await fireEvent.press(buttons('Delete transport')[0]!)
  await fireEvent.press(screen.getByText('Round trip'))
  expect(button(/Departing/)).toHaveTextContent(/15 Feb 30/)
  expect(button(/Returning/)).toHaveTextContent(/16 Feb 30/)
})

test('a beta tester chains two to eight legs, whose days stay in order', async () => {
  const { choose, pick } = await open('session-of-ida')
  await choose(/Destination/, 'Rome')
  await fireEvent.press(await screen.findByText('Multi-transport'))
  expect(buttons('Delete transport')).toHaveLength(0)
  await choose(/Destination/, 'Athens', 1)
  await pick(/Departing/, ({ updateDates }) => updateDates!('2030-01-15'), 1)
  await fireEvent.press(button('Add transport'))
  await pick(
    /Departing/,
    (picker) => expect(picker).toMatchObject({ minDate: '2030-01-11', maxDate: '2030-01-15' }),
    1,
  )

  await fireEvent.press(buttons('Delete transport')[1]!)
  expect(buttons(/Origin/)[1]).toHaveTextContent(/Athens/)
  for (let legs = 2; legs < 8; legs++) await fireEvent.press(button('Add transport'))
  expect(buttons('Add transport')).toHaveLength(0)
  await fireEvent.press(button('Clean'))
  expect(buttons(/Leaving from/)).toHaveLength(2)
})
