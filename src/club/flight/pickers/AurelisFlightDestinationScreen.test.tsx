/*
 * Types a search into the destination picker and compares the visible rows, in order, with the
 * expected ones.
 */
import { screen } from '@testing-library/react-native'
import { fillIn } from '../../../../testing/account'
import { renderScreen } from '../../../../testing/renderScreen'
import AurelisFlightDestinationScreen from './AurelisFlightDestinationScreen'

// " FRA " is trimmed and finds Nice through its country, France, not through a code. The return
// flight is not filtered, so in a multi-city trip it stays even when nothing matches "atlantis".
test.each([
  [' FRA ', 'roundTrip', ['Nice']],
  ['grz', 'roundTrip', ['Graz']],
  ['atlantis', 'roundTrip', ['No results']],
  ['atlantis', 'multiCity', ['Return flight', 'Graz']],
] as const)('the airports for "%s" in a %s', async (text, tripType, expected) => {
  const graz = { countryId: 1, airportId: 1, name: 'Graz', iataCode: 'GRZ' }
  const nice = { countryId: 2, airportId: 2, name: 'Nice', iataCode: 'NCE' }
  const airports = [
    { country: { id: 1, name: 'Austria', iso2: 'AT' }, airports: [graz] },
    { country: { id: 2, name: 'France', iso2: 'FR' }, airports: [nice] },
  ]
  await renderScreen('AurelisFlightDestination', AurelisFlightDestinationScreen, {
    params: { airports, tripType, returnAirport: graz },
  })
  await fillIn({ Destination: text })
  const rows = screen.getAllByText(/^(Graz|Nice|No results|Return flight)$/)
  expect(rows.map(({ props }) => props.children)).toEqual(expected)
})
