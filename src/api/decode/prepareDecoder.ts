import type { DocumentNode } from 'graphql'
import { planDocument, type ObjectPlan, type ValuePlan } from './planDocument'

type Json = unknown
type JsonObject = Record<string, Json>

/** Stands before every message, so that a report tells at once that an answer was not as agreed. */
const messagePrefix = 'Unexpected answer: '

export class DecodeError extends Error {
  name = 'DecodeError'
}

/**
 * Prepares the check of an operation's answers. The decoder works on the answer in place and hands
 * it back: what the contract requires is there and of its kind, optional fields that were left out
 * are null, whole numbers are whole. The first fault fails the answer as a whole.
 */
export function prepareDecoder(document: DocumentNode): <Data>(data: Data) => Data {
  const plan = planDocument(document)
  return (data) => {
    decodeObject(plan, data)
    return data
  }
}

function decodeObject(plan: ObjectPlan, value: Json) {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    fail(`Expected object of type ${plan.typeName}, got ${asJson(value)}`)
  }
  const object = value as JsonObject
  for (const field of plan.fields) {
    const fieldValue = object[field.key]
    if (fieldValue === undefined) {
      if (field.required) fail(`Field ${field.key} on type ${plan.typeName} is missing`)
      if (!field.skippable) object[field.key] = null
    } else if (fieldValue !== null || field.required) {
      const decoded = decodeValue(field.value, fieldValue)
      if (decoded !== fieldValue) object[field.key] = decoded
    }
  }
}

function decodeValue(plan: ValuePlan, value: Json): Json {
  switch (plan.kind) {
    case 'string':
      if (typeof value !== 'string') fail(`Expected string, got ${asJson(value)}`)
      return value
    case 'float':
      if (typeof value !== 'number') fail(`Expected float, got ${asJson(value)}`)
      return value
    case 'int':
      if (typeof value !== 'number') fail(`Expected int, got ${asJson(value)}`)
      return Math.trunc(value as number)
    case 'boolean':
      if (typeof value !== 'boolean') fail(`Expected boolean, got ${asJson(value)}`)
      return value
    case 'id':
      // An id may arrive as a whole number; the app compares ids as texts.
      if (typeof value === 'number') return String(value)
      if (typeof value !== 'string') fail(`Expected string, got ${asJson(value)}`)
      return value
    case 'enum':
      if (!plan.values.has(value as string)) {
        fail(
          typeof value === 'string'
            ? `Unknown enum variant for ${plan.typeName}: ${value}`
            : `Expected enum value for ${plan.typeName}, got ${asJson(value)}`,
        )
      }
      return value
    case 'object':
      decodeObject(plan, value)
      return value
    case 'union':
      decodeObject(unionMember(plan, value), value)
      return value
    case 'list':
      decodeList(plan.item, plan.itemRequired, value)
      return value
    case 'asItCame':
      return value
  }
}

function decodeList(item: ValuePlan, itemRequired: boolean, value: Json) {
  if (!Array.isArray(value)) fail(`Expected list, got ${asJson(value)}`)
  const list = value as Json[]
  for (let index = 0; index < list.length; index++) {
    const entry = list[index]
    if (entry === null && !itemRequired) continue
    const decoded = decodeValue(item, entry)
    if (decoded !== entry) list[index] = decoded
  }
}

function unionMember(plan: Extract<ValuePlan, { kind: 'union' }>, value: Json): ObjectPlan {
  const typeName = (value as JsonObject | null)?.__typename
  if (typeof typeName !== 'string') fail(`Union ${plan.typeName} has no type name`)
  const member = plan.members[typeName as string]
  if (!member) fail(`Unknown member of union ${plan.typeName}: ${typeName}`)
  return member as ObjectPlan
}

function fail(message: string): never {
  throw new DecodeError(messagePrefix + message)
}

/** A message must stay readable, and an answer may hold more of a person than a report should. */
function asJson(value: Json) {
  const text = JSON.stringify(value) ?? 'nothing'
  return text.length > 100 ? `${text.slice(0, 100)}…` : text
}
