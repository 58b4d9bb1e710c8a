import { ApolloLink } from '@apollo/client'
import { concatMap } from 'rxjs'
import { getToken } from '#/session/storageItems'

class FormerSessionError extends Error {
  name = 'FormerSessionError'
  message = 'The session for which this was asked has ended'
}

/**
 * Drops an answer that arrives after its session has ended: what belongs to the former user must
 * not reach the cache of the next one, and a refusal of the former token says nothing of the new.
 */
export const dropAnswersToFormerSession = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    concatMap(async (answer) => {
      const { token } = operation.getContext()
      if (token && token !== (await getToken())) throw new FormerSessionError()
      return answer
    }),
  ),
)
