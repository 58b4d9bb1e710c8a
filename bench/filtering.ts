import { createRandom } from '../backend/world/random'
import {
  filterProperties,
  type PricedProperty,
  type ResultFilters,
} from '#/results/filterProperties'
import { compare, time } from './compare'

const random = createRandom('filtering')
const amenityNames = ['WiFi', 'Parking', 'Pool', 'Spa', 'Gym', 'Bar', 'Lift', 'Garden']
const results = Array.from({ length: 5000 }, inventResult)

/** Every filter is set and every result passes them all: no search makes more work. */
const everything: ResultFilters = {
  priceRange: { min: 1, max: 5000 },
  stars: [1, 2, 3, 4, 5],
  ratingRange: { min: 1, max: 10 },
  amenities: ['WiFi', 'Pool', 'Garden'],
  sorting: 'priceAsc',
  priceDealsOnly: true,
  benefitDealsOnly: true,
  refundableOnly: true,
}
if (filterProperties(results, everything, 3).length < results.length) {
  throw new Error('Some results were filtered out, so sorting them would be too easy.')
}

/** Without a JIT, as on a phone, it has to fit into a frame. */
const hasJit = !process.execArgv.includes('--jitless')
const limit = hasJit ? 8 : 16

const numbers = results.map(() => random.fraction())

void compare({
  title: `Filtering and sorting ${results.length} results, which should take less than ${limit} ms`,
  baseline: ['sorting as many numbers', () => time(() => [...numbers].sort((a, b) => a - b))],
  app: ['all filters, sorted by price', () => time(() => filterProperties(results, everything, 3))],
  runs: 31,
  // The engine's own sorting is as fast without a JIT, and no yardstick there.
  target: hasJit ? 5 : undefined,
})

function inventResult(): PricedProperty {
  return {
    cheapestRates: (['NONE', 'FULLY_REFUNDABLE'] as const).map((refundType) => {
      const value = 90 + random.fraction() * 2000
      return {
        refundType,
        pricePerStay: { value },
        pricePerStayExchanged: { exchangedValue: value },
        dealPricePerStayExchanged: random.chance(0.3) ? { exchangedValue: value * 0.8 } : null,
      }
    }),
    property: {
      stars: random.whole(2, 10) / 2,
      reviewScore: random.whole(20, 50) / 10,
      amenities: { basic: random.shuffle(amenityNames).map((name) => ({ name })) },
      dealTypes: [{ type_: random.pick(['PRICE_DEAL', 'BENEFIT_DEAL']), client: 'VOYARO' }],
    },
  }
}
