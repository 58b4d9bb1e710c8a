/** What children of some ages pay: a part of the price, or a fixed amount. */
export interface ChildAgeGroup {
  ageFrom: number
  ageTo: number
  type_: 'PERCENT' | 'FIXED'
  value: number
}

type Incomplete<T> = { [Key in keyof T]?: T[Key] | null }

export function mapChildAgeGroup(
  groups: readonly (Incomplete<ChildAgeGroup> | null)[],
): ChildAgeGroup[] {
  return groups
    .filter((group) => group !== null)
    .map(({ ageFrom, ageTo, type_, value }) => ({
      ageFrom: ageFrom ?? 0,
      ageTo: ageTo ?? 0,
      type_: type_ ?? 'PERCENT',
      value: value ?? 0,
    }))
}
