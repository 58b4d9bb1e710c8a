import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const ResetPasswordMutation = graphql(`
  mutation ResetPasswordMutation($email: String!) {
    user {
      resetPasswordRequest(input: { email: $email })
    }
  }
`)

export const useResetPasswordMutation = () => useAppMutation(ResetPasswordMutation)
