import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'

const era = makeVar(new WeakMap<DocumentNode, DocumentNode>())

/** After a change of user, language or currency: every query on a screen begins anew. */
export const beginNewEra = () => void era(new WeakMap())

/**
 * The document as a copy that is replaced with each era. For the same document a screen's query would
 * hold on to its last answer while the next one is awaited, and for good if that one fails.
 */
export function useInPresentEra<Document extends DocumentNode>(document: Document): Document {
  return copyOf(document, useReactiveVar(era)) as Document
}

function copyOf(document: DocumentNode, copies: WeakMap<DocumentNode, DocumentNode>) {
  if (!copies.has(document)) copies.set(document, { ...document })
  return copies.get(document)
}
