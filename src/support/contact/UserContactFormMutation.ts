/*
 * Binds the mutation that submits a support message to a hook; of the reply, it requests the
 * status alone.
 */
import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UserContactFormMutation = graphql(`
  mutation UserContactForm($input: UserContactFormInput!) {
    userContactForm(input: $input) {
      status
    }
  }
`)

export const useUserContactFormMutation = () => useAppMutation(UserContactFormMutation)
