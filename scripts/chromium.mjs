import { execSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'

/** The path of an installed Chromium. Without one Playwright takes the browser it downloaded itself. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  return ['chromium', 'chromium-browser', 'google-chrome']
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path))
}

/** Gets a Chromium where there is none. If that fails, what needs it will fail, and nothing else. */
export async function installChromium() {
  if (findChromium()) return
  const { chromium } = await import('@playwright/test')
  if (existsSync(chromium.executablePath())) return

  const isFromDebian = process.getuid?.() === 0 && isDebian()
  console.log(`Installing Chromium ${isFromDebian ? "from Debian's packages" : 'for Playwright'} …`)
  const command = isFromDebian
    ? 'apt-get -qq update && apt-get -qq install -y --no-install-recommends chromium'
    : 'npx playwright install chromium'
  try {
    execSync(command, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
  } catch {
    console.error('There is no Chromium. Install one, or set CHROMIUM_PATH to where it is.')
  }
}

function isDebian() {
  const file = '/etc/os-release'
  return existsSync(file) && /^ID=debian$/m.test(readFileSync(file, 'utf8'))
}
