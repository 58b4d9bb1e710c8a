import { execSync } from 'node:child_process'
import { statSync } from 'node:fs'

/** Brings a checkout up to date: its packages, and the files that are made from schema.graphql. */
export function setUp() {
  installPackages()
  const generated = timeOfChange('src/api/schema/wireTypes.json')
  if (generated && generated >= timeOfChange('schema.graphql')) return
  execSync('node scripts/generateFromSchema.mjs', { stdio: ['ignore', 'ignore', 'inherit'] })
}

/** Installs the packages if there are none yet, or if package-lock.json is newer than they are. */
function installPackages() {
  const installed = timeOfChange('node_modules/.package-lock.json')
  if (installed && installed >= timeOfChange('package-lock.json')) return
  console.log('Installing packages, which takes a minute …')
  try {
    execSync('npm ci --no-audit --no-fund --loglevel=error', {
      stdio: ['ignore', 'ignore', 'inherit'],
    })
  } catch {
    console.error('The packages could not be installed. The reason stands above.')
    process.exit(1)
  }
}

function timeOfChange(file) {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs
}
