import { ApolloLink } from '@apollo/client'
import { print } from '@apollo/client/utilities'
import { finalize, type Observable, shareReplay, tap } from 'rxjs'

/**
 * Lets equal questions that are under way share one request. The client's own joining does not look at
 * who asks, in which language and in which currency. A question with `askAnew` in its context always
 * gets a request of its own, as does the first one after an order.
 */
export function joinEqualQuestions() {
  const underWay = new Map<string, Observable<ApolloLink.Result>>()

  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query') {
      return forward(operation).pipe(tap(() => underWay.clear()))
    }
    const { asker, askAnew } = operation.getContext()
    if (askAnew) return forward(operation)

    const question = JSON.stringify([asker, operation.variables]) + print(operation.query)
    const running = underWay.get(question)
    if (running) return running

    const end = () => {
      if (underWay.get(question) === request) underWay.delete(question)
    }
    const request: Observable<ApolloLink.Result> = forward(operation).pipe(
      tap({ next: end, error: end }),
      finalize(end),
      shareReplay({ refCount: true }),
    )
    underWay.set(question, request)
    return request
  })
}
