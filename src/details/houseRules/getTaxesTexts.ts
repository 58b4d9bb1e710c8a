type Fees = { items: readonly { feeText: string | null }[] } | null

type Rate = Partial<Record<`fee${1 | 2 | 3 | 4 | 5 | 6}`, Fees>>

/** In HTML. The fees of the first rate, for the fewest persons, stand for those of the house. */
export function getTaxesTexts(rooms: readonly { rates: readonly Rate[] }[] = []): string[] {
  const { fee1, fee2, fee3, fee4, fee5, fee6 } = rooms[0]?.rates[0] ?? {}
  const fees = fee1 ?? fee2 ?? fee3 ?? fee4 ?? fee5 ?? fee6
  return fees?.items.flatMap(({ feeText }) => feeText || []) ?? []
}
