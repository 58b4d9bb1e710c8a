/*
 * Compares how soon the app and an almost empty app paint their first frame. Both are built and
 * served alike and opened in the same browser. A script placed in the page ahead of its own code
 * marks the moment, and this process waits for the mark and reads its time, which counts from the
 * start of the navigation.
 */
import { chromium, type Browser } from '@playwright/test'
import buildApp, { appFolder } from '../e2e/buildApp'
import { findChromium } from '../scripts/chromium.mjs'
import { exportForBrowser } from '../scripts/exportForBrowser.mjs'
import { serveFolder } from '../scripts/serveFolder.mjs'
import { compare } from './compare'

const emptyAppFolder = 'dist/emptyApp'

void bench()

async function bench() {
  console.log('\nBuilding …')
  buildApp()
  exportForBrowser('bench/emptyApp', emptyAppFolder)

  const app = await serveFolder(appFolder)
  const emptyApp = await serveFolder(emptyAppFolder)
  const browser = await chromium.launch({ executablePath: findChromium() })
  await compare({
    title: 'From the start of the page to the first frame in Chromium',
    baseline: ['an empty app of the same tools', () => timeToFirstFrame(browser, emptyApp.address)],
    app: ['Voyaro', () => timeToFirstFrame(browser, app.address)],
    runs: 15,
    target: 1.5,
  })
  await browser.close()
  app.close()
  emptyApp.close()
}

/** Each time in a new context, which has nothing in its cache. */
async function timeToFirstFrame(browser: Browser, address: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  await page.addInitScript(noteFirstFrame)
  // Returns as soon as the navigation is under way, without waiting for the page to load.
  await page.goto(address, { waitUntil: 'commit' })
  // Until the mark exists this yields undefined, and the waiting goes on.
  const time = await page.waitForFunction(
    () => performance.getEntriesByName('first frame')[0]?.startTime,
  )
  const milliseconds = await time.jsonValue()
  await context.close()
  return milliseconds!
}

/** Runs in the page. The frame is painted when a task after its animation frame runs. */
function noteFirstFrame() {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[data-testid="InitialScreen.container"]')) return
    // Later changes to the page would otherwise set further marks.
    observer.disconnect()
    requestAnimationFrame(() => {
      // The message arrives as a task of its own after the animation frame, without the delay that
      // a timer may add.
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = () => performance.mark('first frame')
      port2.postMessage(null)
    })
  })
  // Observes the document itself, since this runs before the page has any elements.
  observer.observe(document, { childList: true, subtree: true })
}
