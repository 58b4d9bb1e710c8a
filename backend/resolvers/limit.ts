import { refusal } from '../refusal'

export interface Limit {
  limit?: number | null
}

/** The first items of a list; without a limit all of them. */
export function limited<Item>(items: readonly Item[], { limit }: Limit): Item[] {
  if (limit != null && limit < 0) throw refusal('BAD_USER_INPUT', 'The limit must not be negative.')
  return items.slice(0, limit ?? undefined)
}
