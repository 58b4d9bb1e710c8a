/**
 * Writes the two files that are made from schema.graphql: the types of the operations, and what the
 * app's decoder must know at run time (the fields of every type that comes from the server, the values
 * of the enums, the members of the unions).
 */
import { execFileSync } from 'node:child_process'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { buildSchema, isEnumType, isObjectType, isAbstractType } from 'graphql'

const root = new URL('../', import.meta.url)
const schema = buildSchema(readFileSync(new URL('schema.graphql', root), 'utf8'))
const wireTypes = { objects: {}, enums: {}, unions: {} }

for (const [name, type] of Object.entries(schema.getTypeMap())) {
  if (name.startsWith('__')) continue
  if (isObjectType(type)) {
    wireTypes.objects[name] = Object.fromEntries(
      Object.values(type.getFields()).map((field) => [field.name, String(field.type)]),
    )
  }
  if (isEnumType(type)) wireTypes.enums[name] = type.getValues().map((value) => value.name)
  if (isAbstractType(type)) {
    wireTypes.unions[name] = schema.getPossibleTypes(type).map((member) => member.name)
  }
}

mkdirSync(new URL('src/api/schema', root), { recursive: true })
execFileSync(process.execPath, ['node_modules/gql.tada/bin/cli.js', 'generate-output'], {
  cwd: root,
  stdio: ['ignore', 'ignore', 'inherit'],
})
writeFileSync(
  new URL('src/api/schema/wireTypes.json', root),
  JSON.stringify(wireTypes, null, 1) + '\n',
)
