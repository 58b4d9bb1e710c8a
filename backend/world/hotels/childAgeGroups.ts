import { type Hotel } from './hotels'

/** PERCENT is taken off an adult's price; FIXED is in euros for one child and one night. */
interface ChildAgeGroup {
  ageFrom: number
  ageTo: number
  type_: 'PERCENT' | 'FIXED'
  value: number
}

export function childAgeGroupsOf({ stars }: Hotel): ChildAgeGroup[] {
  return [
    { ageFrom: 0, ageTo: 2, type_: 'FIXED', value: 0 },
    { ageFrom: 3, ageTo: 11, type_: 'FIXED', value: Math.floor(stars) * 5 },
    { ageFrom: 12, ageTo: 17, type_: 'PERCENT', value: 30 },
  ]
}
