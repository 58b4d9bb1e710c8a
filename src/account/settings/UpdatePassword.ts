/*
 * Sends the current and the new password and returns the status of the change, which the password
 * screen turns into a message.
 */
import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UpdatePassword = graphql(`
  mutation UpdatePassword($currentPassword: String!, $newPassword: String!) {
    user {
      auth {
        changePassword(currentPassword: $currentPassword, newPassword: $newPassword)
      }
    }
  }
`)

export const useUpdatePassword = () => useAppMutation(UpdatePassword)
