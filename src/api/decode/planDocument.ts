import {
  type DocumentNode,
  type FragmentDefinitionNode,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql'
import wireTypes from '../schema/wireTypes.json'

export interface ObjectPlan {
  typeName: string
  firstField: FieldPlan | undefined
}

export interface FieldPlan {
  /** The name under which the answer holds the field: its alias if it has one. */
  key: string
  required: boolean
  /** A field under a condition may be left out whatever its type says. */
  skippable: boolean
  value: ValuePlan
  /** These four repeat what `value` says, for the decoder's quick way. */
  takesAnyText: boolean
  takesAnyNumber: boolean
  variants: Set<string> | undefined
  object: ObjectPlan | undefined
  next: FieldPlan | undefined
}

export type ValuePlan =
  | { kind: 'string' | 'int' | 'float' | 'boolean' | 'asItCame' }
  | { kind: 'enum'; typeName: string; values: Set<string> }
  | ({ kind: 'object' } & ObjectPlan)
  | { kind: 'union'; typeName: string; members: Record<string, ObjectPlan> }
  | { kind: 'list'; item: ValuePlan; itemRequired: boolean }

const objects: Record<string, Record<string, string>> = wireTypes.objects
const enums: Record<string, string[]> = wireTypes.enums
const unions: Record<string, string[]> = wireTypes.unions
const scalars: Record<string, ValuePlan> = {
  String: { kind: 'string' },
  Int: { kind: 'int' },
  Float: { kind: 'float' },
  Boolean: { kind: 'boolean' },
}
const rootTypes = { query: 'Query', mutation: 'Mutation', subscription: 'Subscription' }

/** Works out once what the answers to a document must look like. */
export function planDocument(document: DocumentNode): ObjectPlan {
  const fragments = new Map<string, FragmentDefinitionNode>()
  let operation: OperationDefinitionNode | undefined
  for (const definition of document.definitions) {
    if (definition.kind === 'FragmentDefinition') fragments.set(definition.name.value, definition)
    if (definition.kind === 'OperationDefinition') operation = definition
  }
  if (!operation) throw new Error('The document holds no operation')
  return planObject(rootTypes[operation.operation], [operation.selectionSet])

  /** Several selections of one object are merged: fragments and fields may name it more than once. */
  function planObject(typeName: string, selections: SelectionSetNode[]): ObjectPlan {
    const fieldTypes = objects[typeName]
    if (!fieldTypes) throw new Error(`The schema has no type ${typeName}`)
    const selected = new Map<string, { name: string; skippable: boolean; in: SelectionSetNode[] }>()
    selections.forEach((selection) => collect(selection, false))
    const firstField = [...selected].reduceRight<FieldPlan | undefined>((next, [key, field]) => {
      const type = fieldTypes[field.name]
      if (!type) throw new Error(`The schema has no field ${field.name} on type ${typeName}`)
      const value = planValue(type, field.in)
      return {
        key,
        required: type.endsWith('!') && !field.skippable,
        skippable: field.skippable,
        value,
        takesAnyText: ['string', 'asItCame'].includes(value.kind),
        takesAnyNumber: ['float', 'asItCame'].includes(value.kind),
        variants: value.kind === 'enum' ? value.values : undefined,
        object: value.kind === 'object' ? value : undefined,
        next,
      }
    }, undefined)
    return { typeName, firstField }

    function collect(selectionSet: SelectionSetNode, conditional: boolean) {
      for (const selection of selectionSet.selections) {
        const skippable = conditional || hasCondition(selection)
        if (selection.kind === 'Field') {
          const name = selection.name.value
          if (name === '__typename') continue
          const key = selection.alias?.value ?? name
          const known = selected.get(key)
          const below = selection.selectionSet ? [selection.selectionSet] : []
          selected.set(key, {
            name,
            skippable: skippable && (known?.skippable ?? true),
            in: [...(known?.in ?? []), ...below],
          })
        } else {
          const fragment =
            selection.kind === 'FragmentSpread' ? fragments.get(selection.name.value) : selection
          if (!fragment) throw new Error('The document spreads a fragment that it does not hold')
          const condition = fragment.typeCondition?.name.value
          if (!condition || condition === typeName || unions[condition]?.includes(typeName)) {
            collect(fragment.selectionSet, skippable)
          }
        }
      }
    }
  }

  function planValue(type: string, selections: SelectionSetNode[]): ValuePlan {
    const bare = type.endsWith('!') ? type.slice(0, -1) : type
    if (bare.startsWith('[')) {
      const item = bare.slice(1, -1)
      return { kind: 'list', item: planValue(item, selections), itemRequired: item.endsWith('!') }
    }
    if (enums[bare]) return { kind: 'enum', typeName: bare, values: new Set(enums[bare]) }
    if (objects[bare]) return { kind: 'object', ...planObject(bare, selections) }
    if (unions[bare]) {
      const members = unions[bare].map((name) => [name, planObject(name, selections)])
      return { kind: 'union', typeName: bare, members: Object.fromEntries(members) }
    }
    return scalars[bare] ?? { kind: 'asItCame' }
  }
}

function hasCondition(node: { directives?: readonly { name: { value: string } }[] }) {
  return !!node.directives?.some(({ name }) => name.value === 'include' || name.value === 'skip')
}
