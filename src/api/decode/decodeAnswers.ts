import { ApolloLink } from '@apollo/client'
import type { DocumentNode } from 'graphql'
import { map } from 'rxjs'
import { prepareDecoder } from './prepareDecoder'

export class NoDataError extends Error {
  name = 'NoDataError'
  message = 'No data'
}

/** For the report of a query that is told apart from others there. */
export function failureText(error: Error) {
  return error instanceof NoDataError ? 'Empty response' : error.message
}

const decoders = new WeakMap<DocumentNode, ReturnType<typeof prepareDecoder>>()

/**
 * Checks every answer before it reaches the cache. An answer with errors is left to who handles them;
 * that to an order keeps its data if they are complete, since it then was carried out.
 */
export const decodeAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      if (answer.errors?.length) {
        const isOrder = operation.operationType === 'mutation'
        return isOrder && !fits(operation.query, answer) ? { errors: answer.errors } : answer
      }
      const data = 'data' in answer ? answer.data : undefined
      const isEmpty = Object.keys(data ?? {}).length === 0
      if (isEmpty && operation.operationType === 'query') throw new NoDataError()
      if (data) decoderOf(operation.query)(data)
      return answer
    }),
  ),
)

function fits(document: DocumentNode, { data }: ApolloLink.Result) {
  try {
    return !!data && !!decoderOf(document)(data)
  } catch {
    return false
  }
}

function decoderOf(document: DocumentNode) {
  let decoder = decoders.get(document)
  if (!decoder) {
    decoder = prepareDecoder(document)
    decoders.set(document, decoder)
  }
  return decoder
}
