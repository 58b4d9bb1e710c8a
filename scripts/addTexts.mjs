/**
 * `node scripts/addTexts.mjs` puts each text that the code names and the English catalog lacks at the
 * end of all catalogs, with its default text. There it waits for its translation.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { runInNewContext } from 'node:vm'

const source = join(import.meta.dirname, '../src')
const catalogs = join(source, 'i18n/catalogs')

const literal = String.raw`'(?:[^'\\]|\\.)*'|"(?:[^"\\]|\\.)*"`
const descriptor = new RegExp(String.raw`\bid: ('[^']+'),\s+defaultMessage:\s+(${literal})`, 'g')

const readCatalog = (file) => JSON.parse(readFileSync(join(catalogs, file), 'utf8'))
const english = readCatalog('EN_US.json')
const added = {}
for (const file of readdirSync(source, { recursive: true })) {
  if (!/\.tsx?$/.test(file) || file.includes('.test.')) continue
  for (const [, ...literals] of readFileSync(join(source, file), 'utf8').matchAll(descriptor)) {
    const [id, text] = literals.map((each) => runInNewContext(each))
    if (id in english || id in added) continue
    added[id] = text
    console.log(`${id}: ${text}`)
  }
}
for (const file of readdirSync(catalogs)) {
  const texts = { ...readCatalog(file), ...added }
  writeFileSync(join(catalogs, file), JSON.stringify(texts, null, 2) + '\n')
}
