/** By UTF-16 code units: the same order on every device and in every language. */
export function sortByText<Item>(items: readonly Item[], textOf: (item: Item) => string) {
  return [...items].sort((one, other) => {
    const [first, second] = [textOf(one), textOf(other)]
    return first < second ? -1 : first > second ? 1 : 0
  })
}
