import wireTypes from '../schema/wireTypes.json'

const objects: Record<string, Record<string, string>> = wireTypes.objects
const enums: Record<string, string[]> = wireTypes.enums
const unions: Record<string, string[]> = wireTypes.unions
const kinds: Record<string, string> = {
  String: 'string',
  Int: 'number',
  Float: 'number',
  Boolean: 'boolean',
}

/** No operation of the app reaches half as deep. */
const deepest = 30

/**
 * Whether a value, in the form in which the cache holds it, can be one of this type of the schema: what
 * the decoder lets pass does. It has no document, so only the fields that are there are judged.
 */
export function fitsContract(type: string, value: unknown, depth = 0): boolean {
  if (depth > deepest) return false
  const bare = type.replace(/!$/, '')
  const isList = bare.startsWith('[')
  const isHandedOnAsItCame =
    !isList && !enums[bare] && !kinds[bare] && !objects[bare] && !unions[bare]
  if (isHandedOnAsItCame) return true
  if (value === null) return !type.endsWith('!')
  if (isList) {
    const item = bare.slice(1, -1)
    return Array.isArray(value) && value.every((entry) => fitsContract(item, entry, depth + 1))
  }
  if (enums[bare]) return enums[bare].includes(value as string)
  if (kinds[bare]) return typeof value === kinds[bare]
  if (typeof value !== 'object' || Array.isArray(value)) return false

  // The server may have another name for a type than the schema. It only tells a union's members apart.
  const { __typename: ownName = '', ...fields } = value as { __typename?: string }
  const fieldTypes = objects[unions[bare]?.includes(ownName) ? ownName : bare]
  return (
    fieldTypes !== undefined &&
    Object.entries(fields).every(([nameWithArguments, field]) => {
      const fieldType = fieldTypes[nameWithArguments.split('(')[0]!]
      return typeof fieldType === 'string' && fitsContract(fieldType, field, depth + 1)
    })
  )
}
