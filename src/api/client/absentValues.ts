import { ApolloLink } from '@apollo/client'

/** The backend takes an absent value as "not given" and null as an error, so none is ever sent. */
export const leaveOutAbsentValues = new ApolloLink((operation, forward) => {
  operation.variables = withoutAbsentFields(operation.variables) as Record<string, unknown>
  return forward(operation)
})

export function withoutAbsentFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutAbsentFields)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, field]) => field !== null && field !== undefined)
      .map(([name, field]) => [name, withoutAbsentFields(field)]),
  )
}
