/*
 * Checks `isReachable` against a made-up site on a fake clock: any answer in time counts, a late
 * one or a failed request does not.
 */
import { isReachable } from './reachability'

const address = 'https://www.voyaro.example'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Answers after a while, unless the request is aborted before. */
function siteThatAnswersAfter(delay: number, answer: () => Response) {
  global.fetch = jest.fn(
    (_address, init) =>
      new Promise<Response>((resolve, reject) => {
        const timer = setTimeout(() => {
          // An error thrown inside a timer would not reject the promise by itself, so it is passed
          // on by hand.
          try {
            resolve(answer())
          } catch (error) {
            reject(error)
          }
        }, delay)
        // Like a real `fetch`, the request fails once its signal aborts.
        init?.signal?.addEventListener('abort', () => {
          clearTimeout(timer)
          reject(new Error('aborted'))
        })
      }),
  )
}

const page = () => new Response()
const serverError = () => new Response(null, { status: 503 })
const noNetwork = () => {
  throw new TypeError('Network request failed')
}

it.each([
  ['answers in time', 900, page, true],
  ['answers with an error', 900, serverError, true],
  ['answers too late', 1100, page, false],
  ['cannot be found', 100, noNetwork, false],
])('a site that %s', async (_case, delay, answer, expected) => {
  siteThatAnswersAfter(delay, answer)
  const result = isReachable(address, 1000)
  // At 1000 ms the answer due at 900 has come, while the one due at 1100 is aborted first.
  await jest.advanceTimersByTimeAsync(1000)
  expect(await result).toBe(expected)
  // Neither the time limit nor the site's own timer may be left running.
  expect(jest.getTimerCount()).toBe(0)
})
