export const reviewScoreMin = 0
export const reviewScoreMax = 10

/** The server rates from 0 to 5, the app shows 0 to 10. */
export function getScaledReviewScore(reviewScore: number): number {
  return Math.min(reviewScore * 2, reviewScoreMax)
}

/** With a point in every language: 8.6, 9.0, but 10. */
export function formatReviewScore(reviewScore: number): string {
  const scaled = getScaledReviewScore(reviewScore)
  return scaled === reviewScoreMax ? String(reviewScoreMax) : scaled.toFixed(1)
}
