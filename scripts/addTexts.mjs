/**
 * `node scripts/addTexts.mjs` puts each text that the code names and the English catalog lacks at
 * the end of that catalog, with its default text. The other catalogs are translated from the English one.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { runInNewContext } from 'node:vm'

const source = join(import.meta.dirname, '../src')
const catalogFile = join(source, 'i18n/catalogs/EN_US.json')

const literal = String.raw`'(?:[^'\\]|\\.)*'|"(?:[^"\\]|\\.)*"`
const descriptor = new RegExp(String.raw`\bid: ('[^']+'),\s+defaultMessage:\s+(${literal})`, 'g')

const catalog = JSON.parse(readFileSync(catalogFile, 'utf8'))
for (const file of readdirSync(source, { recursive: true })) {
  if (!/\.tsx?$/.test(file) || file.includes('.test.')) continue
  for (const [, ...literals] of readFileSync(join(source, file), 'utf8').matchAll(descriptor)) {
    const [id, text] = literals.map((each) => runInNewContext(each))
    if (id in catalog) continue
    catalog[id] = text
    console.log(`${id}: ${text}`)
  }
}
writeFileSync(catalogFile, JSON.stringify(catalog, null, 2) + '\n')
