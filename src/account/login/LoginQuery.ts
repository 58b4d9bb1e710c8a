import { useApolloClient } from '@apollo/client/react'
import { graphql, type VariablesOf } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'

const LoginQuery = graphql(`
  query LoginQuery($email: String!, $password: String!) {
    user {
      login(input: { email: $email, password: $password }) {
        status
        token
      }
    }
  }
`)

/**
 * Gives the function that asks for a token. Neither password nor token may reach the cache, and a login
 * that hangs does not hold up the next.
 */
export function useLoginQuery() {
  const client = useApolloClient()
  return async (variables: VariablesOf<typeof LoginQuery>) => {
    const { data } = await client.query({ query: LoginQuery, variables, ...askingAnew })
    return data?.user.login
  }
}

/**
 * Tells what became of a registration or a new password whose answer was lost: does the login work with
 * what was typed? Gives its token then.
 */
export function useLoginLookUp() {
  const askForToken = useLoginQuery()
  return async (typed: VariablesOf<typeof LoginQuery>) => {
    const answer = await askForToken(typed)
    if (!answer) throw new Error('Empty data')
    return answer.token ?? undefined
  }
}
