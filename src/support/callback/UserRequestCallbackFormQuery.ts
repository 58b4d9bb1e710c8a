/*
 * Declares the mutation that asks for a callback, whose answer is a bare status, and its hook.
 */
import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UserRequestCallbackFormQuery = graphql(`
  mutation UserRequestCallbackForm($input: UserRequestCallbackForm!) {
    userRequestCallbackForm(input: $input)
  }
`)

export const useUserRequestCallbackFormMutation = () => useAppMutation(UserRequestCallbackFormQuery)
