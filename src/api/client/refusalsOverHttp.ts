import { ApolloLink, ServerError } from '@apollo/client'
import { catchError, of } from 'rxjs'

/** A refusal may come with a status such as 400 or 401. Its errors count like any others. */
export const readRefusalsOverHttp = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((failure: unknown) => {
      const errors = ServerError.is(failure) ? errorsIn(failure.bodyText) : undefined
      if (!errors) throw failure
      return of({ errors })
    }),
  ),
)

function errorsIn(body: string) {
  try {
    const { errors } = JSON.parse(body)
    return Array.isArray(errors) && errors.length > 0 ? errors : undefined
  } catch {
    return undefined
  }
}
