import { expect, test as base, type Page } from '@playwright/test'
import axe from 'axe-core'
import { Colors } from '#/ui/colors'
import { findChromium } from '../scripts/chromium.mjs'
import { serveFolder } from '../scripts/serveFolder.mjs'
import { Backend, findFreePort } from './backend'
import { appFolder, backendName } from './buildApp'

export { expect, type Backend }

/** How to open the app. The browser would also wait for its fonts, which can come late. */
export const atOnce = { waitUntil: 'commit' } as const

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
        await page.goto('/', atOnce)
      },
    }),
})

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
