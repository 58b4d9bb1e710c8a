import { ApolloClient, ApolloLink, CombinedGraphQLErrors, type InMemoryCache } from '@apollo/client'
import { ErrorLink } from '@apollo/client/link/error'
import { timeout } from 'rxjs'
import { checkConnectivity } from '../connectivity'
import { decodeAnswers } from '../decode/decodeAnswers'
import { getErrorCode, type ErrorCode } from '../errorCode'
import { leaveOutAbsentValues } from './absentValues'
import { publishAnswers } from './answers'
import { dropAnswersToFormerSession } from './formerSession'
import { joinEqualQuestions } from './joinEqualQuestions'
import { readRefusalsOverHttp } from './refusalsOverHttp'
import { requestHeaders } from './requestHeaders'

/** What is not answered by then counts as failed, unless its context names another `patience`. */
const patienceWithQueries = 60_000
const patienceWithOrders = 180_000

interface Options {
  cache: InMemoryCache
  /** The way to the backend. */
  transport: ApolloLink
  /** Told of the refusals that concern the app as a whole. */
  onRefusal: (code: Exclude<ErrorCode, 'UNKNOWN'>) => void
}

export function createClient({ cache, transport, onRefusal }: Options) {
  const appWideErrors = new ErrorLink(({ error }) => {
    if (!CombinedGraphQLErrors.is(error)) {
      void checkConnectivity()
      return
    }
    const code = getErrorCode(error.errors)
    if (code !== 'UNKNOWN') onRefusal(code)
  })
  const limitedPatience = new ApolloLink((operation, forward) => {
    const usual = operation.operationType === 'query' ? patienceWithQueries : patienceWithOrders
    const limit: number = operation.getContext().patience ?? usual
    return forward(operation).pipe(timeout(limit))
  })
  return new ApolloClient({
    cache,
    link: ApolloLink.from([
      publishAnswers,
      appWideErrors,
      leaveOutAbsentValues,
      dropAnswersToFormerSession,
      requestHeaders,
      joinEqualQuestions(),
      limitedPatience,
      decodeAnswers,
      readRefusalsOverHttp,
      transport,
    ]),
    queryDeduplication: false,
    devtools: { enabled: false },
  })
}
