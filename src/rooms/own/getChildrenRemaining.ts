/**
 * The ages of the children that are still without a room, the last of the search first. Each placed
 * child accounts for one age of the search: of two nine-year-olds, one can remain.
 */
export function getChildrenRemaining(
  searchedAges: readonly number[],
  placedAges: readonly number[],
) {
  const unmatchedAges = [...placedAges]
  return searchedAges
    .filter((age) => {
      const match = unmatchedAges.indexOf(age)
      if (match >= 0) unmatchedAges.splice(match, 1)
      return match < 0
    })
    .reverse()
}
