/*
 * Compares the app's decoder with JSON.parse on one large answer. The decoder is prepared once,
 * outside the measured time, and works on what the baseline has just parsed.
 */
import { prepareDecoder } from '#/api/decode/prepareDecoder'
import { SearchResultsQuery } from '#/results/SearchResultsQuery'
import { compare, time } from './compare'
import { answerWithResults } from './resultAnswers'

const resultCount = 5000

void bench()

async function bench() {
  const text = await answerWithResults(resultCount)
  const decode = prepareDecoder(SearchResultsQuery)
  // Set by the baseline and read by the decoder, which relies on the comparison running the
  // baseline first in each round.
  let answer: { data: unknown }

  await compare({
    title: `An answer of ${resultCount} results, ${(text.length / 1e6).toFixed(0)} MB`,
    baseline: ['JSON.parse', () => time(() => (answer = JSON.parse(text)))],
    app: ["the app's decoder", () => time(() => decode(answer.data))],
    runs: 15,
    target: 0.5,
  })
}
