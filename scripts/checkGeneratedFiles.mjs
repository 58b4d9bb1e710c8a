/** Renews the files that are made from schema.graphql, and fails if that changed anything. */
import { execSync } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'

const folder = 'src/api/schema/'

const before = readAll()
execSync('npm run schema', { stdio: ['ignore', 'ignore', 'inherit'] })
if (readAll() !== before) {
  console.error(`${folder} did not fit schema.graphql. It has been renewed: commit it as well.`)
  process.exitCode = 1
}

function readAll() {
  return readdirSync(folder)
    .map((name) => name + readFileSync(folder + name, 'utf8'))
    .join()
}
