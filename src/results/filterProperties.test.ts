/*
 * Checks which hotels `filterProperties` keeps and in what order, and how many filters
 * `getSelectedFiltersCount` reports. One frozen list of small hotels serves most cases, each of
 * which overrides a few fields of `unset`. The expected names are joined into one string, so a
 * case checks the selection and the order at once.
 */
import { type DiscountDealsType } from '#/display/property/deals'
import { type RefundType } from '#/display/property/rates'
import { filterProperties, getSelectedFiltersCount, type ResultFilters } from './filterProperties'

/**
 * Nothing is chosen here: -1 leaves a price end open, and 0 to 10 is the whole rating scale. A
 * case that spreads its fields over this tests those fields alone.
 */
const unset: ResultFilters = {
  priceRange: { min: -1, max: -1 },
  stars: [],
  ratingRange: { min: 0, max: 10 },
  amenities: [],
  sorting: '',
  priceDealsOnly: false,
  benefitDealsOnly: false,
  refundableOnly: false,
}

/** Prices of the server, and what they are in the person's currency. */
function rate(value: number, exchanged: number, refundType: RefundType = 'NONE', deal?: number) {
  // The two prices differ on purpose, so that a mix-up of the server's value with the exchanged
  // one changes the outcome.
  return {
    refundType,
    pricePerStay: { value },
    pricePerStayExchanged: { exchangedValue: exchanged },
    dealPricePerStayExchanged: deal === undefined ? null : { exchangedValue: deal },
  }
}

/**
 * What a case leaves out stays missing on the property and counts as 0 stars or a score of 0.
 */
interface Facts {
  stars?: number
  reviewScore?: number
  has?: string[]
  deal?: DiscountDealsType
}

function hotel(name: string, cheapestRates: ReturnType<typeof rate>[], facts: Facts = {}) {
  // Every hotel also gets an amenity with a null name, which must neither match nor throw. Without
  // a deal `dealTypes` is undefined.
  const { has = [], deal, ...ratings } = facts
  return {
    name,
    cheapestRates,
    property: {
      ...ratings,
      amenities: { basic: [{ name: null }, ...has.map((name) => ({ name }))] },
      dealTypes: deal && [{ type_: deal, client: 'VOYARO' as const }],
    },
  }
}

// Frozen: the list belongs to the cache, and its order is the server's recommendation.
const results = Object.freeze([
  hotel('Alba', [rate(20, 200)], { stars: 3.5, reviewScore: 4, has: ['Pool', 'WiFi'] }),
  null,
  hotel('Bare', []),
  hotel('Cove', [rate(21, 202, 'FULLY_REFUNDABLE')], {
    stars: 3,
    reviewScore: 3.9,
    has: ['Pool', 'wifi'],
    deal: 'BENEFIT_DEAL',
  }),
  // The second rate is the cheapest and counts with its deal, though the first one's deal is lower.
  hotel('Dune', [rate(40, 400, 'PARTIALLY_REFUNDABLE', 50), rate(30, 300, 'NONE', 100)], {
    stars: 5,
    reviewScore: 5.5,
    deal: 'PRICE_DEAL',
  }),
  hotel('Elms', [rate(20, 200)], { stars: 3, reviewScore: 5, deal: 'FIXED_PRICE_DEAL' }),
])

// Per night the prices are Alba 100, Cove 101, Dune 50 and Elms 100, so 50 to 100 includes both
// ends and drops only Cove and the hotels without a price. Names of amenities match exactly:
// Cove's "wifi" is not "WiFi". Dune stands before Elms in both rating orders because 5.5 and 5
// give equal ratings, and equals keep their order.
test.each<[Partial<ResultFilters>, string]>([
  [{ priceRange: { min: 50, max: 100 } }, 'Alba Dune Elms'],
  [{ priceRange: { min: 51, max: -1 } }, 'Alba Cove Elms'],
  [{ priceRange: { min: -1, max: 49 } }, ''],
  [{ stars: [3] }, 'Alba Cove Elms'],
  [{ stars: [1, 2, 3, 4, 5] }, 'Alba Cove Dune Elms'],
  [{ ratingRange: { min: 8, max: 10 } }, 'Alba Dune Elms'],
  [{ ratingRange: { min: 0, max: 8 } }, 'Alba Bare Cove'],
  [{ amenities: ['WiFi', 'Pool'] }, 'Alba'],
  [{ priceDealsOnly: true }, 'Dune'],
  [{ benefitDealsOnly: true }, 'Cove'],
  [{ priceDealsOnly: true, benefitDealsOnly: true }, 'Cove Dune'],
  [{ refundableOnly: true }, 'Cove Dune'],
  [{ sorting: 'priceAsc' }, 'Dune Alba Elms Cove - Bare'],
  [{ sorting: 'priceDesc' }, 'Cove Alba Elms Dune - Bare'],
  [{ sorting: 'starsAsc' }, '- Bare Cove Elms Alba Dune'],
  [{ sorting: 'starsDesc' }, 'Dune Alba Cove Elms - Bare'],
  [{ sorting: 'reviewScoreAsc' }, '- Bare Cove Alba Dune Elms'],
  [{ sorting: 'reviewScoreDesc' }, 'Dune Elms Alba Cove - Bare'],
  [{ stars: [3], amenities: ['Pool'], sorting: 'priceDesc' }, 'Cove Alba'],
])('for two nights, %j leaves "%s"', (filters, names) => {
  // The empty entry shows as "-", which tells whether it was dropped or merely moved. No match at
  // all gives an empty string.
  const left = filterProperties(results, { ...unset, ...filters }, 2)
  expect(left.map((result) => result?.name ?? '-').join(' ')).toBe(names)
})

test('without filters the list is not even copied', () => {
  // `toBe` compares identity, so an equal copy would fail.
  expect(filterProperties(results, unset, 2)).toBe(results)
})

// Each star class and amenity counts singly, and a sorting counts as one: two classes, a sorting
// and the refund choice make 4. A range counts once, whichever of its ends is set, and a minimum
// price of 0 is a bound, unlike -1.
test.each<[Partial<ResultFilters>, number]>([
  [{}, 0],
  [{ stars: [4, 5], sorting: 'starsDesc', refundableOnly: true }, 4],
  [{ priceRange: { min: 0, max: -1 }, ratingRange: { min: 0, max: 9 } }, 2],
  [{ amenities: ['Pool', 'Spa'], priceDealsOnly: true, benefitDealsOnly: true }, 4],
])('%j counts as %i filters', (filters, count) => {
  expect(getSelectedFiltersCount({ ...unset, ...filters })).toBe(count)
})

test.each(['priceAsc', 'priceDesc'] as const)(
  '%s puts hotels without a price last in every currency',
  (sorting) => {
    const inRupiah = [hotel('Bare', []), hotel('Alba', [rate(120, 2_094_000)])]
    expect(filterProperties(inRupiah, { ...unset, sorting }, 1).at(-1)?.name).toBe('Bare')
  },
)
