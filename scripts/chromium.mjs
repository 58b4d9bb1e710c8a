import { execSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** The path of an installed Chromium. Without one Playwright takes the browser it downloaded itself. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  return ['chromium', 'chromium-browser', 'google-chrome']
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path))
}

/** Gets a Chromium where there is none. */
export async function installChromium() {
  if (findChromium()) return
  const { chromium } = await import('@playwright/test')
  if (existsSync(chromium.executablePath())) return

  const isRootOnDebian = process.getuid?.() === 0 && existsSync('/etc/debian_version')
  console.log(`Installing Chromium ${isRootOnDebian ? "from Debian's packages" : 'for Playwright'} …`)
  execSync(
    isRootOnDebian
      ? 'apt-get -qq update && apt-get -qq install -y chromium'
      : 'npx playwright install chromium',
    {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    },
  )
}
