/*
 * Checks filtering and sorting on their own, then each of the two screens, rendered with the real
 * shared filters.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { filterReviews } from './filterReviews'
import { initialReviewsFilters, reviewsFilters } from './reviewsFilters'
import ReviewsFiltersScreen from './ReviewsFiltersScreen'
import ReviewsScreen from './ReviewsScreen'

/**
 * Ada and Cy tie at 3.5, which shows that equal scores keep their order. Bo's 5.5 still counts as
 * a rating of 10, and Di's 3.6 falls just outside 7.
 */
const reviews = [
  { author: 'Ada', score: 3.5, created: '2021-03-05T10:00', text: 'Quiet.' },
  { author: 'Bo', score: 5.5, created: '2020-01-01T10:00', text: 'Perfect.' },
  { author: 'Cy', score: 3.5, created: '2023-01-01T10:00', text: 'Fine.' },
  { author: 'Di', score: 3.6, created: '2022-01-01T10:00', text: 'Clean.' },
]

// The filters live in the module, so one test's choice would reach the next. `void` drops the
// record that the call returns.
beforeEach(() => void reviewsFilters(initialReviewsFilters))

test.each([
  [{}, 'Cy Di Ada Bo'],
  [{ sorting: 'of' }, 'Bo Ada Di Cy'],
  [{ sorting: 'lv' }, 'Ada Cy Di Bo'],
  [{ sorting: 'hv' }, 'Bo Di Ada Cy'],
  [{ minRating: 7, maxRating: 7 }, 'Cy Ada'],
  [{ minRating: 10 }, 'Bo'],
] as const)('%j leaves %s', (filters, authors) => {
  const passing = filterReviews(reviews, { ...initialReviewsFilters, ...filters })
  expect(passing.map(({ author }) => author).join(' ')).toBe(authors)
})

test('the list is what its title says, also with the filters of an earlier visit', async () => {
  // Only Ada and Cy rate 7; oldest first puts Ada of 2021 ahead of Cy of 2023.
  reviewsFilters({ minRating: 7, maxRating: 7, sorting: 'of' })
  const app = await renderScreen('Reviews', ReviewsScreen, { params: { reviews } })
  await screen.findByText('Filtered reviews')
  const lines = screen.getAllByText(/^Reviewed by/)
  expect(lines).toHaveLength(2)
  expect(lines[0]).toHaveTextContent('Reviewed by Ada on: 05. Mar. 2021')

  await userEvent.press(screen.getByText('Filter'))
  expect(app.getRoute()).toMatchObject({ name: 'ReviewsFilters', params: { reviews } })
})

test('every change reaches the list at once, and Clear brings all reviews back', async () => {
  reviewsFilters({ minRating: 0, maxRating: 2, sorting: '' })
  let shown: typeof reviews = []
  await renderScreen('ReviewsFilters', ReviewsFiltersScreen, {
    params: {
      reviews,
      filteredReviews: [],
      // Plays the part of the list's state: it applies the function it gets to the former list.
      setFilteredReviews: (change) => (shown = change(shown)),
    },
  })
  // The zero comes from the empty list in the route; nothing has been filtered yet.
  expect(await screen.findByRole('button', { name: 'Show verified reviews (0)' })).toBeDisabled()

  await userEvent.press(screen.getByText('Clear'))
  expect(screen.getByRole('button', { name: 'Clear' })).toBeDisabled()
  await userEvent.press(screen.getByRole('radio', { name: 'Oldest first' }))
  expect(screen.getByRole('button', { name: 'Show verified reviews (4)' })).toBeEnabled()
  expect(shown[0]?.author).toBe('Bo')
})
