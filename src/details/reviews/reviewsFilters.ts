import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'

export const minPossibleRating = 0
export const maxPossibleRating = 10

export interface ReviewsFilters {
  minRating: number
  maxRating: number
  /** Lowest or highest score, oldest or newest first; the empty text until one is chosen. */
  sorting: '' | 'lv' | 'hv' | 'of' | 'nf'
}

export const initialReviewsFilters: ReviewsFilters = {
  minRating: minPossibleRating,
  maxRating: maxPossibleRating,
  sorting: '',
}

/** It outlives the screens of the reviews. */
export const reviewsFilters = makeVar(initialReviewsFilters)

export const useReviewsFilters = () => useReactiveVar(reviewsFilters)

/** Changes a part of the newest record, and gives the whole. */
export function changeReviewsFilters(part: Partial<ReviewsFilters>) {
  return reviewsFilters({ ...reviewsFilters(), ...part })
}

export function areInitialFilters({ minRating, maxRating, sorting }: ReviewsFilters) {
  return minRating === minPossibleRating && maxRating === maxPossibleRating && sorting === ''
}
