import { useApolloClient } from '@apollo/client/react'
import { ask } from '#/api/ask'
import { graphql } from '#/api/graphql'

const ValidateUserEmailQuery = graphql(`
  query ValidateUserEmailQuery($email: String!) {
    validateUserEmail(email: $email) {
      emailExists
    }
  }
`)

/** Gives the function that asks whether an address has an account. */
export function useValidateUserEmailQuery() {
  const client = useApolloClient()
  return async (email: string) => {
    const data = await ask(client, ValidateUserEmailQuery, { email })
    if (!data) throw new Error('Empty response')
    return data.validateUserEmail
  }
}
