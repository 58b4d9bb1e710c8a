import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'

const era = makeVar(new Map<DocumentNode, DocumentNode>())

/** After a change of user, language or currency: every query on a screen begins anew. */
export const beginNewEra = () => void era(new Map())

/** The answers to this question no longer hold: every query on a screen that asks it begins anew. */
export function outdate(document: DocumentNode) {
  const copies = new Map(era())
  copies.delete(document)
  era(copies)
}

/**
 * The document as a copy that is replaced with each era. For the same document a screen's query would
 * hold on to its last answer while the next one is awaited, and for good if that one fails.
 */
export function useInPresentEra<Document extends DocumentNode>(document: Document): Document {
  return copyOf(document, useReactiveVar(era)) as Document
}

function copyOf(document: DocumentNode, copies: Map<DocumentNode, DocumentNode>) {
  if (!copies.has(document)) copies.set(document, { ...document })
  return copies.get(document)
}
