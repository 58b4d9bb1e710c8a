import { type Browser, type Page } from '@playwright/test'
import { phone, withBuiltApp } from './builtApp'
import { compare, median, print } from './compare'
import { framesWhileScrolling, type Frames } from './frames'

const runs = 5
const desktop = { width: 1180, height: 820 }

void withBuiltApp(async (browser, address) => {
  await benchOpening(browser, address)
  await benchScrolling(browser, address)
})

async function benchOpening(browser: Browser, address: string) {
  const times: (Opening & { markup: number })[] = []
  // The first run lets the backend resize its pictures, which an image host has at hand.
  for (let run = 0; run <= runs; run++) {
    const { page, opening } = await openHome(browser, address, desktop)
    await page.waitForTimeout(1000)
    if (run > 0) times.push({ ...opening, markup: await page.evaluate(timeToDrawCopy) })
    await page.close()
  }
  console.log(`\nFrom the end of the gate to the home page (median of ${runs} runs)`)
  for (const [name, step] of [
    ['the bare markup, as a baseline', 'markup'],
    ['its first frame', 'frame'],
    ['the answers in sight drawn', 'answers'],
    ['and their pictures', 'pictures'],
  ] as const) {
    print(name, median(times.map((opening) => opening[step])))
  }
  console.log('  the target for the answers is at most 300 ms')
}

async function benchScrolling(browser: Browser, address: string) {
  const emptyList = await browser.newPage({ viewport: phone })
  const { page: home } = await openHome(browser, address, phone, 'session-of-ben')
  await home.getByText('Luxury Hotels').waitFor()
  await home.waitForTimeout(1000)
  const list = home.getByTestId('Home.container')
  const distance = await list.evaluate((list) => list.scrollHeight - list.clientHeight)
  await emptyList.setContent(`<body style="height: calc(100vh + ${distance}px)">`)

  const ofHome: Frames[] = []
  const scroll = async (page: Page) => {
    await page.bringToFront()
    return framesWhileScrolling(page, { x: 200, y: 200, yDistance: -distance, speed: 1000 })
  }
  await compare({
    title: 'Time between two frames of the whole home page, with the processor slowed four times',
    baseline: [
      'an empty page as long',
      async () => {
        await emptyList.evaluate(() => scrollTo(0, 0))
        return (await scroll(emptyList)).between
      },
    ],
    app: [
      'the home page of a member',
      async () => {
        await list.evaluate((list) => (list.scrollTop = 0))
        ofHome.push(await scroll(home))
        return ofHome.at(-1)!.between
      },
    ],
    runs,
    target: 1.2,
  })
  const dropped = ofHome.map(({ dropped, drawn }) => `${dropped} of ${dropped + drawn}`)
  console.log(`  dropped frames, from the first time down on: ${dropped.join(', ')}`)
}

/** Milliseconds since the gate decided to leave. */
interface Opening {
  frame: number
  answers: number
  pictures: number
}

/** Each time in a new context, which has nothing in its cache. */
async function openHome(browser: Browser, address: string, viewport: typeof phone, token?: string) {
  const page = await browser.newPage({ viewport })
  await page.addInitScript((kept) => Object.assign(localStorage, kept), {
    skipOnboarding: '1',
    ...(token && { token }),
  })
  // tsx has this helper name the functions within a function, also in what is sent to the page.
  await page.addInitScript('window.__name = (named) => named')
  await page.addInitScript(noteEndOfGate)
  await page.goto(address)
  return { page, opening: await page.evaluate(watchOpening) }
}

/** Runs in the page. The gate ends with the one timer that is set for a little over 3.4 seconds. */
function noteEndOfGate() {
  const { setTimeout } = window
  Object.assign(window, {
    setTimeout(action: () => void, time = 0, ...rest: unknown[]) {
      if (time === 3401) setTimeout(() => performance.mark('end of the gate'), time)
      return setTimeout(action, time, ...rest)
    },
  })
}

/** Runs in the page. A frame is painted when a task after its animation frame runs. */
async function watchOpening(): Promise<Opening> {
  const inSight = (selector: string) =>
    [...document.querySelectorAll(`[data-testid="Home.container"] ${selector}`)].filter(
      (element) => {
        const { top, left } = element.getBoundingClientRect()
        return top < innerHeight && left < innerWidth
      },
    )
  const timeUntil = async (isDrawn: () => boolean) => {
    for (let isThere = false; !isThere;) {
      await new Promise(requestAnimationFrame)
      isThere = isDrawn()
    }
    await new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = resolve
      port2.postMessage(null)
    })
    return performance.now() - performance.getEntriesByName('end of the gate')[0]!.startTime
  }
  // It is drawn behind the gate, and counts from when it can be seen.
  const shows = (text: string) => {
    const home = document.querySelector('[data-testid="Home.container"]')
    return !!home?.checkVisibility({ visibilityProperty: true }) && home.textContent.includes(text)
  }
  const [frame, answers, pictures] = await Promise.all([
    timeUntil(() => shows('Your Voyaro')),
    timeUntil(() => shows('From ') && shows('Apartments')),
    timeUntil(
      () =>
        shows('From ') &&
        inSight('[data-testid="CustomImageLoading"]').length === 0 &&
        inSight('img').every((picture) => (picture as HTMLImageElement).complete),
    ),
  ])
  return { frame, answers, pictures }
}

/** Runs in the page: what the browser needs for the finished page, without the app and the backend. */
async function timeToDrawCopy() {
  const root = document.getElementById('root')!
  const start = performance.now()
  root.replaceWith(root.cloneNode(true))
  await new Promise(requestAnimationFrame)
  await new Promise((resolve) => setTimeout(resolve))
  return performance.now() - start
}
