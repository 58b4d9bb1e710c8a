import { useApolloClient } from '@apollo/client/react'
import { graphql, type VariablesOf } from '#/api/graphql'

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

/** Gives the function that asks for a token. Neither password nor token may reach the cache. */
export function useLoginQuery() {
  const client = useApolloClient()
  return async (variables: VariablesOf<typeof LoginQuery>) => {
    const { data } = await client.query({ query: LoginQuery, variables, fetchPolicy: 'no-cache' })
    return data?.user.login
  }
}
