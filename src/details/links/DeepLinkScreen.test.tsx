import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { getOneNightStay } from '#/display/searchDates'
import { type Routes } from '#/navigation/routes'
import { reportError } from '#/reporting/reportError'
import { initialSearchFilters, searchFilters } from '#/search/searchFilters'
import * as networks from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import DeepLinkScreen from './DeepLinkScreen'

jest.mock('#/reporting/reportError')

const searched = { ...initialSearchFilters, dates: getOneNightStay(10) }
const open = (id: string, below?: { name: 'HotelDetails'; params: object }[]) =>
  renderScreen('DeepLink', DeepLinkScreen, { params: { id }, below })

beforeEach(() => void searchFilters(searched))

test.each([
  ['family', getOneNightStay(30).checkIn, { adults: 2, children: 2, childrenAge: [4, 9] }],
  ['last-year', undefined, { adults: 1, children: 0, childrenAge: [] }],
])(
  'the link %s gives way to its hotel, with its guests and any dates still ahead',
  async (id, checkIn, room) => {
    const app = await open(id)
    await waitFor(() => expect(app.getRoute()?.name).toBe('HotelDetails'), { timeout: 20_000 })
    const params = app.getRoute()?.params as Routes['HotelDetails']
    expect(params).toMatchObject({ propertyId: 'QZ:227575', customGuests: [room] })
    expect(params.customDates?.checkIn).toBe(checkIn)
    expect(searchFilters()).toEqual(searched)

    await app.goBack()
    expect(app.getRoute()?.name).toBe('TabNavigator')
  },
)

test('a link to the stay on view leads back to its page, where rooms may be chosen', async () => {
  const answerLink = jest.fn(() => 'shown')
  const page = { name: 'HotelDetails', params: { propertyId: 'QZ:227575', answerLink } } as const
  const app = await open('family', [page])
  await waitFor(() => expect(app.getRoute()).toMatchObject(page), { timeout: 20_000 })
  const { checkIn } = getOneNightStay(30)
  expect(answerLink).toHaveBeenCalledWith(
    expect.objectContaining({ customDates: expect.objectContaining({ checkIn }) }),
  )
})

test('an unknown link is an error', async () => {
  await open('unheard-of')
  await screen.findByText(/^Something went wrong/, undefined, { timeout: 20_000 })
  expect(searchFilters()).toEqual(searched)
})

test.each([
  ['failed', { errors: [{ message: 'Out of order' }] }, 2, 'Out of order'],
  ['has no data', { data: {} }, 2, 'Empty response'],
  ['knows no hotel', { data: { deepLinkHotelDetail: null } }, 1, 'Empty filters'],
])('a link whose answer %s can be tried again', async (_, answer, requests, report) => {
  const network = networks.createNetwork()
  const outage = jest.spyOn(network.backend, 'execute').mockResolvedValue(answer as never)
  jest.spyOn(networks, 'createNetwork').mockReturnValueOnce(network)
  const app = await open('family')
  await waitFor(() => expect(outage).toHaveBeenCalledTimes(requests), { timeout: 20_000 })
  const tryAgain = await screen.findByRole('button', { name: 'Try again' })
  const [message, context] = jest.mocked(reportError).mock.lastCall!
  expect([message, context]).toEqual([report, 'DeepLinkScreen'])

  outage.mockRestore()
  await userEvent.press(tryAgain)
  await waitFor(() => expect(app.getRoute()?.name).toBe('HotelDetails'), { timeout: 20_000 })
})

test('an answer that comes after leaving does nothing', async () => {
  const network = networks.createNetwork()
  const { execute } = network.backend
  let answer = () => {}
  const isAnswered = new Promise<void>((resolve) => (answer = resolve))
  network.backend.execute = (operation) => isAnswered.then(() => execute(operation))
  jest.spyOn(networks, 'createNetwork').mockReturnValueOnce(network)

  const app = await open('family')
  await waitFor(() => expect(network.operations).toHaveLength(1))
  await app.goBack()
  answer()
  await networks.letAnswersArrive()
  expect([app.getRoute()?.name, searchFilters()]).toEqual(['TabNavigator', searched])
})
