import { useState } from 'react'
import { type QueryResult } from '#/api/useAppQuery'

/**
 * Keeps to the first answer. A query loads again when the connection comes back, and what the member
 * has entered on top of its answer must outlive that.
 */
export function useFirstAnswer<Data>(result: QueryResult<Data>): QueryResult<Data> {
  const [first, setFirst] = useState<QueryResult<Data>>()
  if (!first && result.state === 'data') setFirst(result)
  return first ?? result
}
