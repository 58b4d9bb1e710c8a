import { isSameAmount } from '#/display/price/isSameAmount'

/** What somebody agrees to. Numbers are amounts. */
type Terms = (number | string | boolean | null | undefined)[]

/** Whether nobody could tell them apart. */
export const areSameTerms = (one: Terms, other: Terms) =>
  one.every((term, index) => {
    const counterpart = other[index]
    return typeof term === 'number' && typeof counterpart === 'number'
      ? isSameAmount(term, counterpart)
      : term === counterpart
  })
