/*
 * Builds and serves the app, starts the backend as a process of its own and hands a browser with
 * the app's address to the measurement. All three are shut down afterwards, also when the
 * measurement throws.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { chromium, type Browser } from '@playwright/test'
import buildApp, { appFolder, backendName } from '../e2e/buildApp'
import { findChromium } from '../scripts/chromium.mjs'
import { serveFolder } from '../scripts/serveFolder.mjs'

export const phone = { width: 390, height: 844 }

/** Lets the app be measured as it is published, with the embedded backend behind it. */
export async function withBuiltApp(measure: (browser: Browser, address: string) => Promise<void>) {
  if (!process.env.KEEP_BUILD) console.log('\nBuilding the app …')
  buildApp()
  const app = await serveFolder(appFolder)
  const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/server.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const [greeting] = await once(backend.stdout, 'data')
  // Takes the digits that end a line: 4321 from a line that ends in :4321. The resolver rule below
  // sends the app's requests for the backend's name there.
  const [port] = /\d+$/m.exec(String(greeting))!
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [`--host-resolver-rules=MAP ${backendName} 127.0.0.1:${port}`],
  })
  try {
    await measure(browser, app.address)
  } finally {
    await browser.close()
    backend.kill()
    app.close()
  }
}
