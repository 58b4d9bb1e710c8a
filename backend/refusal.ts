import { GraphQLError } from 'graphql'

/** Why the backend does not answer, as the code that clients look at. */
type RefusalCode = 'NOT_AUTHORIZED' | 'NATIVE_APP_NEEDS_UPGRADE' | 'BAD_USER_INPUT'

export function refusal(code: RefusalCode, message: string): GraphQLError {
  return new GraphQLError(message, { extensions: { code } })
}
