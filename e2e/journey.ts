import { spawn, type ChildProcess } from 'node:child_process'
import { randomInt } from 'node:crypto'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { expect, test as base, type Page } from '@playwright/test'
import axe from 'axe-core'
import { Colors } from '#/ui/colors'
import { type LedgerEntry } from '../backend/world/payments/ledger'
import { findChromium } from '../scripts/chromium.mjs'
import { serveFolder } from '../scripts/serveFolder.mjs'
import { appFolder, backendName } from './buildApp'

export { expect }

interface Person {
  /** Opens the app as one who has used it before, with what the device has kept since. */
  returnsWith(kept: Record<string, string>): Promise<void>
}

/** A journey of a person through the built app, with a backend of its own. */
export const test = base.extend<
  { person: Person; backend: Backend },
  { appAddress: string; backendPort: number }
>({
  appAddress: [
    async ({}, provide) => {
      const server = await serveFolder(appFolder)
      await provide(server.address)
      server.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ appAddress }, provide) => provide(appAddress),

  backendPort: [async ({}, provide) => provide(await findFreePort()), { scope: 'worker' }],
  launchOptions: [
    ({ backendPort }, provide) =>
      provide({
        executablePath: findChromium(),
        args: [`--host-resolver-rules=MAP ${backendName} 127.0.0.1:${backendPort}`],
      }),
    { scope: 'worker' },
  ],
  backend: [
    async ({ backendPort }, provide) => {
      const backend = new Backend(backendPort)
      await backend.start()
      await provide(backend)
      await backend.stop()
    },
    { auto: true },
  ],

  person: async ({ page }, provide) =>
    provide({
      async returnsWith(kept) {
        await page.addInitScript((entries) => {
          // The script runs in the frames of outside pages too, where the storage is closed.
          if (window === window.top) Object.assign(localStorage, entries)
        }, kept)
        await page.goto('/')
      },
    }),
})

export class Backend {
  private server?: ChildProcess
  private output = ''

  constructor(private port: number) {}

  /** `settings` are those of backend/README.md, such as `LATENCY`. */
  async start(settings: Record<string, string> = {}) {
    this.server = spawn(process.execPath, ['--import', 'tsx', 'backend/server.ts'], {
      env: { ...process.env, ...settings, PORT: String(this.port) },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    this.server.stdout!.on('data', (text) => (this.output += text))
    await once(this.server.stdout!, 'data')
  }

  /** Then nothing answers any more: the app has no connection. */
  async stop() {
    if (this.server?.kill()) await once(this.server, 'exit')
    this.server = undefined
  }

  /** Waits for a mail to this address, and gives the link of the latest. */
  async linkMailedTo(email: string) {
    await expect.poll(() => this.output).toContain(`Mail to ${email}:`)
    return this.output
      .split(`Mail to ${email}:`)
      .at(-1)!
      .match(/http\S+/)![0]
  }

  async startCampaign() {
    await fetch(`http://localhost:${this.port}/campaign`, { method: 'PUT' })
  }

  /** All payments since the start, with what each has charged and its PIN. */
  async ledger(): Promise<LedgerEntry[]> {
    return (await fetch(`http://localhost:${this.port}/payments`)).json()
  }

  /** The address under which the journey itself reaches what the app asks of the backend. */
  addressOf(appRequest: string) {
    return appRequest.replace(backendName, `localhost:${this.port}`)
  }

  async endSession(token: string) {
    await fetch(`http://localhost:${this.port}/sessions/${token}`, { method: 'DELETE' })
  }
}

/** From below those that the system hands out by itself: it stays free while the backend is stopped. */
async function findFreePort(): Promise<number> {
  const port = randomInt(20_000, 30_000)
  const server = createServer().listen(port)
  try {
    await once(server, 'listening')
  } catch {
    return findFreePort()
  }
  server.close()
  return port
}

/** The theme's colours are given. These fail the rule for contrast, as text or behind it. */
const paleTexts: string[] = [
  Colors.alertSuccessText,
  Colors.greenyBlue,
  Colors.textGold,
  Colors.textGreyDarkCb,
  Colors.textGreyLight,
  Colors.textGreyLightCb,
]
const paleGrounds: string[] = [Colors.greenyBlue, Colors.gold, Colors.lightRed, Colors.lightestRed]

/** Fails with what would keep people with a disability from using the screen. */
export async function expectToBeUsableByAll(page: Page) {
  await page.evaluate(axe.source)
  const { violations } = await page.evaluate(() => (window as unknown as Axe).axe.run())
  const obstacles = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ help, nodes }) =>
      nodes.map(({ html, any }) => ({ help, html, found: any[0]?.data })),
    )
    .filter(({ found }) => !paleTexts.includes(found?.fgColor?.toUpperCase()))
    .filter(({ found }) => !paleGrounds.includes(found?.bgColor?.toUpperCase()))
  expect(obstacles).toEqual([])
}

interface Axe {
  axe: typeof axe
}
