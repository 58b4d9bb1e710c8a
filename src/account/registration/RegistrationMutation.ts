import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const RegistrationMutation = graphql(`
  mutation RegistrationMutation($email: String!, $password: String!) {
    user {
      registerUser(input: { email: $email, password: $password }) {
        status
        token
      }
    }
  }
`)

export const useRegistrationMutation = () =>
  useAppMutation(RegistrationMutation, { patience: 60_000 })
