import { getScaledReviewScore } from '#/display/property/reviewScore'
import { type ReviewsFilters } from './reviewsFilters'

export interface Review {
  /** From 0 to 5. */
  score: number
  author: string
  /** Date and time, in a form that sorts as a text. */
  created: string
  text: string
}

/** Without a chosen order the newest come first. Equal ones keep their order. */
export function filterReviews(
  reviews: readonly Review[],
  { minRating, maxRating, sorting }: ReviewsFilters,
): Review[] {
  return reviews
    .filter(({ score }) => {
      const rating = getScaledReviewScore(score)
      return rating >= minRating && rating <= maxRating
    })
    .sort(orders[sorting || 'nf'])
}

const byScore = (one: Review, other: Review) => one.score - other.score
const byAge = (one: Review, other: Review) =>
  Number(one.created > other.created) - Number(one.created < other.created)

const orders = {
  lv: byScore,
  hv: (one, other) => byScore(other, one),
  of: byAge,
  nf: (one, other) => byAge(other, one),
} satisfies Record<string, typeof byScore>
