/** `npm run bench`: how fast the app is on this machine, beside what the machine can do at all. */
import { execFileSync } from 'node:child_process'
import { installChromium } from './chromium.mjs'
import { installPackages } from './installPackages.mjs'

installPackages()
await installChromium()
for (const file of ['bench/decoding.ts', 'bench/firstFrame.ts', 'bench/cards.ts']) {
  execFileSync(process.execPath, ['--import', 'tsx', file], { stdio: 'inherit' })
}
