import { ApolloLink, Observable } from '@apollo/client'

type Answer = { data?: unknown; errors?: { message: string; extensions?: object }[] } | Error

/** A way to the backend whose answers a test decides; `requests` holds what was sent. */
export function createFakeTransport(
  answer: (request: ApolloLink.Operation) => Answer | Promise<Answer>,
) {
  const requests: ApolloLink.Operation[] = []
  const transport = new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        requests.push(operation)
        Promise.resolve(answer(operation)).then((result) => {
          if (result instanceof Error) return observer.error(result)
          observer.next(result as ApolloLink.Result)
          observer.complete()
        })
      }),
  )
  return { transport, requests }
}
