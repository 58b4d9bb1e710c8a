import { ApolloLink } from '@apollo/client'
import type { DocumentNode } from 'graphql'
import { map } from 'rxjs'
import { prepareDecoder } from './prepareDecoder'

const decoders = new WeakMap<DocumentNode, ReturnType<typeof prepareDecoder>>()

/** Checks every answer before it reaches the cache. An answer with errors is left to who handles them. */
export const decodeAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      if (answer.errors?.length) return answer
      if ('data' in answer && answer.data) decoderOf(operation.query)(answer.data)
      else if (operation.operationType === 'query') throw new Error('No data')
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
