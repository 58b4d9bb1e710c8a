import { rateOf, resultOf } from '../../testing/searchResult'
import { getResults } from './SearchResultsQuery'

it('orders the results by falling rank, equals as they came, without the empty entries', () => {
  const ranked = (name: string, defaultOrder: number) => ({ ...resultOf(name, []), defaultOrder })
  const pricedProperties = [ranked('D', -1), ranked('C', 3), null, ranked('B', 7), ranked('A', 3)]
  const results = getResults({ searchBookableProperties: { pricedProperties } })
  expect(results.map(({ property }) => property.name)).toEqual(['B', 'C', 'A', 'D'])
})

it('lists a hotel that comes twice once, at its lower price', () => {
  const soldOut = resultOf('Alba', [])
  const dear = resultOf('Alba', [rateOf(90)])
  // Costs less with its deal alone.
  const cheap = resultOf('Alba', [
    rateOf(95, { dealPricePerStayExchanged: { exchangedValue: 80 } }),
  ])
  const other = resultOf('Bora', [rateOf(10)])
  for (const twins of [
    [soldOut, dear, cheap],
    [cheap, dear, soldOut],
  ]) {
    const pricedProperties = [...twins, other]
    expect(getResults({ searchBookableProperties: { pricedProperties } })).toEqual([cheap, other])
  }
})
