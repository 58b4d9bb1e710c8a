/*
 * Renders the policy screen with an offer taken from a priced result and checks which texts
 * appear. The offer is fetched once, and `show` lays each test's changes over a copy, so no test
 * alters what the next one sees.
 */
import { screen } from '@testing-library/react-native'
import { askPricedRooms, party, stayOf } from '../../../testing/pricedRooms'
import { renderScreen } from '../../../testing/renderScreen'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import PropertyPolicyScreen from './PropertyPolicyScreen'

let offer: PricedZantorOffer
beforeAll(async () => {
  const { groups } = await askPricedRooms('ZT:221692', [party(2)], stayOf(2), {
    'x-api-currency': 'USD',
  })
  offer = groups[0]!.roomMealTypeOffers[1]!.offers[0]!
})

const show = (changes: Partial<PricedZantorOffer>, hideCancellationPolicies?: boolean) =>
  renderScreen('PropertyPolicy', PropertyPolicyScreen, {
    params: { offer: { ...offer, ...changes }, hideCancellationPolicies },
  })

test('tells the cancellation, the exchange rate, and the notes of the hotel and of each room that has any', async () => {
  const room = offer.rooms[0]!
  // Attic's single note is null, so the filter leaves it none and its name must not be drawn.
  await show({ rooms: [room, { ...room, name: 'Attic', notes: [null] }] })
  for (const text of [
    'Property policy',
    /^Free cancellation until/,
    /in Euro\. 1 EUR = \$1\.08$/,
    /^Quiet hours/,
    'Double room',
    /^Smoking in this room/,
  ]) {
    screen.getByText(text)
  }
  expect(screen.getAllByText('The following fees and policies apply to this hotel:')).toHaveLength(
    2,
  )
  expect(screen.queryByText('Attic')).toBeNull()
})

// Two ways to lose the cancellation block: the flag, which also switches the title, and an empty
// list of texts, which leaves the title alone.
test.each([
  { changes: {}, hide: true, title: 'Important Remarks' },
  { changes: { cancelPoliciesText: [] }, hide: false, title: 'Property policy' },
])('"$title" can be without cancellation and hints', async ({ changes, hide, title }) => {
  await show(changes, hide)
  screen.getByText(title)
  screen.getByText(/^Quiet hours/)
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  expect(screen.queryByText(/Cancellation policies:|local time|1 EUR/)).toBeNull()
})
