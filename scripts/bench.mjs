/**
 * `npm run bench`: how fast the app is on this machine, beside what the machine can do at all. With
 * names, as in `npm run bench home`, only these are measured. `KEEP_BUILD=1` measures the app that was
 * built last, by a bench or for the journeys.
 */
import { execFileSync } from 'node:child_process'
import { installChromium } from './chromium.mjs'
import { setUp } from './setUp.mjs'

const all = ['home', 'results', 'bookings']

setUp()
await installChromium()
for (const name of process.argv.length > 2 ? process.argv.slice(2) : all) {
  execFileSync(process.execPath, ['--import', 'tsx', `bench/${name}.ts`], { stdio: 'inherit' })
  // The first one has built the app for all.
  process.env.KEEP_BUILD = '1'
}
