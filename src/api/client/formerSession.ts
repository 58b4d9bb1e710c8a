import { ApolloLink } from '@apollo/client'
import { concatMap, from, type Observable, of } from 'rxjs'
import { getErrorCode } from '../errorCode'
import { type Asker, readAsker } from './requestHeaders'

class FormerSessionError extends Error {
  name = 'FormerSessionError'
  message = 'The session for which this was asked has ended'
}

/**
 * Drops an answer that arrives after its session has ended: what belongs to the former user must
 * not reach the cache of the next one, and a refusal of the former token says nothing of the new.
 * A question is asked anew when somebody has logged in meanwhile, or language or currency changed.
 */
export const dropAnswersToFormerSession = new ApolloLink((operation, forward) => {
  const ask = (): Observable<ApolloLink.Result> =>
    forward(operation).pipe(
      concatMap((answer) => from(readAsker()).pipe(concatMap((now) => judge(answer, now)))),
    )

  function judge(answer: ApolloLink.Result, now: Asker) {
    const asker: Asker = operation.getContext().asker ?? now
    const isSameUser = asker.token === now.token
    if (isSameUser && asker.locale === now.locale && asker.currency === now.currency) {
      return of(answer)
    }
    if (asker.token && !isSameUser) throw new FormerSessionError()
    if (operation.operationType === 'query') return ask()
    // An order is never repeated.
    const isRefused = getErrorCode(answer.errors ?? []) === 'NOT_AUTHORIZED'
    if (isRefused && !isSameUser) throw new FormerSessionError()
    return of(answer)
  }

  return ask()
})
