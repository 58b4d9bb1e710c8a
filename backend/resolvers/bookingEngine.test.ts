/*
 * Follows a trip through the booking engine as a customer would: search by GraphQL, checkout on
 * the engine's pages, then import into the account. One table of faulty searches checks the
 * refusals, and one long test checks that repeating a step creates nothing new. Dates are relative
 * to today and place codes are looked up by name, so the tests do not go stale.
 */
import { createBackend } from '../schema'
import { dayOf, isoDate } from '../world/days'
import { places } from '../world/engine/places'

const inDays = (days: number) => isoDate(dayOf(new Date()) + days)
const codeOf = (name: string) => places.find(({ station }) => station.name === name)!.code

/**
 * A valid one-way trip; each refused search below overrides only the fields that make it faulty.
 */
const trip = {
  fromCode: codeOf('Vienna Airport'),
  toCode: codeOf('London Airport'),
  fromDate: inDays(3),
  bussinessClass: false,
  adults: 1,
  childrenAges: [],
  roundTrip: false,
}

function start() {
  const backend = createBackend()
  async function ask(name: string, query: string, variables = {}) {
    const headers = { Authorization: `Bearer session-of-${name}` }
    const { data, errors } = await backend.execute({ query, variables, headers })
    expect(errors).toBeUndefined()
    return JSON.parse(JSON.stringify(data))
  }
  // Searches are made as Karla, so a trip found here belongs to her and to nobody else.
  const search = async (input: object) => {
    const query =
      'query($input: FlightRedirectInput!) { fendral { flightRedirectUrl(input: $input) { success url } } }'
    return (await ask('karla', query, { input })).fendral.flightRedirectUrl
  }
  const fetchFlight = async (name: string, reference: string) => {
    const field = `fetchQWFlight(qwFlightReference: "${reference}") { booking { bookingNumber } }`
    return (await ask(name, `mutation { user { auth { ${field} } } }`)).user.auth.fetchQWFlight
      .booking
  }
  return { backend, search, fetchFlight }
}

// The return in two days lies before the departure in three. In the last row nine adults and one
// child make ten travellers, one more than allowed.
test.each([
  { fromDate: inDays(-1) },
  { fromDate: 'soon' },
  { roundTrip: true },
  { roundTrip: true, toDate: inDays(2) },
  { toCode: 'nowhere' },
  { adults: 9, childrenAges: [3] },
])('a search with %j is refused', async (fault) => {
  expect(await start().search({ ...trip, ...fault })).toEqual({ success: false, url: null })
})

test('a trip is sold once and imported once, for who searched it alone', async () => {
  const { backend, search, fetchFlight } = start()
  // The checkout page takes the same search key as the page of offers, plus the number of the
  // chosen offer.
  const checkout = `${(await search(trip)).url.replace('flight/offers', 'checkout')}&offer=0`
  // A blank first name must not sell the trip. The valid names after it show that the failed
  // attempt did no harm.
  expect(backend.openPage(checkout, { firstName0: ' ', lastName0: 'Lind' })).toMatchObject({
    html: expect.stringContaining('full name'),
  })
  const names = { firstName0: 'Karla', lastName0: 'Lind' }
  const confirmation = backend.openPage(checkout, names)
  // Sending the same form again must show the same confirmation, not make a second sale.
  expect(backend.openPage(checkout, names)).toEqual(confirmation)

  const reference = /booking-confirmation\/(\w+)/.exec(JSON.stringify(confirmation))![1]!
  // Anna tries before Karla imports anything, so the empty answer comes from the trip not being
  // hers.
  expect(await fetchFlight('anna', reference)).toBeNull()
  const booking = await fetchFlight('karla', reference)
  expect(booking).toEqual({ bookingNumber: expect.any(String) })
  expect(await fetchFlight('karla', reference)).toEqual(booking)
})
