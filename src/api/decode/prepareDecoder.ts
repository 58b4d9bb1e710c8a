import type { DocumentNode } from 'graphql'
import { planDocument, type FieldPlan, type ObjectPlan, type ValuePlan } from './planDocument'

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

const { isArray } = Array

/**
 * A long answer has half a million fields, and a phone's engine pays for every call and every
 * iterator. So a field that is plainly as agreed gets neither.
 */
function decodeObject(plan: ObjectPlan, object: Json) {
  if (typeof object !== 'object' || object === null || isArray(object)) failAsObject(plan, object)
  for (let field = plan.firstField; field; field = field.next) {
    const value = (object as JsonObject)[field.key]
    if (typeof value === 'string') {
      if (field.takesAnyText || field.variants?.has(value)) continue
    } else if (typeof value === 'number') {
      if (field.takesAnyNumber || (field.value.kind === 'int' && value % 1 === 0)) continue
    } else if (value === null) {
      if (!field.required) continue
    } else if (typeof value === 'object' && field.object) {
      decodeObject(field.object, value)
      continue
    }
    decodeField(plan, field, object as JsonObject)
  }
}

function decodeField({ typeName }: ObjectPlan, field: FieldPlan, object: JsonObject) {
  const value = object[field.key]
  if (value === undefined) {
    if (field.required) fail(`Field ${field.key} on type ${typeName} is missing`)
    if (!field.skippable) object[field.key] = null
    return
  }
  try {
    const decoded = decodeValue(field.value, value)
    if (decoded !== value) object[field.key] = decoded
  } catch (error) {
    // Tells developers where to look, as most messages name no field.
    if (error instanceof DecodeError) error.cause ??= `${typeName}.${field.key}`
    throw error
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

function decodeList(item: ValuePlan, itemRequired: boolean, list: Json) {
  if (!isArray(list)) fail(`Expected list, got ${asJson(list)}`)
  const holdsObjects = item.kind === 'object'
  for (let index = 0, count = list.length; index < count; index++) {
    const entry: Json = list[index]
    if (entry === null && !itemRequired) continue
    if (holdsObjects) decodeObject(item, entry)
    else list[index] = decodeValue(item, entry)
  }
}

function unionMember(plan: Extract<ValuePlan, { kind: 'union' }>, value: Json): ObjectPlan {
  const typeName = (value as JsonObject | null)?.__typename
  if (typeof typeName !== 'string') fail(`Union ${plan.typeName} has no type name`)
  const member = plan.members[typeName as string]
  if (!member) fail(`Unknown member of union ${plan.typeName}: ${typeName}`)
  return member as ObjectPlan
}

function failAsObject({ typeName }: ObjectPlan, value: Json): never {
  fail(`Expected object of type ${typeName}, got ${asJson(value)}`)
}

function fail(message: string): never {
  throw new DecodeError(messagePrefix + message)
}

/** A message must stay readable, and an answer may hold more of a person than a report should. */
function asJson(value: Json) {
  const text = JSON.stringify(value) ?? 'nothing'
  return text.length > 100 ? `${text.slice(0, 100)}…` : text
}
