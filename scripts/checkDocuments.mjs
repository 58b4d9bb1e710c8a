/**
 * `API_URL=https://… node scripts/checkDocuments.mjs` lets a backend hold every document of the app
 * against its own schema. Nothing is carried out: each request names an operation that its document
 * lacks, and has no variables. A backend that finds no other fault complains of that name alone.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Kind, parse, print, visit } from 'graphql'

const missingOperation = 'OnlyToBeChecked'
const source = join(import.meta.dirname, '../src')
const { API_URL = 'http://localhost:4000/graphql' } = process.env

const fragments = new Map()
const operations = []
for (const file of readdirSync(source, { recursive: true })) {
  if (!/\.tsx?$/.test(file) || file.includes('.test.')) continue
  for (const [, text] of readFileSync(join(source, file), 'utf8').matchAll(
    /graphql\(\s*`(.+?)`/gs,
  )) {
    for (const definition of parse(text).definitions) {
      if (definition.kind === Kind.FRAGMENT_DEFINITION) {
        fragments.set(definition.name.value, definition)
      } else operations.push({ file, definition })
    }
  }
}

let refused = 0
for (const { file, definition } of operations) {
  const complaints = await check(documentOf(definition))
  if (complaints.length) refused++
  for (const complaint of complaints) console.log(`${file}: ${complaint}`)
}
console.log(`${API_URL} refuses ${refused} of ${operations.length} documents`)
process.exitCode = refused ? 1 : 0

function documentOf(operation) {
  // What is added to a set while it is walked gets its turn too.
  const definitions = new Set([operation])
  for (const definition of definitions) {
    visit(definition, {
      FragmentSpread: ({ name }) => void definitions.add(fragments.get(name.value)),
    })
  }
  return print({ kind: Kind.DOCUMENT, definitions: [...definitions] })
}

async function check(query) {
  const response = await fetch(API_URL, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-native-app-version': '1.0.0',
      'x-native-app-target-api-version': '1.0.0',
    },
    body: JSON.stringify({ query, operationName: missingOperation }),
  })
  const answer = await response.text()
  if (answer.includes(missingOperation)) return []
  try {
    return JSON.parse(answer).errors.map(({ message }) => message)
  } catch {
    return [`${response.status} ${answer.slice(0, 200)}`]
  }
}
