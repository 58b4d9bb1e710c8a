/**
 * Puts texts into all catalogs, each in its place: `node scripts/addTexts.mjs texts.json`, with
 * `{ "message.id": { "EN_US": "…", "DE_DE": "…", … } }` in the file.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const folder = join(import.meta.dirname, '../src/i18n/catalogs')
const languages = readdirSync(folder).map((file) => file.replace('.json', ''))
const texts = Object.entries(JSON.parse(readFileSync(process.argv[2], 'utf8')))

for (const [id, byLanguage] of texts) {
  const missing = languages.filter((language) => typeof byLanguage[language] !== 'string')
  if (missing.length) throw new Error(`${id} has no text in ${missing.join(', ')}`)
}
for (const language of languages) {
  const file = join(folder, `${language}.json`)
  const catalog = JSON.parse(readFileSync(file, 'utf8'))
  for (const [id, byLanguage] of texts) catalog[id] = byLanguage[language]
  const sorted = Object.fromEntries(
    Object.entries(catalog).sort(([one], [other]) => compare(one, other)),
  )
  writeFileSync(file, JSON.stringify(sorted, null, 2) + '\n')
}

/** The texts of the screens come first, then those that all of them share. */
function compare(one, other) {
  const areApart = Number(!one.startsWith('app.')) - Number(!other.startsWith('app.'))
  return areApart || (one < other ? -1 : 1)
}
