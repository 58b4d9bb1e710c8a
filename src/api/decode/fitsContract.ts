import wireTypes from '../schema/wireTypes.json'

const objects: Record<string, Record<string, string>> = wireTypes.objects
const enums: Record<string, string[]> = wireTypes.enums
const unions: Record<string, string[]> = wireTypes.unions
const kinds: Record<string, string> = {
  String: 'string',
  ID: 'string',
  Date: 'string',
  Int: 'number',
  Float: 'number',
  Boolean: 'boolean',
}

/** No operation of the app reaches half as deep. */
const deepest = 30

/**
 * Whether a value, in the form in which the cache holds it, can be one of this type of the schema. It
 * has no document, so only the fields that are there are judged.
 */
export function fitsContract(type: string, value: unknown, depth = 0): boolean {
  if (value === null) return !type.endsWith('!')
  if (depth > deepest) return false
  const bare = type.replace(/!$/, '')
  if (bare.startsWith('[')) {
    const item = bare.slice(1, -1)
    return Array.isArray(value) && value.every((entry) => fitsContract(item, entry, depth + 1))
  }
  if (enums[bare]) return enums[bare].includes(value as string)
  if (kinds[bare]) return typeof value === kinds[bare]
  if (typeof value !== 'object') return !objects[bare] && !unions[bare]
  if (Array.isArray(value)) return false

  const { __typename: typeName = bare, ...fields } = value as { __typename?: string }
  const fieldTypes = (unions[bare] ?? [bare]).includes(typeName) ? objects[typeName] : undefined
  return (
    fieldTypes !== undefined &&
    Object.entries(fields).every(([nameWithArguments, field]) => {
      const fieldType = fieldTypes[nameWithArguments.split('(')[0]!]
      return typeof fieldType === 'string' && fitsContract(fieldType, field, depth + 1)
    })
  )
}
