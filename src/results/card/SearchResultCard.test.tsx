import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { euros, rateOf, resultOf } from '../../../testing/searchResult'
import { type PricedGenericProperty } from '../SearchResultsQuery'
import { SearchResultCard } from './SearchResultCard'

const stay = {
  dates: { checkIn: '2030-05-01', checkOut: '2030-05-04' },
  guests: [],
  nightsCount: 3,
  roomsCount: 2,
  nightsAndGuests: 'Stay ',
  rooms: 'Rooms ',
}

/** All that the card says after its name and the stay. */
async function expectCardToSay(result: PricedGenericProperty, text: string) {
  await renderScreen('SearchListView', () => <SearchResultCard result={result} stay={stay} />)
  expect(screen.getByTestId('SearchResultCard')).toHaveTextContent(`AlbaStay ${text}`)
}

const known = { refundTypeUnknown: false }
const free = { refundType: 'FULLY_REFUNDABLE' } as const
const partly = { refundType: 'PARTIALLY_REFUNDABLE' } as const
const price = 'From €100€5 Cashback + 2'

it.each([
  [[], 'You missed it. No free rooms available.'],
  [[rateOf(120, partly), rateOf(100, free)], `Rooms ${price} Free cancellation`],
  [[rateOf(100, partly), rateOf(120, free)], `Rooms Partially refundable${price}`],
  [[rateOf(100, known), rateOf(100, free)], `Rooms Non refundable${price}`],
  [
    [rateOf(100, known), rateOf(120, partly)],
    `Rooms Non refundable${price} Refundable rates available`,
  ],
  [[rateOf(100, { mealType: ' ' })], `Rooms ${price}`],
  [[rateOf(100, { mealType: 'Half board' })], `Rooms • Half board${price}`],
])('tells the terms of its rates, case %#', (rates, text) =>
  expectCardToSay(resultOf('Alba', rates), text),
)

const points = { type_: 'PRICE_DEAL', dealPercent: 20, dealValue: 100, client: 'VOYARO' } as const
const voucher = {
  type_: 'BENEFIT_DEAL',
  dealPercent: 30,
  dealValue: null,
  client: 'VOYARO',
} as const
const withDeal = rateOf(100, { dealPricePerStay: euros(70), dealPriceDifferencePerStay: euros(30) })
const inCampaign = rateOf(100, {
  pricePerStay: euros(100, { campaignDiscountPercent: 20, priceBeforeDiscountDisplay: '€125' }),
})

it.each([
  [
    'points before a voucher',
    [voucher, points],
    withDeal,
    'From €70From €100 - 600 Save up to 20%',
  ],
  [
    'points without figures',
    [voucher, { ...points, dealPercent: null, dealValue: null }],
    withDeal,
    'From €70',
  ],
  ['a voucher', [voucher], withDeal, 'From €70From €100 - €30 Save up to 30%'],
  ['a voucher without its price', [voucher], inCampaign, 'From €100From €125Save up to 30%'],
  ['a campaign', [], inCampaign, 'From €100From €125'],
  [
    'free nights',
    [{ ...points, type_: 'FIXED_PRICE_DEAL' as const }],
    withDeal,
    `${price} Quendal`,
  ],
])('shows the price with %s', (_case, dealTypes, rate, text) => {
  const voyaroProperty = { id: 1, bonusesCount: 2, partnership: 'FREEMIUM' } as const
  return expectCardToSay(resultOf('Alba', [rate], { dealTypes, voyaroProperty }), `Rooms ${text}`)
})
