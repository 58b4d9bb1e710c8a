import { config } from '#/config'
import * as analyticsService from '#/platform/reports/analyticsService'
import * as Analytics from './analytics'

jest.mock('#/platform/reports/analyticsService')

const sentEvents = () => jest.mocked(analyticsService.logEvent).mock.calls

beforeEach(() => {
  jest.clearAllMocks()
  config.AMPLITUDE_ENABLED = 'true'
  config.AMPLITUDE_API_KEY = 'key'
})

it.each([undefined, 'True', '1', 'false'])('sends nothing when it is enabled by %s', (enabled) => {
  config.AMPLITUDE_ENABLED = enabled
  Analytics.init()
  Analytics.logEvent('home_opened')
  Analytics.logSearchSuggestionSelectedEvent('city')
  Analytics.setUserProperty({ userType: 'qz_user', aurelis: false })
  const { init, logEvent, setUserProperties } = analyticsService
  for (const operation of [init, logEvent, setUserProperties]) {
    expect(operation).not.toHaveBeenCalled()
  }
})

it('starts the service with the key of the build', () => {
  Analytics.init()
  expect(analyticsService.init).toHaveBeenCalledWith('key')
})

const leg = (origin: string, destination: string) => ({
  origin: { code: origin },
  destination: { code: destination },
})

it('tells origin and destination of a searched journey by the second part of their codes', () => {
  Analytics.logTransportSearchedEvent({
    tripType: 'ONE_WAY',
    transports: [leg('X::VIE', 'Y')],
    businessClass: true,
    travellers: { adultsCount: 2, childrenCount: 1 },
  })
  expect(sentEvents()).toEqual([
    [
      'transport_searched',
      {
        origin: 'VIE',
        destination: '',
        type: 'one-way',
        businessClass: true,
        adults: 2,
        children: 1,
      },
    ],
  ])
})

it.each([
  ['ONE_WAY', 1, 'one-way'],
  ['ROUND', 1, 'round-trip'],
  ['MULTI_DESTINATION', 3, 'multi-destination'],
])('sends the legs of a search of type %s with %i legs as %s', (tripType, legs, type) => {
  Analytics.logTransportSearchedEvent({
    tripType,
    transports: Array.from({ length: legs }, () => leg('A::VIE', 'A::LIS')),
    businessClass: false,
    travellers: { adultsCount: 1, childrenCount: 0 },
  })
  expect(sentEvents().map(([, properties]) => properties?.type)).toEqual(Array(legs).fill(type))
})

const bookedLeg = (cabinClasses: string[]) => ({
  departureAirport: 'VIE',
  arrivalAirport: 'LIS',
  segments: cabinClasses.map((cabinClass) => ({ cabinClass })),
})

it('sends each leg of a booked journey with the price of the whole booking', () => {
  Analytics.logTransportBookedEvent({
    qwFlight: {
      isRoundTrip: true,
      legs: [bookedLeg(['ECONOMY', 'BUSINESS', 'ECONOMY']), bookedLeg(['ECONOMY'])],
    },
    adults: 2,
    childAges: [4, 9],
    price: { value: 420.5 },
  })
  const common = {
    origin: 'VIE',
    destination: 'LIS',
    type: 'multi-destination',
    adults: 2,
    children: 2,
    price: 420.5,
    number_of_buses: 0,
    number_of_trains: 0,
  }
  expect(sentEvents()).toEqual([
    ['transport_booked', { ...common, businessClass: true, stops: 2, number_of_flights: 3 }],
    ['transport_booked', { ...common, businessClass: false, stops: 0, number_of_flights: 1 }],
  ])
})

it('sends no journey for a booking without one, and price 0 for a journey without a price', () => {
  Analytics.logTransportBookedEvent({ adults: 1, childAges: [], qwFlight: null })
  expect(sentEvents()).toEqual([])

  const qwFlight = { isRoundTrip: true, legs: [bookedLeg(['ECONOMY'])] }
  Analytics.logTransportBookedEvent({ adults: 1, childAges: [], qwFlight, price: null })
  expect(sentEvents()[0]?.[1]).toMatchObject({ type: 'round-trip', price: 0 })
})

it('sends a dash for what a home element does not have', () => {
  Analytics.logHomeElementClickedEvent(
    'accommodation_world',
    false,
    true,
    null,
    undefined,
    'Apartments',
  )
  Analytics.logHomeElementClickedEvent('your_voyaro', true, false, 'Portugal', 'Lisbon')
  expect(sentEvents().map(([, properties]) => properties)).toEqual([
    {
      section: 'accommodation_world',
      vj_deal: false,
      pj_deal: true,
      country: '-',
      city: '-',
      category: 'apartments',
    },
    {
      section: 'your_voyaro',
      vj_deal: true,
      pj_deal: false,
      country: 'Portugal',
      city: 'Lisbon',
      category: '-',
    },
  ])
})
