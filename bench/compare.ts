interface Comparison {
  title: string
  /** What the machine needs at least, and what the app needs: name and measurement in milliseconds. */
  baseline: [string, () => Promise<number>]
  app: [string, () => Promise<number>]
  runs: number
  /** The app should need at most this many times the baseline. */
  target: number
}

/** Measures both in turn, so that what else the machine does meets both, and prints the medians. */
export async function compare({ title, baseline, app, runs, target }: Comparison) {
  const [baselineName, measureBaseline] = baseline
  const [appName, measureApp] = app
  const times: { baseline: number[]; app: number[] } = { baseline: [], app: [] }

  // The first run of each warms up and does not count.
  for (let run = 0; run <= runs; run++) {
    times.baseline[run] = await measureBaseline()
    times.app[run] = await measureApp()
  }
  const baselineTime = median(times.baseline.slice(1))
  const appTime = median(times.app.slice(1))
  const ratio = appTime / baselineTime

  console.log(`\n${title} (median of ${runs} runs)`)
  print(baselineName, baselineTime)
  print(appName, appTime)
  console.log(`  ${ratio.toFixed(2)} times the baseline; the target is at most ${target}`)
}

export function print(name: string, time: number) {
  console.log(`  ${name.padEnd(32)}${time.toFixed(1).padStart(8)} ms`)
}

export function median(times: number[]) {
  return times.sort((one, other) => one - other)[Math.floor(times.length / 2)]!
}
