/*
 * Measures property cards apart from the app, on a small page that is built for it and served
 * together with freshly drawn pictures. The page offers a global function that swaps its content,
 * and both measurements work through it: one times the call itself, the other scrolls the row
 * sideways and compares it with a row of plain boxes.
 */
import { mkdir } from 'node:fs/promises'
import { chromium, type Page } from '@playwright/test'
import sharp from 'sharp'
import { drawPicture } from '../backend/pictures/drawPicture'
import { findChromium } from '../scripts/chromium.mjs'
import { exportForBrowser } from '../scripts/exportForBrowser.mjs'
import { serveFolder } from '../scripts/serveFolder.mjs'
import { compare } from './compare'
import { framesWhileScrolling } from './frames'
import type { Content } from './rowOfCards'

const folder = 'dist/rowOfCards'

/**
 * Exists in the page and not in this process, so it may be called just within functions that are
 * handed to evaluate.
 */
declare const show: (content: Content) => void

void bench()

async function bench() {
  console.log('\nBuilding a row of 50 property cards …')
  exportForBrowser('bench/rowOfCards', folder)
  await drawPictures()

  const server = await serveFolder(folder)
  const browser = await chromium.launch({ executablePath: findChromium() })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(server.address)
  // The page's own script defines the function, and a call before that would throw.
  await page.waitForFunction(() => 'show' in window)

  console.log(`\nDrawing one property card: ${(await timeToDrawCard(page)).toFixed(2)} ms`)
  console.log('  the target is under 1 ms')
  await compare({
    title: 'Time between two frames of a row that scrolls, with the processor slowed four times',
    baseline: ['50 empty boxes', () => timeToScroll(page, 'plainRow')],
    app: ['50 property cards', () => timeToScroll(page, 'row')],
    runs: 5,
    target: 1.2,
  })
  await browser.close()
  server.close()
}

async function drawPictures() {
  await mkdir(`${folder}/pictures`, { recursive: true })
  for (let index = 0; index < 50; index++) {
    const picture = sharp(Buffer.from(drawPicture(`town-hotel/${index}-1.svg`)!))
    await picture.webp().toFile(`${folder}/pictures/${index}.webp`)
  }
}

/** The median of 50 cards at a time, once the browser has made the code fast. */
function timeToDrawCard(page: Page) {
  return page.evaluate(async () => {
    const times: number[] = []
    for (let run = 0; run < 40; run++) {
      const start = performance.now()
      show('cards')
      times.push((performance.now() - start) / 50)
      // Clears the row outside the measured time, so that the next run draws its 50 cards from
      // nothing.
      show('nothing')
      await new Promise((resolve) => setTimeout(resolve, 10))
    }
    // Of 40 runs the first 10 are dropped; index 15 of the 30 sorted times that remain is the
    // upper of the two middle ones.
    return times.slice(10).sort((one, other) => one - other)[15]!
  })
}

async function timeToScroll(page: Page, content: Content) {
  // The content is passed as an argument because the page cannot see the variables of this
  // process.
  await page.evaluate((content) => show(content), content)
  await page.waitForTimeout(1000)
  const { between } = await framesWhileScrolling(page, { x: 200, y: 150, xDistance: -6000 })
  await page.evaluate(() => show('nothing'))
  return between
}
