import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import {
  buildSchema,
  type DocumentNode,
  execute,
  type ExecutionResult,
  GraphQLError,
  type GraphQLSchema,
  parse,
  validate,
} from 'graphql'
import { isAnswered } from './appVersions'
import { refusal } from './refusal'
import { type Headers, readerOf, readRequest } from './request'
import { appAnswers } from './resolvers/app'
import { userAnswers } from './resolvers/user'
import { dayOf } from './world/days'
import { createWorld, type World } from './world/world'

export interface BackendOptions {
  /** The dates of all bookings count from this day. */
  today?: Date
  /** Where the pictures are served, without a slash at the end. */
  pictureAddress?: string
}

export interface Operation {
  /** The operation, as text or parsed. */
  query?: string
  document?: DocumentNode
  variables?: Record<string, unknown> | null
  operationName?: string | null
  headers?: Headers
}

export interface Backend extends Pick<World, 'endSession' | 'reopenSession'> {
  execute(operation: Operation): Promise<ExecutionResult>
}

/** A backend with a world of its own: nothing that happens in it is seen in another one. */
export function createBackend({ today, pictureAddress }: BackendOptions = {}): Backend {
  const world = createWorld(dayOf(today ?? new Date()))

  return {
    endSession: world.endSession,
    reopenSession: world.reopenSession,

    async execute({ query = '', document, variables, operationName, headers = {} }) {
      if (!isAnswered(readerOf(headers)('x-native-app-version'))) {
        return { errors: [refusal('NATIVE_APP_NEEDS_UPGRADE', 'This app is too old.')] }
      }
      try {
        const schema = readSchema()
        const parsed = document ?? parse(query)
        const errors = validate(schema, parsed)
        if (errors.length) return { errors }
        return await execute({
          schema,
          document: parsed,
          rootValue: { ...appAnswers, ...userAnswers },
          contextValue: readRequest(headers, world, pictureAddress),
          variableValues: variables,
          operationName,
        })
      } catch (error) {
        if (error instanceof GraphQLError) return { errors: [error] }
        throw error
      }
    },
  }
}

let schema: GraphQLSchema | undefined

function readSchema() {
  schema ??= buildSchema(readFileSync(join(__dirname, '../schema.graphql'), 'utf8'))
  return schema
}
