/*
 * Adds up the gzipped size of the scripts that the browser loads until the home page shows a
 * property and the network is quiet.
 */
import { gzipSync } from 'node:zlib'
import { type Browser, type Response } from '@playwright/test'
import { phone, withBuiltApp } from './builtApp'

void withBuiltApp(bench)

async function bench(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: phone, locale: 'en-US' })
  await page.addInitScript(() => localStorage.setItem('skipOnboarding', '1'))
  const scripts: Response[] = []
  // Has to listen before the page is opened, or the first scripts would be missed.
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response)
  })
  await page.goto(address)
  await page.getByTestId('PropertyThumbnailItem.0').first().waitFor()
  await page.waitForLoadState('networkidle')

  console.log('\nAll scripts that a browser loads up to the home, gzipped')
  let sum = 0
  for (const script of scripts) {
    // The body arrives unpacked, so it is packed here, however the server sent it.
    const size = gzipSync(await script.body()).length
    // Prints the name without its last part: index-3fa9.js becomes index.
    printSize(/([^/]+)-\w+\.js$/.exec(script.url())![1]!, size)
    sum += size
  }
  printSize('together', sum)
  console.log('  the target is at most 450 KB')
}

function printSize(name: string, bytes: number) {
  console.log(`  ${name.padEnd(32)}${(bytes / 1000).toFixed(1).padStart(8)} KB`)
}
