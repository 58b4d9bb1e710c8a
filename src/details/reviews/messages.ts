/*
 * Pairs the ids of the texts on the review card, the list and the filters screen with fallback
 * texts. The names in braces are filled in by those components and must match what they pass, such
 * as `author` and `date` in `ratedByAt`.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * An id can bring a text other than the default: the tests find "Show verified reviews (0)" where
 * the default is German. `minValue` and `maxValue` receive elements instead of plain texts, which
 * lets the numbers stand out in semi-bold. The five score texts run from worst to best, and
 * `ReviewBlock` picks them by that position.
 */
export const messages = {
  allReviews: { id: 'app.ReviewsScreen.allReviews', defaultMessage: 'All reviews' },
  filteredReviews: { id: 'app.ReviewsScreen.filteredReviews', defaultMessage: 'Filtered reviews' },
  filter: { id: 'app.ReviewsScreen.filter', defaultMessage: 'Filter' },
  chooseRoom: { id: 'DetailPagePropertyReviews.chooseRoom', defaultMessage: 'Zimmer auswahlen' },
  ratedByAt: {
    id: 'DetailPagePropertyReviews.ratedByAt',
    defaultMessage: 'Reviewed by {author} on: {date}',
  },
  score1: { id: 'DetailPagePropertyReviews.score1', defaultMessage: 'Very poor' },
  score2: { id: 'DetailPagePropertyReviews.score2', defaultMessage: 'Poor' },
  score3: { id: 'DetailPagePropertyReviews.score3', defaultMessage: 'Fair' },
  score4: { id: 'DetailPagePropertyReviews.score4', defaultMessage: 'Good' },
  score5: { id: 'DetailPagePropertyReviews.score5', defaultMessage: 'Excellent' },
  limitValuations: {
    id: 'DetailPagePropertyReviews.limitValuations',
    defaultMessage: 'Bewertungen einschranken',
  },
  guestReviewsReviewed: {
    id: 'DetailPagePropertyReviews.guestReviewsReviewed',
    defaultMessage: '{counter} geprufte Gastebewertungen',
  },
  guestRating: { id: 'DetailPagePropertyReviews.guestRating', defaultMessage: 'Gastebewertung' },
  minToMax: {
    id: 'DetailPagePropertyReviews.minToMax',
    defaultMessage: '{minValue} bis {maxValue}',
  },
  lowestValuations: {
    id: 'DetailPagePropertyReviews.lowestValuations',
    defaultMessage: 'Niedrigste bewertungen',
  },
  highestValuations: {
    id: 'DetailPagePropertyReviews.highestValuations',
    defaultMessage: 'Hochste bewertungen',
  },
  oldestFirst: { id: 'DetailPagePropertyReviews.oldestFirst', defaultMessage: 'Alteste zuerst' },
  newestFirst: { id: 'DetailPagePropertyReviews.newestFirst', defaultMessage: 'Neueste zuerst' },
  sort: { id: 'DetailPagePropertyReviews.sort', defaultMessage: 'Sortieren' },
  clear: { id: 'app.ReviewsFiltersScreen.clear', defaultMessage: 'Clear' },
} satisfies Record<string, MessageDescriptor>
