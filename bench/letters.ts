import { type Locator } from '@playwright/test'
import { framesOfSlowPhone } from './frames'

export const title = 'From a key to its letter on the screen, with the processor slowed four times'

/** The longest wait for one of `letters`, typed after `start` was filled in. */
export async function slowestLetter(
  input: Locator,
  start: string,
  letters: string,
  prepare?: () => Promise<void>,
) {
  const page = input.page()
  await input.fill(start)
  await page.waitForTimeout(300)
  await prepare?.()
  await input.press('End')
  await page.waitForTimeout(700)

  const times = await input.evaluateHandle(noteTimesOfLetters)
  await framesOfSlowPhone(page, async () => {
    // As fast as thumbs can type.
    await page.keyboard.type(letters, { delay: 120 })
    await page.waitForTimeout(300)
  })
  return Math.max(...(await times.jsonValue()))
}

/** Runs in the page. The frame is painted when the first task after its animation frame runs. */
function noteTimesOfLetters(input: HTMLElement) {
  const times: number[] = []
  input.onkeypress = ({ timeStamp }) =>
    requestAnimationFrame(() =>
      scheduler.postTask(() => times.push(performance.now() - timeStamp), {
        priority: 'user-blocking',
      }),
    )
  return times
}
