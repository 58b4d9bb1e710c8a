/**
 * `npm run bench`: how fast the app is on this machine, beside what the machine can do at all. With
 * names, as in `npm run bench filtering`, only these are measured. `KEEP_BUILD=1` measures the app
 * that was built last, by a bench or for the journeys.
 */
import { execFileSync } from 'node:child_process'
import { installChromium } from './chromium.mjs'
import { setUp } from './setUp.mjs'

const all = [
  'decoding',
  'filtering',
  'download',
  'firstFrame',
  'cards',
  'typing',
  'home',
  'calendar',
  'results',
  'hotel',
  'bookings',
  'checkout',
]

const pureRules = ['decoding', 'filtering']
const withoutApp = [...pureRules, 'cards']

setUp()
await installChromium()
for (const name of process.argv.length > 2 ? process.argv.slice(2) : all) {
  run(name)
  if (pureRules.includes(name)) {
    console.log("\nThe same without a JIT, as in a phone's engine:")
    run(name, '--jitless', '--no-expose-wasm')
  }
  // The first bench that needs the app has built it for all.
  if (!withoutApp.includes(name)) process.env.KEEP_BUILD = '1'
}

function run(name, ...flags) {
  const args = [...flags, '--expose-gc', '--import', 'tsx', `bench/${name}.ts`]
  execFileSync(process.execPath, args, { stdio: 'inherit' })
}
