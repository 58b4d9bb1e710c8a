import { type DealType, getBenefitDeal, getPriceDeal } from './deals'
import { mapTexts } from './descriptionTexts'
import { getLocationText } from './locationText'
import {
  getRateWithBestCancellationPolicy,
  getRateWithCheapestPrice,
  isRefundable,
  type Rate,
  type RefundType,
} from './rates'
import { formatReviewScore } from './reviewScore'

const [full, part, none] = ['FULLY_REFUNDABLE', 'PARTIALLY_REFUNDABLE', 'NONE'] as const

test.each<[rates: [number, RefundType][], cheapest?: number, best?: number, refundable?: boolean]>([
  [[], undefined, undefined, false],
  [[[100, part]], 0, undefined, true],
  [[[120, none], [100, none], [100, full]], 1, 0, false], // prettier-ignore
  [[[100, none], [100, full]], 0, undefined, false], // prettier-ignore
  [[[100, none], [100, full], [150, part], [180, full], [190, full]], 0, 3, true], // prettier-ignore
])('of the rates %j the cheapest is no. %p, the best to cancel no. %p', (rates, ...expected) => {
  const all: Rate[] = rates.map(([value, refundType]) => ({ pricePerStay: { value }, refundType }))
  const cheapest = getRateWithCheapestPrice(all)
  const best = getRateWithBestCancellationPolicy(all, cheapest)
  const position = (rate?: Rate) => (rate ? all.indexOf(rate) : undefined)
  expect([position(cheapest), position(best), isRefundable(all)]).toEqual(expected)
})

test('of several deals of a kind the first counts', () => {
  const deal = (type_: DealType['type_'], dealPercent: number) =>
    ({ type_, dealPercent, client: 'VOYARO' }) as const
  const deals = [deal('BENEFIT_DEAL', 1), deal('PRICE_DEAL', 2), deal('PRICE_DEAL', 3)]
  expect(getPriceDeal(deals)).toBe(deals[1])
  expect(getBenefitDeal(deals)).toBe(deals[0])
  expect(getPriceDeal(null)).toBeUndefined()
})

test.each([
  ['Vienna', 'Austria', 'Vienna • Austria'],
  ['', 'Austria', 'Austria'],
  ['Vienna', null, 'Vienna'],
  [undefined, '', ''],
])('the place of %p and %p', (city, country, text) => {
  expect(getLocationText(city, country)).toBe(text)
})

test.each([
  ['Nice place ', [['Rooms', '']]],
  [undefined, [[' Nice place', 'Rooms'], ['Hotel']]],
])('the texts beside the description %p', (description, texts) => {
  const groups = [['hotel', ' Nice place', 'Rooms', ''], ['hotel '], ['Hotel']].map((group) => ({
    paragraphs: group.map((text) => ({ text })),
  }))
  expect(mapTexts(groups, description)).toEqual(description ? [...texts, ['Hotel']] : texts)
})

test.each([
  [0, '0.0'],
  [4.3, '8.6'],
  [4.5, '9.0'],
  [5, '10'],
  [6, '10'],
])('the score %p reads %p', (score, text) => {
  expect(formatReviewScore(score)).toBe(text)
})
