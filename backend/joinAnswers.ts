import { refusal } from './refusal'
import { type Request, type UserRequest } from './request'

/** What one feature answers: fields at the root, by their names, and these two groups. */
export interface Answers {
  /** The fields under `user`, which need no session. */
  user?: Fields<Request>
  /** The fields under `user.auth`. They are reached only with a session. */
  auth?: Fields<UserRequest>
  [field: string]: unknown
}

type Fields<Asker> = Record<string, (input: never, request: Asker) => unknown>

export function joinAnswers(features: Answers[]) {
  const auth = join(features.map(({ auth }) => auth))
  return {
    ...join(features.map(({ user: _user, auth: _auth, ...root }) => root)),
    user: {
      ...join(features.map(({ user }) => user)),
      auth(_: unknown, { user }: Request) {
        if (!user) throw refusal('NOT_AUTHORIZED', 'This needs a valid session.')
        return auth
      },
    },
  }
}

function join(groups: (object | undefined)[]) {
  const fields: Record<string, unknown> = {}
  for (const [name, field] of groups.flatMap((group) => Object.entries(group ?? {}))) {
    if (name in fields) throw new Error(`Two features answer the field ${name}.`)
    fields[name] = field
  }
  return fields
}
