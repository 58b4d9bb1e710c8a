import { resultOf } from '../../testing/searchResult'
import { getResults } from './SearchResultsQuery'

it('orders the results by falling rank, equals as they came, without the empty entries', () => {
  const ranked = (name: string, defaultOrder: number) => ({ ...resultOf(name, []), defaultOrder })
  const pricedProperties = [ranked('D', -1), ranked('C', 3), null, ranked('B', 7), ranked('A', 3)]
  const results = getResults({ searchBookableProperties: { pricedProperties } })
  expect(results.map(({ property }) => property.name)).toEqual(['B', 'C', 'A', 'D'])
})
