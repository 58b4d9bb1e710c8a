import { type Page } from '@playwright/test'

export interface Frames {
  /** The average time from one frame to the next: 16.7 ms when none is dropped. */
  between: number
  drawn: number
  dropped: number
}

/** Where the hand takes hold and how far it moves: a negative distance scrolls onwards. */
interface Gesture {
  x: number
  y: number
  yDistance: number
  /** In pixels a second. */
  speed?: number
}

const frameTime = 1000 / 60

/** The frames of a page that is scrolled, with the processor slowed four times. */
export async function framesWhileScrolling(page: Page, gesture: Gesture): Promise<Frames> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const record = await page.evaluateHandle(() => {
    const record = { times: [] as number[], hasEnded: false }
    void (async () => {
      while (!record.hasEnded) record.times.push(await new Promise(requestAnimationFrame))
    })()
    return record
  })
  await devTools.send('Input.synthesizeScrollGesture', {
    speed: 2000,
    gestureSourceType: 'mouse',
    ...gesture,
  })
  const times = await record.evaluate((record) => Object.assign(record, { hasEnded: true }).times)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  await devTools.detach()

  const gaps = times.slice(1).map((time, index) => time - times[index]!)
  return {
    between: (times.at(-1)! - times[0]!) / gaps.length,
    drawn: gaps.length,
    dropped: gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / frameTime) - 1), 0),
  }
}
