import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import BookingsScreen from './BookingsScreen'

// It measures its rows, which have no size here.
jest.mock('@shopify/flash-list', () => ({
  AnimatedFlashList: jest.requireActual('react-native').FlatList,
}))

const show = (name?: string) =>
  renderScreen('Bookings', BookingsScreen, { token: name && `session-of-${name}` })
const tab = (name: string) => screen.getByRole('tab', { name })
const cards = () => screen.queryAllByTestId('BookingsListItem.viewDetailsButton')
const cardsToShow = () => waitFor(() => expect(cards()).not.toHaveLength(0))

test('who is not logged in is invited to, and nothing is asked', async () => {
  const { network, getRoute } = await show()
  await userEvent.press(screen.getByText('Login/Register'))
  expect(getRoute()).toMatchObject({ name: 'LoginOrRegister', params: { referer: 'bookings' } })
  expect(network.operations).toEqual([])
})

test('who has never booked reads so', async () => {
  await show('karla')
  expect(await screen.findByText('You have no upcoming trips.')).toBeOnTheScreen()
})

test('a group shows when it has arrived, and past and cancelled ones arrive together', async () => {
  const { network } = await show('anna')
  await cardsToShow()
  const release = holdAnswers(network, 'PAST_CANCELLED')
  await userEvent.press(tab('Cancelled'))
  expect(screen.getByRole('progressbar')).toBeOnTheScreen()
  expect(cards()).toEqual([])
  expect(screen.queryByText(/You have no/)).toBeNull()

  await act(async () => release())
  await cardsToShow()
  for (const card of cards()) expect(card).toHaveTextContent('Cancelled')

  await userEvent.press(screen.getByRole('radio', { name: 'Transports' }))
  await userEvent.press(tab('Past'))
  for (const card of cards()) expect(card).toHaveTextContent(/^€/)
  expect(screen.queryByText('Book again')).toBeNull()
  expect(network.operations.map(({ variables }) => variables?.status)).toEqual([
    'UPCOMING',
    'PAST_CANCELLED',
  ])
})

test('a group that fails to load shows the error, and no other group', async () => {
  const { network } = await show('anna')
  await cardsToShow()
  network.backend.execute = async () => ({ data: null })
  await userEvent.press(tab('Past'))
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen()
  expect(cards()).toEqual([])
})

test('a return to the tab asks again, and a failure leaves the list as it is', async () => {
  const { network, cover, goBack } = await show('anna')
  await cardsToShow()
  network.backend.execute = async () => ({ data: null })
  await cover('ContactOptions')
  await goBack()
  await waitFor(() => expect(network.operations).toHaveLength(2))

  const { refreshControl } = screen.getByTestId('BookingsList.flatList').props
  await act(() => refreshControl.props.onRefresh())
  expect(screen.getByText('Please try again.')).toBeOnTheScreen()
  expect(screen.getByTestId('BookingsList.flatList').props.refreshControl.props.refreshing).toBe(
    false,
  )
  expect(cards()).not.toHaveLength(0)
})

test('without a connection the chosen group stays, and only the details open', async () => {
  const { network, getRoute } = await show('anna')
  await userEvent.press(tab('Past'))
  await cardsToShow()
  network.isUp = false
  await act(checkConnectivity)

  expect(tab('Past')).toBeSelected()
  expect(tab('Cancelled')).toBeDisabled()
  expect(tab('Open')).toBeEnabled()
  await userEvent.press(screen.getAllByText('Book again')[0]!)
  expect(getRoute()?.name).toBe('Bookings')
  await userEvent.press(cards()[0]!)
  expect(getRoute()?.name).toBe('BookingDetails')
})
