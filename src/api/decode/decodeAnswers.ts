import { ApolloLink } from '@apollo/client'
import type { DocumentNode } from 'graphql'
import { map } from 'rxjs'
import { prepareDecoder } from './prepareDecoder'

export class NoDataError extends Error {
  name = 'NoDataError'
  message = 'No data'
}

const decoders = new WeakMap<DocumentNode, ReturnType<typeof prepareDecoder>>()

/** Checks every answer before it reaches the cache. An answer with errors is left to who handles them. */
export const decodeAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      if (answer.errors?.length) return answer
      const data = 'data' in answer ? answer.data : undefined
      const isEmpty = Object.keys(data ?? {}).length === 0
      if (isEmpty && operation.operationType === 'query') throw new NoDataError()
      if (data) decoderOf(operation.query)(data)
      return answer
    }),
  ),
)

function decoderOf(document: DocumentNode) {
  let decoder = decoders.get(document)
  if (!decoder) {
    decoder = prepareDecoder(document)
    decoders.set(document, decoder)
  }
  return decoder
}
