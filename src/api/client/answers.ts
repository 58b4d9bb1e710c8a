import { ApolloLink } from '@apollo/client'
import { Subject, tap } from 'rxjs'

/** All that arrive, also those that say nothing new: the cache tells only of changes. */
export const answers = new Subject<Pick<ApolloLink.Operation, 'variables'> & ApolloLink.Result>()

export const publishAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap((answer) => answers.next({ ...answer, variables: operation.variables })),
  ),
)
