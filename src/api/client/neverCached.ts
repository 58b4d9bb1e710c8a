import { type DefinitionNode, type DocumentNode } from 'graphql'

const operations = new WeakSet<DefinitionNode>()

/**
 * For a query that always runs with "no-cache" and has no union. The cache then does not make it ask
 * for the name of each object's type, which is a quarter of a long answer.
 */
export function neverCached({ definitions }: DocumentNode) {
  for (const definition of definitions) {
    if (definition.kind === 'OperationDefinition') operations.add(definition)
  }
}

export function isNeverCached({ definitions }: DocumentNode) {
  return definitions.some((definition) => operations.has(definition))
}
